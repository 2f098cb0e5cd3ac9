import { api } from "app/api/api";
import { post, raw } from "app/api/calls";
import { EHttpHeaders } from "app/api/http";

/** What the app remembers for the user on the server, read and written whole. */
export type UserStorage = { ratedFacilitiesOnGoogle?: (string | number)[] } & Record<string, unknown>;

export const userStorageApi = {
  /** A patient for whom nothing has been remembered yet has no record, which is no reason to alert developers. */
  getUserStorage: async (id: number) => {
    // Other versions of the app may have written what goes back with it, so it stays to the letter.
    const read = (text: string) => (JSON.parse(text) as { jsonData: UserStorage }).jsonData;
    const headers = { [EHttpHeaders.ACCEPT]: "text/plain" };
    const { ok, data, problem } = await raw.get(
      api.mainClient,
      "/UsersStorage",
      read,
      { id },
      { headers, reads: "text" },
    );
    if (!ok || !data) throw new Error(problem ?? "bad-data");
    return data;
  },
  updateUserStorage: (id: number, jsonData: UserStorage) => post(api.mainClient, "/UsersStorage", { id, jsonData }),
};
