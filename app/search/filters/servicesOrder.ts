import type { Service, ServiceTrends } from "app/core/entities/search";

export type PopularityData = Pick<ServiceTrends, "trending" | "userRecent">;

const LIMIT = 10;

/** What the patient has booked before comes in front of what everybody books. Other services must be searched for. */
export const servicesOrder = (services: Service[], { userRecent, trending }: PopularityData) => {
  const byVisits = [...userRecent].sort((a, b) => b.dates.length - a.dates.length).map(({ serviceId }) => serviceId);
  const popular: Service[] = [];
  for (const service of services) {
    const rank = byVisits.indexOf(service.id);
    if (rank >= 0) popular.splice(rank, 0, service);
  }
  const known = new Map(services.map((service) => [service.id, service]));
  for (const { id } of popular) known.delete(id);
  const others = trending.flatMap((id) => known.get(id) ?? []);
  return [...popular, ...others].slice(0, LIMIT);
};
