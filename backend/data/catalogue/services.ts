/*
 * Joins consultations, tests and procedures into one list in Polish name order, and indexes it by
 * id once at load.
 */
import { consultations } from "./consultations.ts";
import type { Service } from "./createService.ts";
import { procedures } from "./procedures.ts";
import { tests } from "./tests.ts";

export type { Fund, Service } from "./createService.ts";

export const OCCUPATIONAL_SERVICE_ID = 920;

export const services: Service[] = [...consultations, ...tests, ...procedures].sort((one, other) =>
  one.name.localeCompare(other.name, "pl"),
);

const serviceById = new Map(services.map((service) => [service.id, service]));

/**
 * Gives undefined for an unknown id.
 */
export const findService = (id: number) => serviceById.get(id);
