import { api } from "app/api/api";
import { getList } from "app/api/calls";
import { convertPersonnel } from "app/api/converters";
import { type CatalogueSearch, toCatalogueQuery } from "app/search/catalogueQuery";

export const personnelApi = {
  getPersonnel: async (search: CatalogueSearch) => {
    const { personnelId: _, ...query } = toCatalogueQuery(search);
    return getList(api.mainClient, "/Personnel", convertPersonnel, { ...query, scope: "Basic" });
  },
};
