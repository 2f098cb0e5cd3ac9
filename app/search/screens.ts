import type { HomeScreens } from "app/core/navigation/ScreenTable";
import { ContractServicesScreen } from "app/search/contractServices/ContractServicesScreen";
import { PersonnelBookingsScreen } from "app/search/doctor/PersonnelBookingsScreen";
import { PersonnelDetailsScreen } from "app/search/doctor/PersonnelDetailsScreen";
import { FiltersSearchFacilitiesScreen } from "app/search/pickers/FiltersSearchFacilitiesScreen";
import { FiltersSearchLocationScreen } from "app/search/pickers/FiltersSearchLocationScreen";
import { FiltersSearchMapScreen } from "app/search/pickers/FiltersSearchMapScreen";
import { FiltersSearchPersonnelScreen } from "app/search/pickers/FiltersSearchPersonnelScreen";
import { FiltersSearchServicesScreen } from "app/search/pickers/FiltersSearchServicesScreen";
import { FiltersSearchScreen } from "app/search/searchScreen/FiltersSearchScreen";
import { FiltersScheduleScreen } from "app/search/slots/FiltersScheduleScreen";
import { FiltersServiceTriageScreen } from "app/search/triage/FiltersServiceTriageScreen";

export const searchScreens = {
  FiltersSearch: { screen: FiltersSearchScreen, isReopened: true },
  FiltersSearchServices: { screen: FiltersSearchServicesScreen },
  FiltersSearchLocation: { screen: FiltersSearchLocationScreen },
  FiltersSearchFacilities: { screen: FiltersSearchFacilitiesScreen },
  FiltersSearchPersonnel: { screen: FiltersSearchPersonnelScreen },
  FiltersSearchMap: { screen: FiltersSearchMapScreen, options: { presentation: "modal" } },
  FiltersServiceTriage: { screen: FiltersServiceTriageScreen, options: { animation: "slide_from_right" } },
  PersonnelDetails: { screen: PersonnelDetailsScreen },
  PersonnelBookings: { screen: PersonnelBookingsScreen },
  ContractServicesScreen: { screen: ContractServicesScreen },
  FiltersSchedule: { screen: FiltersScheduleScreen },
} satisfies HomeScreens;
