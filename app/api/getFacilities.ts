import { api } from "app/api/api";
import { getList } from "app/api/calls";
import { convertFacilities } from "app/api/converters";
import type { CallExtras } from "app/api/HttpClient";

/** The facilities that fit the query, or all of them. */
export const getFacilities = (query?: object, extras?: CallExtras) =>
  getList(api.mainClient, "/Facilities", convertFacilities, query, extras);
