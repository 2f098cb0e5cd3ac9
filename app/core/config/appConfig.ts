import { LogBox } from "react-native";
import { getEnv } from "app/core/config/getEnv";

type When = "always" | "dev" | "prod" | "never";

LogBox.ignoreLogs(["Require cycle:", "Overriding previous layout animation with new one before the first began:"]);

export const appConfig = {
  /** Whether the screens of the last run are shown again at start. */
  persistNavigation: "never" as When,
  /** Whether the error screen takes the place of a screen that fails. */
  catchErrors: "always" as When,
  /** Routes on which the back button closes the app. */
  exitRoutes: [] as string[],
  API_URL: getEnv("API_URL"),
  API_PROXY_URL: getEnv("API_PROXY_URL"),
  API_STRAPI_URL: getEnv("API_STRAPI_URL"),
} as const;
