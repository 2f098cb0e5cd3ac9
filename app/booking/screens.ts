import { plainScreen } from "app/components/screen/plainScreen";
import type { HomeScreens } from "app/core/navigation/ScreenTable";

export const bookingScreens = {
  ScheduleConfirmation: { screen: plainScreen("schedule.bookRegistration") },
  ScheduleResult: { screen: plainScreen("schedule.confirmationMessage"), options: { gestureEnabled: false } },
  ScheduleCart: { screen: plainScreen("schedule.payForVisit"), isReopened: true },
  PayU: { screen: plainScreen("schedule.payOnline") },
} satisfies HomeScreens;
