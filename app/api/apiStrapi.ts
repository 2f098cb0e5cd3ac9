import { DEFAULT_API_CONFIG } from "app/api/apiConfig";
import { HttpClient } from "app/api/HttpClient";
import { bearer, EHttpHeaders } from "app/api/http";
import { getEnv } from "app/core/config/getEnv";

/** The content service knows no patients: it always gets its own bearer, never the session's. */
export const apiStrapi = {
  mainClient: new HttpClient({
    baseUrl: DEFAULT_API_CONFIG.apiStrapiUrl,
    timeout: DEFAULT_API_CONFIG.timeout,
    onRequest: ({ headers }) => {
      headers.set(EHttpHeaders.AUTHORIZATION, bearer(getEnv("STRAPI_BEARER")));
      return null;
    },
  }),
};
