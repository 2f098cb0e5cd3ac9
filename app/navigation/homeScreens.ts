import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import type { ComponentType } from "react";
import { lazyScreen } from "app/components/screen/lazyScreen";
import { plainScreen } from "app/components/screen/plainScreen";

// biome-ignore lint/suspicious/noExplicitAny: each screen has parameters of its own
export type AnyScreen = ComponentType<any>;

const home = {
  HomeMessage: plainScreen("dashboard.importantMessage"),
  HomeNews: plainScreen("dashboard.whatsNew"),
  HomeSuggestions: plainScreen("dashboard.suggestedForYou"),
  HomeTasks: plainScreen("dashboard.tasks"),
  HomeBookingFuture: plainScreen("bookings.oneUpcomingVisitTitleCase"),
  HomeBookingSurvey: plainScreen("bookings.rateYourVisit"),
  HomeMyBooking: plainScreen("menu.myBookings"),
  HomeBookingArchival: plainScreen("bookings.archivalVisitRealized"),
  HomeMenu: lazyScreen(() => import("app/home/HomeMenu").then((file) => file.HomeMenu)),
  IncompleteAccountMenuInfo: lazyScreen(() =>
    import("app/home/IncompleteAccountMenuInfoScreen").then((file) => file.IncompleteAccountMenuInfoScreen),
  ),
};

const search = {
  FiltersSearch: plainScreen("search.searchAppointment"),
  FiltersSearchServices: plainScreen("search.searchServices"),
  FiltersSearchLocation: plainScreen("search.searchLocation"),
  FiltersSearchFacilities: plainScreen("search.searchFacilities"),
  FiltersSearchPersonnel: plainScreen("search.searchDoctor"),
  FiltersSearchMap: plainScreen("search.searchFacilities"),
  FiltersServiceTriage: plainScreen("search.service"),
  PersonnelDetails: plainScreen("search.personnelDetails"),
  PersonnelBookings: plainScreen("menu.bookingsHistory"),
  ContractServicesScreen: plainScreen("contractServices.title"),
  FiltersSchedule: plainScreen("search.availableAppointments"),
};

const booking = {
  ScheduleConfirmation: plainScreen("schedule.bookRegistration"),
  ScheduleResult: plainScreen("schedule.confirmationMessage"),
  ScheduleCart: plainScreen("schedule.payForVisit"),
  PayU: plainScreen("schedule.payOnline"),
};

const records = {
  TestResults: plainScreen("menu.results"),
  TestResultsDetails: plainScreen("menu.results"),
  CheckTestResults: plainScreen("testResultsDownload.title"),
  Prescription: plainScreen("menu.prescriptions"),
  PrescriptionOrder: plainScreen("prescription.orderPrescription"),
  PrescriptionConfirmation: plainScreen("prescription.orderPrescription"),
  PrescriptionReorder: plainScreen("prescription.reorder"),
  Referrals: plainScreen("menu.referrals"),
  PdfView: plainScreen("myDocuments.document"),
};

const account = {
  UserData: plainScreen("menu.myData"),
  UpdateEmail: plainScreen("settings.enterEmail"),
  UpdatePhoneNumber: plainScreen("settings.enterPhoneNumber"),
  SettingsHome: plainScreen("menu.accountSettings"),
  SettingsLinkedAccounts: plainScreen("settings.linkedAccounts"),
  SettingsLinkedAccountsChildAccount: plainScreen("settings.manageSubaccount"),
  SettingsSetPin: plainScreen("settings.setPin"),
  SettingsChangePassword: plainScreen("settings.changePassword"),
  SettingsTerms: plainScreen("settings.terms"),
  SettingsAuth: plainScreen("settings.login"),
  SettingsAccountValidation: plainScreen("settings.validateAccount"),
  SettingsAuthorizedPersons: plainScreen("settings.authorizedPersonsTitle"),
  SettingsAuthorizedPersonEdit: plainScreen("settings.settingsAuthorizedPersonEdit.editAuthorizedPerson"),
  CompleteUserDataAddress: plainScreen("schedule.completeUserData"),
  CompleteUserDataConfirmation: plainScreen("editUserData.confirmYourData"),
  AddChildAccount: plainScreen("settings.addChildAccount"),
  AddChildAccountAddress: plainScreen("settings.addChildAccount"),
  AddChildAccountTerms: plainScreen("settings.addChildAccount"),
  MyDoctors: plainScreen("menu.myDoctors"),
};

const information = {
  FacilitiesAndContact: plainScreen("menu.contact"),
  FacilitiesAndContactMap: plainScreen("contact.facilities"),
  FaqMenu: plainScreen("menu.support"),
  FaqSubmenu: plainScreen("menu.support"),
  FaqDetails: plainScreen("menu.support"),
  HealthProgram: plainScreen("healthProgram.title"),
};

const nationalLogin = {
  WebviewWkScreen: lazyScreen(() =>
    import("app/session/nationalLogin/WebviewWkScreen").then((file) => file.WebviewWkScreen),
  ),
  WkVerificationScreen: lazyScreen(() =>
    import("app/session/nationalLogin/WkVerificationScreen").then((file) => file.WkVerificationScreen),
  ),
};

const navigators = {
  OnboardingNavigator: lazyScreen(() =>
    import("app/session/OnboardingNavigator").then((file) => file.OnboardingNavigator),
  ),
  DeclarationNavigator: lazyScreen(() =>
    import("app/navigation/DeclarationNavigator").then((file) => file.DeclarationNavigator),
  ),
  MyDocumentsNavigator: lazyScreen(() =>
    import("app/navigation/MyDocumentsNavigator").then((file) => file.MyDocumentsNavigator),
  ),
  MyBenefitsNavigator: lazyScreen(() =>
    import("app/navigation/MyBenefitsNavigator").then((file) => file.MyBenefitsNavigator),
  ),
  MyPackageNavigator: lazyScreen(() =>
    import("app/navigation/MyPackageNavigator").then((file) => file.MyPackageNavigator),
  ),
  KelVoroNavigator: lazyScreen(() => import("app/navigation/KelVoroNavigator").then((file) => file.KelVoroNavigator)),
  OccupationalMedicineNavigator: lazyScreen(() =>
    import("app/navigation/OccupationalMedicineNavigator").then((file) => file.OccupationalMedicineNavigator),
  ),
};

/** The routes that open above the home screen. A feature takes its place here, and loads on first use. */
export const homeScreens = {
  ...home,
  ...search,
  ...booking,
  ...records,
  Video: plainScreen("video.title"),
  ...account,
  ...information,
  ...nationalLogin,
  ...navigators,
} satisfies Record<string, AnyScreen>;

/** A store's page can only be opened from a phone. */
export const phoneScreens = {
  AppRatingNavigator: plainScreen("menu.appRating"),
} satisfies Record<string, AnyScreen>;

type RouteName = keyof typeof homeScreens | keyof typeof phoneScreens;

const withoutSwipeBack = { gestureEnabled: false };
const asModal = { presentation: "modal" } as const;
const fromTheRight = { animation: "slide_from_right" } as const;

export const screenOptions: { [Name in RouteName]?: NativeStackNavigationOptions } = {
  AppRatingNavigator: withoutSwipeBack,
  Video: withoutSwipeBack,
  HealthProgram: withoutSwipeBack,
  ScheduleResult: withoutSwipeBack,
  FiltersSearchMap: asModal,
  FacilitiesAndContactMap: asModal,
  FiltersServiceTriage: fromTheRight,
  HomeMenu: fromTheRight,
};
