import type { NavigationProp } from "@react-navigation/native";
import { trackEvent } from "app/core/analytics";
import type { UserRecord } from "app/core/entities/account";
import { CreateAccountByGuestPath, Level } from "app/core/enums";
import type { InsideParams, RouteParams, Target } from "app/core/navigation/RouteParams";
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

type Gate = {
  guest: IncompleteAccountMenuInfoParams;
  /** Absent when the feature is open to every level. */
  incomplete?: IncompleteAccountMenuInfoParams;
};

const prescriptionSwitch = {
  leftSwitchButtonTx: "prescription.myPrescriptions",
  rightSwitchButtonTx: "prescription.orderedPrescriptions",
} as const;

const referralSwitch = {
  leftSwitchButtonTx: "referrals.referralTitle",
  rightSwitchButtonTx: "referrals.eReferralTitle",
} as const;

/** What stands in for a feature, by the screen that it begins with. */
const gates: { [Name in keyof InsideParams]?: Gate } = {
  HomeMyBooking: {
    guest: {
      headerTx: "menu.myBookings",
      infoTx: "guest.myBookingsDashboard",
      createAccountByGuestPath: CreateAccountByGuestPath.MENU_BOOKINGS,
    },
  },
  TestResults: {
    guest: {
      headerTx: "menu.results",
      infoTx: "guest.resultsInfo",
      createAccountByGuestPath: CreateAccountByGuestPath.MENU_TEST_RESULTS,
    },
  },
  Prescription: {
    guest: {
      ...prescriptionSwitch,
      headerTx: "menu.prescriptions",
      infoTx: "guest.prescriptionsInfo",
      createAccountByGuestPath: CreateAccountByGuestPath.MENU_PRESCRIPTIONS,
    },
    incomplete: {
      ...prescriptionSwitch,
      headerTx: "menu.prescriptions",
      bodyTx: "error.incompletePrescription",
      infoTx: "error.incompletePrescriptionHint",
    },
  },
  Referrals: {
    guest: {
      ...referralSwitch,
      headerTx: "menu.referrals",
      infoTx: "guest.referralsInfo",
      createAccountByGuestPath: CreateAccountByGuestPath.MENU_REFERRALS,
    },
    incomplete: {
      ...referralSwitch,
      headerTx: "menu.referrals",
      bodyTx: "error.incompleteReferrals",
      infoTx: "error.incompleteReferralsHint",
    },
  },
  MyDoctors: {
    guest: {
      headerTx: "menu.myDoctors",
      infoTx: "guest.myDoctorsInfo",
      createAccountByGuestPath: CreateAccountByGuestPath.MENU_MY_DOCTORS,
    },
    incomplete: {
      headerTx: "menu.myDoctors",
      bodyTx: "error.incompleteMyDoctors",
      infoTx: "error.incompleteMyDoctorsHint",
    },
  },
  DeclarationNavigator: {
    guest: {
      headerTx: "menu.declarationNationalHealthFund",
      infoTx: "guest.declaration",
      createAccountByGuestPath: CreateAccountByGuestPath.MENU_DECLARATION,
    },
    incomplete: {
      headerTx: "menu.declarationNationalHealthFund",
      infoTx: "error.completeUserDataInfo",
      renderExtraComponent: true,
    },
  },
  MyDocumentsNavigator: {
    guest: {
      headerTx: "menu.myDocuments",
      infoTx: "guest.myDocuments",
      createAccountByGuestPath: CreateAccountByGuestPath.MENU_MY_DOCUMENTS,
    },
    incomplete: { headerTx: "menu.myDocuments", bodyTx: "error.myDocuments", infoTx: "error.myDocumentsHint" },
  },
  OccupationalMedicineNavigator: {
    guest: {
      headerTx: "menu.occupationalMedicine",
      infoTx: "guest.occupationalMedicine",
      createAccountByGuestPath: CreateAccountByGuestPath.MENU_OCCUPATIONAL_MEDICINE,
    },
    incomplete: {
      headerTx: "menu.occupationalMedicine",
      bodyTx: "occupationalMedicine.confirmIdentity",
      infoTx: "occupationalMedicine.purpose",
    },
  },
  UserData: {
    guest: {
      headerTx: "menu.myData",
      infoTx: "guest.myDataInfo",
      createAccountByGuestPath: CreateAccountByGuestPath.MENU_MY_DATA,
    },
  },
  SettingsHome: {
    guest: {
      headerTx: "menu.accountSettings",
      infoTx: "guest.settingsInfo",
      createAccountByGuestPath: CreateAccountByGuestPath.MENU_SETTINGS,
    },
  },
};

/** What whoever uses the app now is told in place of the screen, if it is closed to them. */
export const findGate = (screen: string, isGuestAccount: boolean, userLevel?: Level) => {
  const gate = new Map(Object.entries(gates)).get(screen);
  if (isGuestAccount) return gate?.guest;
  // Not known yet is no reason to send anybody away.
  return userLevel && userLevel !== Level.FULL ? gate?.incomplete : undefined;
};

type NavigationPressOptions = Target<"targetScreen", keyof InsideParams> & {
  analyticsEvent: string;
  isGuestAccount?: boolean;
  userLevel?: Level;
};

export type Navigation = Pick<NavigationProp<RouteParams>, "navigate">;

/** The one way from a tab or a menu entry to its feature. */
export const handleNavigationPress = (navigation: Navigation, options: NavigationPressOptions) => {
  const { analyticsEvent, targetScreen, params, isGuestAccount = false, userLevel } = options;
  const open = navigation.navigate as (name: string, params?: object) => void;
  const gate = findGate(targetScreen, isGuestAccount, userLevel);
  if (gate) open("IncompleteAccountMenuInfo", gate);
  else open(targetScreen, params);
  trackEvent(analyticsEvent);
};

/** Open to everybody. */
export const bookVisitPress = (navigation: Navigation) =>
  handleNavigationPress(navigation, { analyticsEvent: "dashboard_book_appointment", targetScreen: "FiltersSearch" });

export const myBookingPress = (navigation: Navigation, isGuestAccount: boolean) =>
  handleNavigationPress(navigation, {
    analyticsEvent: "menu_my_appointments",
    targetScreen: "HomeMyBooking",
    isGuestAccount,
  });

export const resultsPress = (navigation: Navigation, isGuestAccount: boolean) =>
  handleNavigationPress(navigation, { analyticsEvent: "menu_results", targetScreen: "TestResults", isGuestAccount });

export const prescriptionsPress = (navigation: Navigation, isGuestAccount: boolean, userLevel?: Level) =>
  handleNavigationPress(navigation, {
    analyticsEvent: "menu_prescriptions",
    targetScreen: "Prescription",
    isGuestAccount,
    userLevel,
  });

export const referralsPress = (navigation: Navigation, isGuestAccount: boolean, userLevel?: Level) =>
  handleNavigationPress(navigation, {
    analyticsEvent: "menu_referrals",
    targetScreen: "Referrals",
    isGuestAccount,
    userLevel,
  });

export const myDataPress = (navigation: Navigation, isGuestAccount: boolean, account: UserRecord | null) =>
  handleNavigationPress(navigation, {
    analyticsEvent: "menu_my_data",
    targetScreen: "UserData",
    params: { account },
    isGuestAccount,
  });

export const accountSettingsPress = (navigation: Navigation, isGuestAccount: boolean) =>
  handleNavigationPress(navigation, {
    analyticsEvent: "menu_account_settings",
    targetScreen: "SettingsHome",
    isGuestAccount,
  });
