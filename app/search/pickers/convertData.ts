/*
 * Groups the services that have a title and may be shown into sections by first letter, ordered by
 * that letter. Within a section they keep the order they came in.
 */
import type { Service } from "app/core/entities/search";
import { compareTexts } from "app/core/helpers/lists";

export type ServiceSection = { title: string; data: Service[] };

/** The services that searches may show, by their initials. */
export const convertData = (services: readonly Service[]): ServiceSection[] => {
  const sections = new Map<string, Service[]>();
  for (const service of services) {
    if (!service.showServiceInSearchResults || !service.title) continue;
    // Upper case by Polish rules, so "alergolog" and "Alergia" share the section "A".
    const initial = service.title[0].toLocaleUpperCase("pl");
    const section = sections.get(initial) ?? [];
    section.push(service);
    sections.set(initial, section);
  }
  return [...sections]
    .map(([title, data]) => ({ title, data }))
    .sort((one, other) => compareTexts(one.title, other.title));
};
