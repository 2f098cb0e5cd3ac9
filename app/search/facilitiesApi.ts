import { api } from "app/api/api";
import { Cancellation } from "app/api/Cancellation";
import { getFirst, getList } from "app/api/calls";
import { convertFacilities } from "app/api/converters";
import { type CatalogueSearch, toCatalogueQuery } from "app/search/catalogueQuery";

const cancellation = new Cancellation();

export const facilityApiCancel = () => cancellation.cancel();

const getFacilities = (query?: object, extras?: { cancellation: Cancellation }) =>
  getList(api.mainClient, "/Facilities", convertFacilities, query, extras);

export const facilitiesApi = {
  getFacilities: async (search: CatalogueSearch) => {
    const { facilityId: _, ...query } = toCatalogueQuery(search);
    return getFacilities(query, { cancellation });
  },
  getAllFacilities: () => getFacilities(),
  getFacilitiesBySearch: (search: string, localizationId?: number[]) => getFacilities({ search, localizationId }),
  getFacilityById: (id: number) => getFirst(api.mainClient, "/Facilities", convertFacilities, { id }),
};
