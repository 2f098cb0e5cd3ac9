import type { GuestDeeplink } from "app/core/entities/deeplink";

export type DeeplinkRoute = {
  pathIncludes: string;
  routeName: GuestDeeplink["routeName"];
  /** The link's query values become the route's parameters. */
  needsParams?: boolean;
  /** Opens the service list on top of the search screen. */
  isFilters?: boolean;
};

const DEEPLINK_ROUTES: DeeplinkRoute[] = [
  { pathIncludes: "/KelVoro/Instructions", routeName: "KelVoroNavigator" },
  { pathIncludes: "/Prescriptions", routeName: "Prescription" },
  { pathIncludes: "/Settings", routeName: "SettingsHome", needsParams: true },
  { pathIncludes: "/HealthProgram", routeName: "HealthProgram" },
];

/** The first match wins, so the longer of two paths that begin alike comes first. */
export const DEEPLINK_ROUTES_MOBILE: DeeplinkRoute[] = [
  ...DEEPLINK_ROUTES,
  { pathIncludes: "/FiltersSearchServices", routeName: "FiltersSearchServices", needsParams: true, isFilters: true },
  { pathIncludes: "/FiltersSearch", routeName: "FiltersSearch", needsParams: true },
];
