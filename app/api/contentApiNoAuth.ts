import { apiStrapi } from "app/api/apiStrapi";
import { get, raw } from "app/api/calls";
import type { ImportantMessage } from "app/core/entities/content";

const readEntries = <Entry>({ data }: { data: Entry[] }) => {
  if (!Array.isArray(data)) throw new Error("bad-data");
  return data;
};

/** What editors publish for everybody. */
export const contentApiNoAuth = {
  getEntries: <Entry>(collection: "articles" | "faqs" | "for-yous" | "start-graphics") =>
    get(apiStrapi.mainClient, `/strapi/api/${collection}?populate=*`, readEntries<Entry>),

  /** Nothing while no message is published. */
  getImportantMessage: async () => {
    const { data = null, problem } = await raw.get(
      apiStrapi.mainClient,
      "/strapi/api/important-message?populate=*",
      ({ data }: { data: { attributes: ImportantMessage } | null }) => data?.attributes ?? null,
    );
    if (problem && problem !== "not-found") throw new Error(problem);
    return { data };
  },
};
