import { lazyScreen } from "app/components/screen/lazyScreen";
import { plainScreen } from "app/components/screen/plainScreen";
import type { HomeScreens } from "app/core/navigation/ScreenTable";
import { HomeScreen } from "app/home/HomeScreen";

export const homeScreens = {
  Home: { screen: HomeScreen, onlyOn: "web", hasSideMenu: true },
  HomeMessage: { screen: plainScreen("dashboard.importantMessage") },
  HomeNews: { screen: plainScreen("dashboard.whatsNew") },
  HomeSuggestions: { screen: plainScreen("dashboard.suggestedForYou") },
  HomeTasks: { screen: plainScreen("dashboard.tasks") },
  HomeBookingFuture: { screen: plainScreen("bookings.oneUpcomingVisitTitleCase") },
  HomeBookingSurvey: { screen: plainScreen("bookings.rateYourVisit") },
  HomeMyBooking: { screen: plainScreen("menu.myBookings"), isReopened: true, hasSideMenu: true },
  HomeBookingArchival: { screen: plainScreen("bookings.archivalVisitRealized") },
  HomeMenu: {
    screen: lazyScreen(() => import("app/home/HomeMenu").then((file) => file.HomeMenu)),
    options: { animation: "slide_from_right" },
  },
  IncompleteAccountMenuInfo: {
    screen: lazyScreen(() =>
      import("app/home/IncompleteAccountMenuInfoScreen").then((file) => file.IncompleteAccountMenuInfoScreen),
    ),
    hasSideMenu: true,
  },
} satisfies HomeScreens;
