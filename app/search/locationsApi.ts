import { api } from "app/api/api";
import { getList } from "app/api/calls";
import { convertLocation } from "app/api/converters";
import { type CatalogueSearch, toCatalogueQuery } from "app/search/catalogueQuery";

export const locationsApi = {
  getLocations: async (search: CatalogueSearch) => {
    const { name, localizationId: _, ...query } = toCatalogueQuery(search);
    return getList(api.mainClient, "/Localizations", convertLocation, { ...query, search: name });
  },
};
