import { api } from "app/api/api";
import { get, post } from "app/api/calls";

/** What the app remembers for the user on the server, read and written whole. */
export type UserStorage = { ratedFacilitiesOnGoogle?: string[] } & Record<string, unknown>;

export const userStorageApi = {
  getUserStorage: (id: number) =>
    get(api.mainClient, "/UsersStorage", ({ jsonData }: { jsonData: UserStorage }) => jsonData, { id }),
  updateUserStorage: (id: number, jsonData: UserStorage) => post(api.mainClient, "/UsersStorage", { id, jsonData }),
};
