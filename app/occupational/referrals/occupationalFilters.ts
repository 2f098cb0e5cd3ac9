import { OCCUPATIONAL_SERVICE_ID } from "app/core/constants";
import type { FilterLists, Service } from "app/core/entities/search";
import { ServiceMethodsValue } from "app/core/enums";

/** Stands for what the search doesn't offer by itself. */
const OCCUPATIONAL_MEDICINE_SERVICE: Service = {
  id: OCCUPATIONAL_SERVICE_ID,
  title: "",
  name: "",
  serviceMethod: ServiceMethodsValue.Other,
  serviceGroup: "Other",
};

const OCCUPATIONAL_MEDICINE_FILTERS: FilterLists = {
  services: [OCCUPATIONAL_MEDICINE_SERVICE],
  payers: [],
  location: [],
  facilities: [],
  personnel: [],
  date: [],
  time: [],
};

/** Looks for the facilities with occupational medicine, whatever is chosen in the visit search. */
export const FILTERS_OVERRIDE = { filtersOverride: OCCUPATIONAL_MEDICINE_FILTERS };
