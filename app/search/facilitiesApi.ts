import { api } from "app/api/api";
import { Cancellation } from "app/api/Cancellation";
import { getFirst } from "app/api/calls";
import { convertFacilities } from "app/api/converters";
import { getFacilities } from "app/api/getFacilities";
import { type CatalogueSearch, toCatalogueQuery } from "app/search/catalogueQuery";

const cancellation = new Cancellation();

export const facilityApiCancel = () => cancellation.cancel();

export const facilitiesApi = {
  getFacilities: async (search: CatalogueSearch) => {
    const { facilityId: _, ...query } = toCatalogueQuery(search);
    return getFacilities(query, { cancellation });
  },
  getFacilitiesBySearch: (search: string, localizationId?: number[]) => getFacilities({ search, localizationId }),
  getFacilityById: (id: number) => getFirst(api.mainClient, "/Facilities", convertFacilities, { id }),
};
