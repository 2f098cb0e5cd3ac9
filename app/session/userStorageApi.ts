import { api } from "app/api/api";
import { asIs, post, raw } from "app/api/calls";
import { EHttpHeaders } from "app/api/http";

/** What the app remembers for the user on the server, read and written whole. */
export type UserStorage = { ratedFacilitiesOnGoogle?: (string | number)[] } & Record<string, unknown>;

export const userStorageApi = {
  /** A patient for whom nothing has been remembered yet has no record, which is no reason to alert developers. */
  getUserStorage: async (id: number) => {
    const read = asIs<{ jsonData: UserStorage }>;
    const headers = { [EHttpHeaders.ACCEPT]: "text/plain" };
    const { ok, data, problem } = await raw.get(api.mainClient, "/UsersStorage", read, { id }, { headers });
    if (!ok || !data) throw new Error(problem ?? "bad-data");
    return data.jsonData;
  },
  updateUserStorage: (id: number, jsonData: UserStorage) => post(api.mainClient, "/UsersStorage", { id, jsonData }),
};
