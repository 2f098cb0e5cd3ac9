import { plainScreen } from "app/components/screen/plainScreen";
import type { HomeScreens } from "app/core/navigation/ScreenTable";

export const searchScreens = {
  FiltersSearch: { screen: plainScreen("search.searchAppointment"), isReopened: true },
  FiltersSearchServices: { screen: plainScreen("search.searchServices") },
  FiltersSearchLocation: { screen: plainScreen("search.searchLocation") },
  FiltersSearchFacilities: { screen: plainScreen("search.searchFacilities") },
  FiltersSearchPersonnel: { screen: plainScreen("search.searchDoctor") },
  FiltersSearchMap: { screen: plainScreen("search.searchFacilities"), options: { presentation: "modal" } },
  FiltersServiceTriage: { screen: plainScreen("search.service"), options: { animation: "slide_from_right" } },
  PersonnelDetails: { screen: plainScreen("search.personnelDetails") },
  PersonnelBookings: { screen: plainScreen("menu.bookingsHistory") },
  ContractServicesScreen: { screen: plainScreen("contractServices.title") },
  FiltersSchedule: { screen: plainScreen("search.availableAppointments") },
} satisfies HomeScreens;
