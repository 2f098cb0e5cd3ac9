import { DATA_LIMIT_XL } from "app/core/constants";
import type { Page, PageRange } from "app/core/PagedList";

/** For a list that comes in one answer. */
export const wholePage = <Item>(data: Item[]): Page<Item> => ({ data, total: data.length });

/** Every entry of a list that comes page by page, for whoever has to know whether something is among them. */
export const readAll = async <Item>(fetchPage: (range: PageRange) => Promise<Page<Item>>) => {
  const items: Item[] = [];
  let total = 0;
  for (let offset = 0; offset === 0 || (offset < total && items.length < total); offset += DATA_LIMIT_XL) {
    const page = await fetchPage({ limit: DATA_LIMIT_XL, offset });
    items.push(...page.data);
    total = page.total;
  }
  return items;
};
