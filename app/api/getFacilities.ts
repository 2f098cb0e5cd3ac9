import { api } from "app/api/api";
import { getList } from "app/api/calls";
import { convertFacilities } from "app/api/converters";

/** The facilities that fit the query, or all of them. */
export const getFacilities = (query?: object) => getList(api.mainClient, "/Facilities", convertFacilities, query);
