import { lazyScreen } from "app/components/screen/lazyScreen";
import type { InsideScreens } from "app/core/navigation/ScreenTable";

export const bookingScreens = {
  ScheduleConfirmation: {
    screen: lazyScreen(() =>
      import("app/booking/confirmation/ScheduleConfirmationScreen").then((file) => file.ScheduleConfirmationScreen),
    ),
    hasOwnRecord: true,
    hasOwnAccount: true,
  },
  ScheduleResult: {
    screen: lazyScreen(() =>
      import("app/booking/result/ScheduleResultScreen").then((file) => file.ScheduleResultScreen),
    ),
    options: { gestureEnabled: false },
    hasOwnAccount: true,
    // The payment operator leads the web version back to it.
    entryAddress: "ScheduleResult",
    isReopened: true,
    addressValues: { payOnline: [true] },
  },
  ScheduleCart: {
    screen: lazyScreen(() => import("app/booking/cart/ScheduleCartScreen").then((file) => file.ScheduleCartScreen)),
    hasOwnAccount: true,
    isReopened: true,
  },
  PayU: {
    screen: lazyScreen(() => import("app/booking/payment/WebviewPayScreen").then((file) => file.WebviewPayScreen)),
    onlyOn: "phone",
  },
} satisfies InsideScreens;
