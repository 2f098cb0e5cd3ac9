import { OCCUPATIONAL_SERVICE_ID } from "app/core/constants";
import type { Service } from "app/core/entities/search";
import { ServiceMethodsValue } from "app/core/enums";

/** Stands for what the search doesn't offer by itself. */
export const OCCUPATIONAL_MEDICINE: Service = {
  id: OCCUPATIONAL_SERVICE_ID,
  title: "",
  name: "",
  serviceMethod: ServiceMethodsValue.Other,
  serviceGroup: "Other",
};
