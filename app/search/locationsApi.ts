import { api } from "app/api/api";
import { Cancellation } from "app/api/Cancellation";
import { getList } from "app/api/calls";
import { convertLocation } from "app/api/converters";
import { type CatalogueSearch, toCatalogueQuery } from "app/search/catalogueQuery";

const cancellation = new Cancellation();

export const locationsApiCancel = () => cancellation.cancel();

export const locationsApi = {
  getLocations: async (search: CatalogueSearch) => {
    const { name, localizationId: _, ...query } = toCatalogueQuery(search);
    return getList(api.mainClient, "/Localizations", convertLocation, { ...query, search: name }, { cancellation });
  },
};
