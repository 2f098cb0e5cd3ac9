import { apiStrapi } from "app/api/apiStrapi";
import { each, get, raw } from "app/api/calls";
import type { ImportantMessage } from "app/core/entities/content";

const readEntry = <Entry>(entry: Entry & { attributes?: object }): Entry => {
  if (!entry.attributes) throw new Error("bad-data");
  return entry;
};

const readEntries = <Entry>({ data }: { data: (Entry & { attributes?: object })[] }) => each(readEntry<Entry>)(data);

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
