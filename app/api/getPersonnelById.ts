import { api } from "app/api/api";
import { getFirst } from "app/api/calls";
import { convertPersonnel } from "app/api/converters";
import { DATA_LIMIT_TINY } from "app/core/constants";

/** With all that the doctor's profile shows. */
export const getPersonnelById = (id: number) =>
  getFirst(api.mainClient, "/Personnel", convertPersonnel, {
    limit: DATA_LIMIT_TINY,
    offset: 0,
    id,
    scope: "Extended",
  });
