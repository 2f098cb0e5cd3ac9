import { trackEvent } from "app/core/analytics";
import { CreateAccountByGuestPath } from "app/core/enums";
import { navigate } from "app/core/navigation/navigationService";
import type { InsideParams, Target } from "app/core/navigation/RouteParams";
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

/** Whoever isn't named gets in. */
type Gate = {
  guest?: IncompleteAccountMenuInfoParams;
  /** For patients who haven't proved who they are. */
  incomplete?: IncompleteAccountMenuInfoParams;
};

const OPEN_TO_ALL: Gate = {};

const prescriptionSwitch = {
  leftSwitchButtonTx: "prescription.myPrescriptions",
  rightSwitchButtonTx: "prescription.orderedPrescriptions",
} as const;

const referralSwitch = {
  leftSwitchButtonTx: "referrals.referralTitle",
  rightSwitchButtonTx: "referrals.eReferralTitle",
} as const;

/**
 * What stands in for a feature, by the screen that it begins with. Whatever the menu and the tab bar open is named here,
 * so that nothing opens to guests by oversight.
 */
const gates = {
  BottomTabs: OPEN_TO_ALL,
  Home: OPEN_TO_ALL,
  FiltersSearch: OPEN_TO_ALL,
  MyBenefitsNavigator: OPEN_TO_ALL,
  MyPackageNavigator: OPEN_TO_ALL,
  AppRatingNavigator: OPEN_TO_ALL,
  FacilitiesAndContact: OPEN_TO_ALL,
  FaqMenu: OPEN_TO_ALL,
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
} satisfies { [Name in keyof InsideParams]?: Gate };

export type Visitor = { isGuestAccount: boolean; isFull: (untilKnown: boolean) => boolean };

const gateOf = new Map<string, Gate>(Object.entries(gates));

/** What whoever uses the app now is told in place of the screen, if it is closed to them. */
export const findGate = (screen: string, { isGuestAccount, isFull }: Visitor) => {
  const gate = gateOf.get(screen);
  if (isGuestAccount) return gate?.guest;
  // Not known yet is no reason to send anybody away.
  return isFull(true) ? undefined : gate?.incomplete;
};

/** What a press on the menu or the tab bar opens. */
export type Entry = Target<"targetScreen", keyof typeof gates> & {
  analyticsEvent?: string;
  /** Who is told why the feature is closed isn't counted. */
  isCountedOnlyInside?: boolean;
};

/** Those that the tab bar and home have, too. */
export const entries = {
  bookVisit: {
    analyticsEvent: "dashboard_book_appointment",
    targetScreen: "FiltersSearch",
    params: { accountId: undefined },
  },
  myBookings: { analyticsEvent: "menu_my_appointments", targetScreen: "HomeMyBooking" },
  results: { analyticsEvent: "menu_results", targetScreen: "TestResults" },
  prescriptions: {
    analyticsEvent: "menu_prescriptions",
    targetScreen: "Prescription",
    params: { accountId: undefined },
  },
  referrals: { analyticsEvent: "menu_referrals", targetScreen: "Referrals" },
} satisfies Record<string, Entry>;

/** The one way from a tab or a menu entry to its feature. Tells whether it is open. */
export const handleNavigationPress = (entry: Entry, visitor: Visitor) => {
  const { analyticsEvent, targetScreen, params, isCountedOnlyInside } = entry;
  const gate = findGate(targetScreen, visitor);
  if (gate) navigate("IncompleteAccountMenuInfo", gate);
  else navigate(targetScreen, params);
  if (analyticsEvent && !(gate && isCountedOnlyInside)) trackEvent(analyticsEvent);
  return !gate;
};
