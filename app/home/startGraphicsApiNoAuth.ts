import { apiStrapi } from "app/api/apiStrapi";
import { get } from "app/api/calls";
import type { CmsEntry } from "app/core/entities/content";

export const startGraphicsApiNoAuth = {
  getStartGraphics: () =>
    get(apiStrapi.mainClient, "/strapi/api/start-graphics?populate=*", ({ data }: { data: CmsEntry[] }) => data),
};
