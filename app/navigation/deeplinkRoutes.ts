export type DeeplinkRoute = {
  pathIncludes: string;
  routeName: string;
  /** The link's query values become the route's parameters. */
  needsParams?: boolean;
  /** Opens the service list on top of the search screen. */
  isFilters?: boolean;
};

export const ROUTE_FILTERS_SEARCH = "FiltersSearch";

export const DEEPLINK_ROUTES: DeeplinkRoute[] = [
  { pathIncludes: "/KelVoro/Instructions", routeName: "KelVoroNavigator" },
  { pathIncludes: "/Prescriptions", routeName: "Prescription" },
  { pathIncludes: "/Settings", routeName: "SettingsHome", needsParams: true },
  { pathIncludes: "/HealthProgram", routeName: "HealthProgram" },
];

/** The first match wins, so the longer of two paths that begin alike comes first. */
export const DEEPLINK_ROUTES_MOBILE: DeeplinkRoute[] = [
  ...DEEPLINK_ROUTES,
  { pathIncludes: "/FiltersSearchServices", routeName: "FiltersSearchServices", needsParams: true, isFilters: true },
  { pathIncludes: "/FiltersSearch", routeName: ROUTE_FILTERS_SEARCH, needsParams: true },
];
