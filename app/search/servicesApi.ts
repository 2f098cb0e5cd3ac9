import { api } from "app/api/api";
import { getList, raw } from "app/api/calls";
import { convertService } from "app/api/converters";
import type { ServiceTrends } from "app/core/entities/search";
import type { ServiceGroup, ServiceMethodsValue } from "app/core/enums";
import type { PageRange } from "app/core/PagedList";

export type ServicesQuery = {
  name?: string;
  serviceMethods?: ServiceMethodsValue[];
  serviceGroups?: ServiceGroup[];
  /** Only what can be booked in the app. */
  isActive?: boolean;
};

const toTrends = ({ mostPopular = [], trending = [], userRecent = [] }: Partial<ServiceTrends>): ServiceTrends => ({
  mostPopular,
  trending,
  userRecent: userRecent.filter(({ dates }) => dates),
});

const getServices = (query: object) => getList(api.mainClient, "/Services", convertService, query);

export const servicesApi = {
  getServices: ({ name = "", isActive, ...query }: ServicesQuery & PageRange) =>
    getServices({ ...query, name, isActive: isActive || undefined }),
  /** Null when there is no such service. */
  getServiceById: async (id: number) => {
    const { data, ...answer } = await getServices({ id });
    return { ...answer, data: data[0] ?? null };
  },
  getTrends: () => raw.get(api.proxyClient, "/booking/v1/trends", toTrends),
};
