import type { NavigationProp } from "@react-navigation/native";
import { trackEvent } from "app/core/analytics";
import type { UserRecord } from "app/core/entities/account";
import { CreateAccountByGuestPath, Level } from "app/core/enums";
import type { HomeStackParams, RouteParams, Target } from "app/core/navigation/RouteParams";
import type { TxKey } from "app/core/translate";

/** What the screen that stands in for a closed feature says, and what it offers. */
export type IncompleteAccountMenuInfoParams = {
  headerTx: TxKey;
  infoTx: TxKey;
  bodyTx?: TxKey;
  /** Lists what a primary-care declaration brings. */
  renderExtraComponent?: boolean;
  /** Speaks to a guest, and names the place from which they set out to create an account. */
  createAccountByGuestPath?: CreateAccountByGuestPath;
  /** The two segments that the closed feature has. */
  leftSwitchButtonTx?: TxKey;
  rightSwitchButtonTx?: TxKey;
};

export type NavigationPressOptions = Target<"targetScreen", keyof HomeStackParams> & {
  analyticsEvent: string;
  isGuestAccount?: boolean;
  guestOptions?: IncompleteAccountMenuInfoParams;
  /** Absent when the feature is open to every level, or when the level isn't known yet. */
  userLevel?: Level;
  incompleteOptions?: IncompleteAccountMenuInfoParams;
};

export type Navigation = Pick<NavigationProp<RouteParams>, "navigate">;

/** The one way from a tab or a menu entry to its feature. */
export const handleNavigationPress = (navigation: Navigation, options: NavigationPressOptions) => {
  const { analyticsEvent, targetScreen, params, isGuestAccount, guestOptions, userLevel, incompleteOptions } = options;
  const open = navigation.navigate as (name: string, params?: object) => void;
  if (isGuestAccount) open("IncompleteAccountMenuInfo", guestOptions);
  else if (userLevel && userLevel !== Level.FULL) open("IncompleteAccountMenuInfo", incompleteOptions);
  else open(targetScreen, params);
  trackEvent(analyticsEvent);
};

const prescriptionSwitch = {
  leftSwitchButtonTx: "prescription.myPrescriptions",
  rightSwitchButtonTx: "prescription.orderedPrescriptions",
} as const;

const referralSwitch = {
  leftSwitchButtonTx: "referrals.referralTitle",
  rightSwitchButtonTx: "referrals.eReferralTitle",
} as const;

/** Open to everybody. */
export const bookVisitPress = (navigation: Navigation) =>
  handleNavigationPress(navigation, { analyticsEvent: "dashboard_book_appointment", targetScreen: "FiltersSearch" });

export const myBookingPress = (navigation: Navigation, isGuestAccount: boolean) =>
  handleNavigationPress(navigation, {
    analyticsEvent: "menu_my_appointments",
    targetScreen: "HomeMyBooking",
    isGuestAccount,
    guestOptions: {
      headerTx: "menu.myBookings",
      infoTx: "guest.myBookingsDashboard",
      createAccountByGuestPath: CreateAccountByGuestPath.MENU_BOOKINGS,
    },
  });

export const resultsPress = (navigation: Navigation, isGuestAccount: boolean) =>
  handleNavigationPress(navigation, {
    analyticsEvent: "menu_results",
    targetScreen: "TestResults",
    isGuestAccount,
    guestOptions: {
      headerTx: "menu.results",
      infoTx: "guest.resultsInfo",
      createAccountByGuestPath: CreateAccountByGuestPath.MENU_TEST_RESULTS,
    },
  });

export const prescriptionsPress = (navigation: Navigation, isGuestAccount: boolean, userLevel?: Level) =>
  handleNavigationPress(navigation, {
    analyticsEvent: "menu_prescriptions",
    targetScreen: "Prescription",
    isGuestAccount,
    guestOptions: {
      ...prescriptionSwitch,
      headerTx: "menu.prescriptions",
      infoTx: "guest.prescriptionsInfo",
      createAccountByGuestPath: CreateAccountByGuestPath.MENU_PRESCRIPTIONS,
    },
    userLevel,
    incompleteOptions: {
      ...prescriptionSwitch,
      headerTx: "menu.prescriptions",
      bodyTx: "error.incompletePrescription",
      infoTx: "error.incompletePrescriptionHint",
    },
  });

export const referralsPress = (navigation: Navigation, isGuestAccount: boolean, userLevel?: Level) =>
  handleNavigationPress(navigation, {
    analyticsEvent: "menu_referrals",
    targetScreen: "Referrals",
    isGuestAccount,
    guestOptions: {
      ...referralSwitch,
      headerTx: "menu.referrals",
      infoTx: "guest.referralsInfo",
      createAccountByGuestPath: CreateAccountByGuestPath.MENU_REFERRALS,
    },
    userLevel,
    incompleteOptions: {
      ...referralSwitch,
      headerTx: "menu.referrals",
      bodyTx: "error.incompleteReferrals",
      infoTx: "error.incompleteReferralsHint",
    },
  });

export const myDataPress = (navigation: Navigation, isGuestAccount: boolean, account: UserRecord | null) =>
  handleNavigationPress(navigation, {
    analyticsEvent: "menu_my_data",
    targetScreen: "UserData",
    params: { account },
    isGuestAccount,
    guestOptions: {
      headerTx: "menu.myData",
      infoTx: "guest.myDataInfo",
      createAccountByGuestPath: CreateAccountByGuestPath.MENU_MY_DATA,
    },
  });

export const accountSettingsPress = (navigation: Navigation, isGuestAccount: boolean) =>
  handleNavigationPress(navigation, {
    analyticsEvent: "menu_account_settings",
    targetScreen: "SettingsHome",
    isGuestAccount,
    guestOptions: {
      headerTx: "menu.accountSettings",
      infoTx: "guest.settingsInfo",
      createAccountByGuestPath: CreateAccountByGuestPath.MENU_SETTINGS,
    },
  });
