import { lazyScreen } from "app/components/screen/lazyScreen";
import type { InsideScreens } from "app/core/navigation/ScreenTable";
import { mapOptions } from "app/core/navigation/stackOptions";

export const searchScreens = {
  FiltersSearch: {
    screen: lazyScreen(() =>
      import("app/search/searchScreen/FiltersSearchScreen").then((file) => file.FiltersSearchScreen),
    ),
    hasOwnAccount: true,
    isReopened: true,
    addressValues: {
      serviceId: "number",
      payerId: "number or null",
      facilityId: "number",
      personnelId: "number",
      isFromContractServices: "boolean",
      checkCoordinatedCareEligibility: "boolean",
      fromAddService: "boolean",
    },
  },
  FiltersSearchServices: {
    screen: lazyScreen(() =>
      import("app/search/pickers/FiltersSearchServicesScreen").then((file) => file.FiltersSearchServicesScreen),
    ),
    // The search hands on for whom it is, with all that it has been told.
    hasOwnAccount: true,
  },
  FiltersSearchLocation: {
    screen: lazyScreen(() =>
      import("app/search/pickers/FiltersSearchLocationScreen").then((file) => file.FiltersSearchLocationScreen),
    ),
  },
  FiltersSearchFacilities: {
    screen: lazyScreen(() =>
      import("app/search/pickers/FiltersSearchFacilitiesScreen").then((file) => file.FiltersSearchFacilitiesScreen),
    ),
  },
  FiltersSearchPersonnel: {
    screen: lazyScreen(() =>
      import("app/search/pickers/FiltersSearchPersonnelScreen").then((file) => file.FiltersSearchPersonnelScreen),
    ),
  },
  FiltersSearchMap: {
    screen: lazyScreen(() =>
      import("app/search/pickers/FiltersSearchMapScreen").then((file) => file.FiltersSearchMapScreen),
    ),
    options: mapOptions,
  },
  FiltersServiceTriage: {
    screen: lazyScreen(() =>
      import("app/search/triage/FiltersServiceTriageScreen").then((file) => file.FiltersServiceTriageScreen),
    ),
    hasOwnRecord: true,
    options: { animation: "slide_from_right" },
  },
  PersonnelDetails: {
    screen: lazyScreen(() =>
      import("app/search/doctor/PersonnelDetailsScreen").then((file) => file.PersonnelDetailsScreen),
    ),
    hasOwnRecord: true,
    hasOwnAccount: true,
  },
  PersonnelBookings: {
    screen: lazyScreen(() =>
      import("app/search/doctor/PersonnelBookingsScreen").then((file) => file.PersonnelBookingsScreen),
    ),
    hasOwnRecord: true,
    hasOwnAccount: true,
  },
  ContractServicesScreen: {
    screen: lazyScreen(() =>
      import("app/search/contractServices/ContractServicesScreen").then((file) => file.ContractServicesScreen),
    ),
    hasOwnRecord: true,
  },
  FiltersSchedule: {
    screen: lazyScreen(() =>
      import("app/search/slots/FiltersScheduleScreen").then((file) => file.FiltersScheduleScreen),
    ),
    hasOwnRecord: true,
  },
} satisfies InsideScreens;
