import { api } from "app/api/api";
import { getFirst } from "app/api/calls";
import { convertFacilities } from "app/api/converters";

export const getFacilityById = (id: number) => getFirst(api.mainClient, "/Facilities", convertFacilities, { id });
