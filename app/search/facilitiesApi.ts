import { getFacilities } from "app/api/getFacilities";
import { type CatalogueSearch, toCatalogueQuery } from "app/search/catalogueQuery";

export const facilitiesApi = {
  getFacilities: async (search: CatalogueSearch) => {
    const { facilityId: _, ...query } = toCatalogueQuery(search);
    return getFacilities(query);
  },
  getFacilitiesBySearch: (search: string, localizationId?: number[]) => getFacilities({ search, localizationId }),
};
