import { appConfig } from "app/core/config/appConfig";
import type { CmsEntry } from "app/core/entities/content";

/** The address of an entry's picture, if it has one. */
export const getPictureAddress = ({ image }: CmsEntry["attributes"]) => {
  const path = image?.data?.attributes?.url;
  return path ? `${appConfig.API_STRAPI_URL}/strapi${path}` : undefined;
};
