import { integerText, optional } from "./checks.ts";

export const paging = { limit: optional(integerText), offset: optional(integerText) };

/** One page in the envelope of all lists; `total` counts every match. */
export const pageOf = <T>(matches: T[], { limit, offset = 0 }: { limit?: number; offset?: number }) => ({
  results: matches.slice(offset, limit === undefined ? undefined : offset + limit),
  total: matches.length,
});
