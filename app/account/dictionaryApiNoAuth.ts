import { apiNoAuth } from "app/api/apiNoAuth";
import type { ConsentType, NamedPlace, PostalCodeRegion } from "app/core/entities/account";

export type StreetsQuery = Pick<PostalCodeRegion, "code" | "voivodeship"> &
  Record<"county" | "municipality" | "city", NamedPlace>;

/** What a person may look up before or without signing in. */
export const dictionaryApiNoAuth = {
  getConsents: async () =>
    (await apiNoAuth.getData<{ results: ConsentType[] }>("Dictionary/ConsentTypes")).data.results,
  getRegionByPostalCode: async (postcode: string, countyId?: NamedPlace["id"]) =>
    (await apiNoAuth.getData<PostalCodeRegion>("/Dictionary/PostCodes", { postcode, countyId })).data,
  getStreets: async (query: StreetsQuery) => (await apiNoAuth.getData<NamedPlace[]>("/Dictionary/Streets", query)).data,
};
