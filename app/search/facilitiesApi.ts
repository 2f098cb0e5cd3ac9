import { api } from "app/api/api";
import { getFirst } from "app/api/calls";
import { convertFacilities } from "app/api/converters";
import { getFacilities } from "app/api/getFacilities";
import { type CatalogueSearch, toCatalogueQuery } from "app/search/catalogueQuery";

export const facilitiesApi = {
  getFacilities: async (search: CatalogueSearch) => {
    const { facilityId: _, ...query } = toCatalogueQuery(search);
    return getFacilities(query);
  },
  getFacilitiesBySearch: (search: string, localizationId?: number[]) => getFacilities({ search, localizationId }),
  getFacilityById: (id: number) => getFirst(api.mainClient, "/Facilities", convertFacilities, { id }),
};
