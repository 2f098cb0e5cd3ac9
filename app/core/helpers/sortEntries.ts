import type { CmsEntry, Dated } from "app/core/entities/content";
import { toDate } from "app/core/helpers/dates";

/** By priority, and the newest first among equals. */
export const sortEntries = <Entry extends CmsEntry<Dated>>(
  entries: readonly Entry[],
  first: "highest" | "lowest" = "highest",
) => {
  const sign = first === "highest" ? 1 : -1;
  return [...entries].sort(
    ({ attributes: one }, { attributes: other }) =>
      sign * ((other.priority ?? 0) - (one.priority ?? 0)) ||
      toDate(other.createdAt).getTime() - toDate(one.createdAt).getTime(),
  );
};
