import { trackEvent } from "app/core/analytics";
import { HOME_DEFAULT_PATH, IS_DEV_APP } from "app/core/constants";
import type { UserRecord } from "app/core/entities/account";
import { DeclarationStartingRoute } from "app/core/enums";
import { Icons } from "app/core/icons/Icons";
import {
  accountSettingsPress,
  findGate,
  handleNavigationPress,
  myBookingPress,
  myDataPress,
  type Navigation,
  prescriptionsPress,
  referralsPress,
  resultsPress,
} from "app/core/navigation/navigationGate";
import type { InsideParams, RouteName } from "app/core/navigation/RouteParams";
import type { TxKey } from "app/core/translate";
import { isWeb } from "app/platform/flags";

export type MenuEntry = {
  tx: TxKey;
  icon: Icons;
  /** The screen that the entry opens first, by which the entry of the shown screen is found. */
  routePath: RouteName;
  onPress: () => void;
};

type MenuContext = {
  navigation: Navigation;
  isGuestAccount: boolean;
  user: UserRecord | null;
  isSideColumn: boolean;
  setDeclarationStartingRoute: (route: DeclarationStartingRoute) => void;
};

const hasBenefits = ({ mindMedicalAssistance, fitRytmMedicalAssistance }: UserRecord) =>
  Boolean(mindMedicalAssistance || fitRytmMedicalAssistance);

/** The entries of the menu for whoever uses the app now: the features, the account, and help. */
export const getMenuSections = (context: MenuContext) => [
  getFeatures(context),
  getAccountEntries(context),
  getHelpEntries(context),
];

const getFeatures = ({ navigation, isGuestAccount, user, isSideColumn, setDeclarationStartingRoute }: MenuContext) => {
  /** Sends guests and basic accounts to the explanation, and logs only who gets in. */
  const openForFull = (screen: keyof InsideParams, open: () => void) => () => {
    const gate = findGate(screen, isGuestAccount, user?.level);
    if (gate) navigation.navigate("IncompleteAccountMenuInfo", gate);
    else open();
  };

  const openDeclaration = openForFull("DeclarationNavigator", () => {
    navigation.navigate("DeclarationNavigator");
    setDeclarationStartingRoute(DeclarationStartingRoute.MENU);
  });

  const entries: (MenuEntry & { isHidden?: boolean })[] = [
    {
      tx: "menu.home",
      icon: Icons.HOME,
      routePath: "Home",
      onPress: () => navigation.navigate(HOME_DEFAULT_PATH),
      isHidden: !isSideColumn,
    },
    {
      tx: "menu.bookingsHistory",
      icon: Icons.HISTORY,
      routePath: "HomeMyBooking",
      onPress: () => myBookingPress(navigation, isGuestAccount),
    },
    {
      tx: "menu.results",
      icon: Icons.RESULTS,
      routePath: "TestResults",
      onPress: () => resultsPress(navigation, isGuestAccount),
    },
    {
      tx: "menu.referrals",
      icon: Icons.REFERRALS,
      routePath: "Referrals",
      onPress: () => referralsPress(navigation, isGuestAccount, user?.level),
    },
    {
      tx: "menu.prescriptions",
      icon: Icons.PRESCRIPTION_TAB,
      routePath: "Prescription",
      onPress: () => prescriptionsPress(navigation, isGuestAccount, user?.level),
    },
    {
      tx: "menu.myDoctors",
      icon: Icons.STETHOSCOPE_TAB,
      routePath: "MyDoctors",
      onPress: openForFull("MyDoctors", () =>
        handleNavigationPress(navigation, { analyticsEvent: "menu_doctors", targetScreen: "MyDoctors" }),
      ),
    },
    {
      tx: "menu.declarationNationalHealthFund",
      icon: Icons.MEDICAL_CROSS,
      routePath: "Management",
      onPress: () => {
        openDeclaration();
        trackEvent("menu_declaration_national_health_fund");
      },
    },
    {
      tx: "menu.myDocuments",
      icon: Icons.MEDICAL_CHART,
      routePath: "MyDocuments",
      onPress: openForFull("MyDocumentsNavigator", () =>
        handleNavigationPress(navigation, {
          analyticsEvent: "menu_my_documents",
          targetScreen: "MyDocumentsNavigator",
        }),
      ),
    },
    {
      tx: "menu.occupationalMedicine",
      icon: Icons.OCCUPATIONAL_MEDICINE,
      routePath: "OccupationalReferralList",
      onPress: openForFull("OccupationalMedicineNavigator", () =>
        handleNavigationPress(navigation, {
          analyticsEvent: "menu_occupational_medicine",
          targetScreen: "OccupationalMedicineNavigator",
        }),
      ),
    },
    {
      tx: "menu.myBenefits",
      icon: Icons.BENEFITS,
      routePath: "MyBenefits",
      onPress: () =>
        handleNavigationPress(navigation, {
          analyticsEvent: "menu_my_benefits",
          targetScreen: "MyBenefitsNavigator",
        }),
      isHidden: !user || ![user, ...(user.linkedAccounts ?? [])].some(hasBenefits),
    },
    {
      tx: "menu.myPackage",
      icon: Icons.MY_PACKAGE,
      routePath: "MyPackage",
      onPress: () =>
        handleNavigationPress(navigation, { analyticsEvent: "menu_my_package", targetScreen: "MyPackageNavigator" }),
    },
    {
      tx: "menu.appRating",
      icon: Icons.APP_RATING,
      routePath: "AppRatingNavigator",
      onPress: () => navigation.navigate("AppRatingNavigator"),
      isHidden: !IS_DEV_APP || isWeb,
    },
  ];
  return entries.filter(({ isHidden }) => !isHidden);
};

const getAccountEntries = ({ navigation, isGuestAccount, user }: MenuContext): MenuEntry[] => [
  {
    tx: "menu.myData",
    icon: Icons.MEDICAL_CASE,
    routePath: "UserData",
    onPress: () => myDataPress(navigation, isGuestAccount, user),
  },
  {
    tx: "menu.accountSettings",
    icon: Icons.SETTINGS,
    routePath: "SettingsHome",
    onPress: () => accountSettingsPress(navigation, isGuestAccount),
  },
];

const getHelpEntries = ({ navigation }: MenuContext): MenuEntry[] => [
  {
    tx: "menu.contact",
    icon: Icons.FACILITY,
    routePath: "FacilitiesAndContact",
    onPress: () =>
      handleNavigationPress(navigation, { analyticsEvent: "menu_contact", targetScreen: "FacilitiesAndContact" }),
  },
  {
    tx: "menu.support",
    icon: Icons.HELP,
    routePath: "FaqMenu",
    onPress: () => handleNavigationPress(navigation, { analyticsEvent: "menu_support", targetScreen: "FaqMenu" }),
  },
];
