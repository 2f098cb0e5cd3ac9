/** The bundler puts the values in place of these expressions, so each has to be written out. */
const builtIn = {
  API_URL: process.env.EXPO_PUBLIC_API_URL,
  API_PROXY_URL: process.env.EXPO_PUBLIC_API_PROXY_URL,
  API_STRAPI_URL: process.env.EXPO_PUBLIC_API_STRAPI_URL,
  ENV: process.env.EXPO_PUBLIC_ENV,
  PORTAL_BASE_HOST: process.env.EXPO_PUBLIC_PORTAL_BASE_HOST,
  STRAPI_BEARER: process.env.EXPO_PUBLIC_STRAPI_BEARER,
  LOGIN_VERIFY_LINK_BASE_URL: process.env.EXPO_PUBLIC_LOGIN_VERIFY_LINK_BASE_URL,
  LOGIN_LINK_BASE_URL: process.env.EXPO_PUBLIC_LOGIN_LINK_BASE_URL,
  DEEPLINK_BASE: process.env.EXPO_PUBLIC_DEEPLINK_BASE,
  TELEASSISTANCE_WIDGET_URL: process.env.EXPO_PUBLIC_TELEASSISTANCE_WIDGET_URL,
  GOOGLE_API_KEY_WEB: process.env.EXPO_PUBLIC_GOOGLE_API_KEY_WEB,
  PLAY_STORE_LINK: process.env.EXPO_PUBLIC_PLAY_STORE_LINK,
  APP_STORE_LINK: process.env.EXPO_PUBLIC_APP_STORE_LINK,
  ANALYTICS_URL: process.env.EXPO_PUBLIC_ANALYTICS_URL,
};

export type BuildSetting = keyof typeof builtIn;

/** A web server can hand its own settings out with the page, so that one build serves any address. */
const readPageSettings = (): Partial<Record<BuildSetting, string>> => {
  const element = typeof document === "undefined" ? null : document.getElementById("settings");
  return element?.textContent ? JSON.parse(element.textContent) : {};
};

const settings = { ...builtIn, ...readPageSettings() };

/** The text of a build setting; empty when the build has none. */
export const getEnv = (name: BuildSetting): string => settings[name] ?? "";
