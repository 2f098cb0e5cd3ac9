import { apiNoAuth } from "app/api/apiNoAuth";
import { asIs, getList } from "app/api/calls";
import type { ConsentType, NamedPlace, PostalCodeRegion } from "app/core/entities/account";
import { EMPTY_PLACE } from "app/core/entities/emptyAddress";

export type StreetsQuery = Pick<PostalCodeRegion, "code" | "voivodeship"> &
  Record<"county" | "municipality" | "city", NamedPlace>;

/** What a person may look up before or without signing in. */
export const dictionaryApiNoAuth = {
  getConsents: async () => (await getList(apiNoAuth.mainClient, "Dictionary/ConsentTypes", asIs<ConsentType>)).data,
  getRegionByPostalCode: async (postcode: string, countyId?: NamedPlace["id"]): Promise<PostalCodeRegion> => {
    const region = await apiNoAuth.getData<Partial<PostalCodeRegion>>("/Dictionary/PostCodes", { postcode, countyId });
    const { code = postcode, voivodeship = EMPTY_PLACE, counties = [], municipalities = [], cities = [] } = region.data;
    return { code, voivodeship, counties, municipalities, cities };
  },
  getStreets: async (query: StreetsQuery) =>
    (await apiNoAuth.getData<NamedPlace[] | undefined>("/Dictionary/Streets", query)).data ?? [],
};
