import { appConfig } from "app/core/config/appConfig";

export const DEFAULT_API_CONFIG = {
  url: appConfig.API_URL,
  apiProxyUrl: appConfig.API_PROXY_URL,
  apiStrapiUrl: appConfig.API_STRAPI_URL,
  /** Milliseconds that any call may take. */
  timeout: 60000,
};

export type ApiConfig = typeof DEFAULT_API_CONFIG;
