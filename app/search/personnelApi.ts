import { api } from "app/api/api";
import { getFirst, getList } from "app/api/calls";
import { convertPersonnel } from "app/api/converters";
import { DATA_LIMIT_TINY } from "app/core/constants";
import { type CatalogueSearch, toCatalogueQuery } from "app/search/catalogueQuery";

const ScopePersonnel = { BASIC: "Basic", EXTENDED: "Extended" } as const;

const getPersonnel = (query: object) => getList(api.mainClient, "/Personnel", convertPersonnel, query);

export const personnelApi = {
  getPersonnel: async (search: CatalogueSearch) => {
    const { personnelId: _, ...query } = toCatalogueQuery(search);
    return getPersonnel({ ...query, scope: ScopePersonnel.BASIC });
  },
  /** With all that the doctor's profile shows. */
  getPersonnelById: (id: number) =>
    getFirst(api.mainClient, "/Personnel", convertPersonnel, {
      limit: DATA_LIMIT_TINY,
      offset: 0,
      id,
      scope: ScopePersonnel.EXTENDED,
    }),
};
