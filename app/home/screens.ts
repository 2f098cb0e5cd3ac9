import { lazyScreen } from "app/components/screen/lazyScreen";
import type { InsideScreens } from "app/core/navigation/ScreenTable";
import { HomeScreen } from "app/home/HomeScreen";

export const homeScreens = {
  Home: { screen: HomeScreen, onlyOn: "web", hasSideMenu: true },
  HomeMessage: { screen: lazyScreen(() => import("app/home/lists/HomeMessage").then((file) => file.HomeMessage)) },
  HomeNews: { screen: lazyScreen(() => import("app/home/lists/HomeNews").then((file) => file.HomeNews)) },
  HomeSuggestions: {
    screen: lazyScreen(() => import("app/home/lists/HomeSuggestions").then((file) => file.HomeSuggestions)),
  },
  HomeTasks: {
    screen: lazyScreen(() => import("app/home/lists/HomeTasksScreen").then((file) => file.HomeTasksScreen)),
  },
  HomeBookingFuture: {
    screen: lazyScreen(() => import("app/home/visits/HomeBookingFuture").then((file) => file.HomeBookingFuture)),
    hasOwnRecord: true,
  },
  HomeBookingSurvey: {
    screen: lazyScreen(() =>
      import("app/home/visits/HomeBookingSurveyScreen").then((file) => file.HomeBookingSurveyScreen),
    ),
    hasOwnRecord: true,
    hasOwnAccount: true,
  },
  HomeMyBooking: {
    screen: lazyScreen(() => import("app/home/visits/HomeMyBookingScreen").then((file) => file.HomeMyBookingScreen)),
    isReopened: true,
    addressValues: { archivalTypeKey: [0, 1] },
    hasSideMenu: true,
  },
  HomeBookingArchival: {
    screen: lazyScreen(() => import("app/home/visits/HomeBookingArchival").then((file) => file.HomeBookingArchival)),
    hasOwnRecord: true,
  },
  HomeMenu: {
    screen: lazyScreen(() => import("app/home/HomeMenu").then((file) => file.HomeMenu)),
    options: { animation: "slide_from_right" },
  },
  IncompleteAccountMenuInfo: {
    screen: lazyScreen(() =>
      import("app/home/IncompleteAccountMenuInfoScreen").then((file) => file.IncompleteAccountMenuInfoScreen),
    ),
    hasOwnRecord: true,
    hasSideMenu: true,
  },
} satisfies InsideScreens;
