import { appConfig } from "app/core/config/appConfig";
import type { CmsEntry, Dated } from "app/core/entities/content";
import { toDate } from "app/core/helpers/dates";

/** The address of an entry's picture, if it has one. */
export const getPictureAddress = ({ image }: CmsEntry["attributes"]) => {
  const path = image?.data?.attributes.url;
  return path ? `${appConfig.API_STRAPI_URL}/strapi${path}` : undefined;
};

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
