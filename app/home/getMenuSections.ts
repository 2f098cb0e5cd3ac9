import { HOME_DEFAULT_PATH, IS_DEV_APP } from "app/core/constants";
import type { Rights } from "app/core/entities/account";
import { DeclarationStartingRoute } from "app/core/enums";
import { Icons } from "app/core/icons/Icons";
import { type Entry, entries, handleNavigationPress, type Visitor } from "app/core/navigation/navigationGate";
import type { RouteName } from "app/core/navigation/RouteParams";
import type { TxKey } from "app/core/translate";
import { isWeb } from "app/platform/flags";

type MenuLabel = {
  tx: TxKey;
  icon: Icons;
  /** The screen that the entry opens first, by which the entry of the shown screen is found. */
  routePath: RouteName;
};

export type MenuEntry = MenuLabel & { onPress: () => void };

type MenuRow = MenuLabel & { opens: Entry; isHidden?: boolean; onOpened?: () => void };

type MenuContext = Visitor & {
  /** Those of the whole family. */
  rights: Rights[];
  isSideColumn: boolean;
  setDeclarationStartingRoute: (route: DeclarationStartingRoute) => void;
};

const hasBenefits = ({ mindMedicalAssistance, fitRytmMedicalAssistance }: Rights) =>
  Boolean(mindMedicalAssistance || fitRytmMedicalAssistance);

/** The entries of the menu for whoever uses the app now: the features, the account, and help. */
export const getMenuSections = (context: MenuContext) => {
  const toEntry = ({ opens, onOpened, isHidden: _, ...label }: MenuRow): MenuEntry => ({
    ...label,
    onPress: () => {
      if (handleNavigationPress(opens, context)) onOpened?.();
    },
  });
  const sections = [getFeatures(context), accountRows, helpRows];
  return sections.map((rows) => rows.filter(({ isHidden }) => !isHidden).map(toEntry));
};

const getFeatures = ({ rights, isSideColumn, setDeclarationStartingRoute }: MenuContext): MenuRow[] => [
  {
    tx: "menu.home",
    icon: Icons.HOME,
    routePath: "Home",
    opens: { targetScreen: HOME_DEFAULT_PATH },
    isHidden: !isSideColumn,
  },
  { tx: "menu.bookingsHistory", icon: Icons.HISTORY, routePath: "HomeMyBooking", opens: entries.myBookings },
  { tx: "menu.results", icon: Icons.RESULTS, routePath: "TestResults", opens: entries.results },
  { tx: "menu.referrals", icon: Icons.REFERRALS, routePath: "Referrals", opens: entries.referrals },
  { tx: "menu.prescriptions", icon: Icons.PRESCRIPTION_TAB, routePath: "Prescription", opens: entries.prescriptions },
  {
    tx: "menu.myDoctors",
    icon: Icons.STETHOSCOPE_TAB,
    routePath: "MyDoctors",
    opens: { targetScreen: "MyDoctors", analyticsEvent: "menu_doctors", isCountedOnlyInside: true },
  },
  {
    tx: "menu.declarationNationalHealthFund",
    icon: Icons.MEDICAL_CROSS,
    routePath: "Management",
    opens: {
      targetScreen: "DeclarationNavigator",
      params: { screen: "Management", accountId: undefined },
      analyticsEvent: "menu_declaration_national_health_fund",
    },
    onOpened: () => setDeclarationStartingRoute(DeclarationStartingRoute.MENU),
  },
  {
    tx: "menu.myDocuments",
    icon: Icons.MEDICAL_CHART,
    routePath: "MyDocuments",
    opens: {
      targetScreen: "MyDocumentsNavigator",
      params: { screen: "MyDocuments" },
      analyticsEvent: "menu_my_documents",
      isCountedOnlyInside: true,
    },
  },
  {
    tx: "menu.occupationalMedicine",
    icon: Icons.OCCUPATIONAL_MEDICINE,
    routePath: "OccupationalReferralList",
    opens: {
      targetScreen: "OccupationalMedicineNavigator",
      analyticsEvent: "menu_occupational_medicine",
      isCountedOnlyInside: true,
    },
  },
  {
    tx: "menu.myBenefits",
    icon: Icons.BENEFITS,
    routePath: "MyBenefits",
    opens: { targetScreen: "MyBenefitsNavigator", analyticsEvent: "menu_my_benefits" },
    isHidden: !rights.some(hasBenefits),
  },
  {
    tx: "menu.myPackage",
    icon: Icons.MY_PACKAGE,
    routePath: "MyPackage",
    opens: { targetScreen: "MyPackageNavigator", analyticsEvent: "menu_my_package" },
  },
  {
    tx: "menu.appRating",
    icon: Icons.APP_RATING,
    routePath: "AppRatingNavigator",
    opens: { targetScreen: "AppRatingNavigator" },
    isHidden: !IS_DEV_APP || isWeb,
  },
];

const accountRows: MenuRow[] = [
  {
    tx: "menu.myData",
    icon: Icons.MEDICAL_CASE,
    routePath: "UserData",
    opens: { targetScreen: "UserData", analyticsEvent: "menu_my_data" },
  },
  {
    tx: "menu.accountSettings",
    icon: Icons.SETTINGS,
    routePath: "SettingsHome",
    opens: { targetScreen: "SettingsHome", analyticsEvent: "menu_account_settings" },
  },
];

const helpRows: MenuRow[] = [
  {
    tx: "menu.contact",
    icon: Icons.FACILITY,
    routePath: "FacilitiesAndContact",
    opens: { targetScreen: "FacilitiesAndContact", analyticsEvent: "menu_contact" },
  },
  {
    tx: "menu.support",
    icon: Icons.HELP,
    routePath: "FaqMenu",
    opens: { targetScreen: "FaqMenu", analyticsEvent: "menu_support" },
  },
];
