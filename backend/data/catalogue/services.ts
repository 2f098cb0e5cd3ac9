import { consultations } from "./consultations.ts";
import type { Service } from "./createService.ts";
import { procedures } from "./procedures.ts";
import { tests } from "./tests.ts";

export type { Fund, Service, ServiceMethod } from "./createService.ts";

export const LAB_SERVICE_ID = 5905;
export const COORDINATED_CARE_SERVICE_ID = 7182;

export const services: Service[] = [...consultations, ...tests, ...procedures].sort((one, other) =>
  one.name.localeCompare(other.name, "pl"),
);

const serviceById = new Map(services.map((service) => [service.id, service]));

export const findService = (id: number) => serviceById.get(id);
