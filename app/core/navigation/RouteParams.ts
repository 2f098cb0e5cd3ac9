import type { NavigationState, NavigatorScreenParams, PartialState } from "@react-navigation/native";
import type { AuthorizedPerson, SubAccountDraft, UserRecord } from "app/core/entities/account";
import type { BookedService, Booking } from "app/core/entities/booking";
import type { FaqEntry } from "app/core/entities/content";
import type { DeclarationSigningSession } from "app/core/entities/declaration";
import type { DocumentFile, MyDocumentRecord, SaveFileType } from "app/core/entities/document";
import type { NewDrugOrder, PrescriptionRecord } from "app/core/entities/prescription";
import type { Contract, Facility, Personnel, ScheduleSlot, Service } from "app/core/entities/search";
import type { PaymentStatus } from "app/core/enums";
import type { IncompleteAccountMenuInfoParams } from "app/core/navigation/navigationGate";
import type { PickedAsset } from "app/platform/pickedMedia";

/** The value of the marker that links into the app carry. */
type LinkMarker = { utm_source?: string | number | boolean };

type ServicePickerParams = LinkMarker & {
  name?: string;
  serviceType?: string;
  serviceMethods?: string;
  serviceGroups?: string;
  /** A first id of 0 stands for every service. */
  triageApprovedServiceIds?: number[];
};

/** For whom it is opened. `undefined` stands for nobody in particular: whoever is chosen at home and in the lists. */
export type ForWhom = { accountId: number | undefined };

type AddressCompletionParams = {
  /** Whose address is missing, with what has been typed of it. */
  person: UserRecord;
  /** For whose visit it is needed. Otherwise it is for the person's own declaration. */
  patientId?: number;
};

/** Whose account it is about. Without a child, the patient's own. */
export type OwnOrChild = { childId?: number } | undefined;

/** Come with the link to a new password. */
type MailedKeys = { resetToken?: string; verifyToken?: string } | undefined;

/**
 * What each screen is opened with, stack by stack. A screen that can also be opened with nothing has `undefined` among
 * its types. The features' tables of screens are checked against it.
 */
export type InsideParams = {
  BottomTabs: undefined;
  /** Stands in the place of `BottomTabs` on the web. */
  Home: undefined;

  HomeMessage: undefined;
  HomeNews: undefined;
  HomeSuggestions: undefined;
  HomeTasks: undefined;
  HomeBookingFuture: { item: Booking; changePhoneVisibility?: boolean };
  HomeBookingSurvey: ForWhom & { source: string };
  /** The tab that is shown first: 0 the history, 1 the visits to come. */
  HomeMyBooking: { archivalTypeKey?: number } | undefined;
  HomeBookingArchival: { bookingId: number };
  HomeMenu: undefined;
  IncompleteAccountMenuInfo: IncompleteAccountMenuInfoParams;

  FiltersSearch: ForWhom &
    ServicePickerParams & {
      /** Only accounts of the coordinated-care programme may be chosen. */
      checkCoordinatedCareEligibility?: boolean;
      /** The way back leads to the cart. */
      fromAddService?: boolean;
      /** Opens the service picker above the search, with the other parameters. */
      toFiltersSearchServices?: boolean;
      serviceId?: number;
      /** None leaves it to the service. */
      payerId?: number | null;
      facilityId?: number;
      personnelId?: number;
      /** What orders the service for the account. */
      referralId?: number;
      /** The service is one that the payer's contract covers. */
      isFromContractServices?: boolean;
    };
  FiltersSearchServices: ServicePickerParams | undefined;
  FiltersSearchLocation: undefined;
  FiltersSearchFacilities: undefined;
  FiltersSearchPersonnel: undefined;
  /** `fromScheduleScreen` is set by the popup of the slot list. */
  FiltersSearchMap: { fromScheduleScreen?: boolean } | undefined;
  FiltersServiceTriage: { serviceId: number; serviceName: string };
  FiltersSchedule:
    | {
        /** The visit that gets another date. Otherwise it is a new one. */
        booking?: Booking;
        occupationalReferralMode?: boolean;
        occupationalStep?: "consultation" | "laboratory" | null;
      }
    | undefined;
  PersonnelDetails: ForWhom & { personnelId: number };
  /** The past visits at a doctor. */
  PersonnelBookings: ForWhom & { personnel: Personnel };
  ContractServicesScreen: { contractId: number };

  ScheduleConfirmation: ForWhom & {
    slot: ScheduleSlot;
    service: Service | BookedService;
    /** Who can pay for it. */
    payers?: Contract[];
    /** The visit that moves to the slot. Otherwise it is a new one. */
    booking?: Booking;
  };
  ScheduleResult: ForWhom & {
    isChangeBooking?: boolean;
    onlinePayStatus?: PaymentStatus;
    servicePrice?: number;
    /** Whether the visit takes place only if it is paid for in time, where that has been looked up. */
    isToPay?: boolean;
    /** The visit, where that couldn't be found out. */
    unclearId?: number;
    payOnline?: boolean;
    payOnPlace?: boolean;
  };
  /** For whom one more visit can be added at once. */
  ScheduleCart: ForWhom;
  PayU: undefined;

  TestResults: undefined;
  /** Out of the list of the same account. */
  TestResultsDetails: ForWhom & { testResultId: number };
  CheckTestResults: undefined;
  /** Whether an order is started at once. */
  Prescription: ForWhom & { autoInitializeOrder?: boolean };
  PrescriptionOrder: ForWhom;
  PrescriptionConfirmation: { order: NewDrugOrder };
  PrescriptionReorder: { prescription: PrescriptionRecord };
  Referrals: undefined;
  PdfView: { fileType: SaveFileType; file: DocumentFile };
  MyDocumentsNavigator: NavigatorScreenParams<MyDocumentsParams> | undefined;

  Video: { booking: Booking };

  UserData: OwnOrChild;
  UpdateEmail: undefined;
  UpdatePhoneNumber: undefined;
  /** The section that opens above the settings. */
  SettingsHome: (LinkMarker & { section?: "authorizedPersons" | "consent" }) | undefined;
  SettingsLinkedAccounts: undefined;
  SettingsLinkedAccountsChildAccount: { subaccountId: number };
  SettingsSetPin: undefined;
  SettingsChangePassword: undefined;
  SettingsTerms: undefined;
  SettingsAuth: undefined;
  SettingsAccountValidation: OwnOrChild;
  SettingsAuthorizedPersons: undefined;
  /** Without a person one is added. */
  SettingsAuthorizedPersonEdit: { authorizedPerson?: AuthorizedPerson } | undefined;
  CompleteUserDataAddress: AddressCompletionParams;
  CompleteUserDataConfirmation: AddressCompletionParams;
  AddChildAccount: undefined;
  AddChildAccountAddress: { child: Omit<SubAccountDraft, "territory"> };
  AddChildAccountTerms: { child: SubAccountDraft };
  MyDoctors: undefined;
  AppRatingNavigator: NavigatorScreenParams<AppRatingParams> | undefined;

  FacilitiesAndContact: undefined;
  /** The facility that is shown first. */
  FacilitiesAndContactMap: { facility?: Facility } | undefined;
  FaqMenu: undefined;
  FaqSubmenu: { item: FaqEntry };
  /** The answer in Markdown, under the title of its question. */
  FaqDetails: { title: string; question: string };
  HealthProgram: undefined;
  MyBenefitsNavigator: NavigatorScreenParams<MyBenefitsParams> | undefined;
  MyPackageNavigator: NavigatorScreenParams<MyPackageParams> | undefined;
  KelVoroNavigator: NavigatorScreenParams<KelVoroParams> | undefined;

  DeclarationNavigator: ForWhom & NavigatorScreenParams<DeclarationParams>;
  OccupationalMedicineNavigator: NavigatorScreenParams<OccupationalMedicineParams> | undefined;

  OnboardingNavigator: NavigatorScreenParams<OnboardingParams> | undefined;
  ResetPassword: MailedKeys;
  WebviewWkScreen: OwnOrChild;
  WkVerificationScreen: OwnOrChild;
};

export type BottomTabParams = {
  MockHome: undefined;
  MockHistory: undefined;
  MockResults: undefined;
  MockBook: undefined;
  MockReferrals: undefined;
  MockPrescriptions: undefined;
};

export type AppRatingParams = { AppRating: undefined; HappyFeedback: undefined; ImprovementFeedback: undefined };

export type DeclarationParams = {
  Management: { autoSelectAccountForDeclaration?: boolean } | undefined;
  SelectPersonnel: undefined;
  PatientForm: undefined;
  DoctorProvider: undefined;
  DoctorPersonnel: undefined;
  NurseProvider: undefined;
  NursePersonnel: undefined;
  MidwifeProvider: undefined;
  MidwifePersonnel: undefined;
  Submit: undefined;
  ConfirmIdentity: undefined;
  SigningDocumentsWK: DeclarationSigningSession;
  /** Opened by its address on the web, which brings nothing along. */
  VerifyWKDocumentSignature: DeclarationSigningSession | undefined;
};

export type MyDocumentsParams = {
  /** The segment that is shown first: 0 medical, 1 the patient's own, 2 billing. */
  MyDocuments: (Partial<ForWhom> & { documentTypeKey?: number }) | undefined;
  MyDocumentDetails: { document: MyDocumentRecord };
  /** At first; there can be more. */
  MyDocumentUpload: ForWhom & { files: PickedAsset[] };
};

export type MyBenefitsParams = { MyBenefits: undefined; Mindoria: undefined; FitRytm: undefined };

export type MyPackageParams = {
  MyPackage: undefined;
  Teleassistance: undefined;
  NightMedicalAssistance: undefined;
  NightTwMedicalAssistance: undefined;
  OrthopedicMedicalAssistance: undefined;
};

export type KelVoroParams = {
  Instructions: undefined;
  /** The photo, as base64 text or a data address. */
  Confirmation: { uri: string; filename: string };
};

export type OccupationalMedicineParams = {
  /** After a new referral, which is scheduled at once. */
  OccupationalReferralList: { redirectToFiltersSchedule?: boolean } | undefined;
  ReferralDetails: undefined;
  ReferralEmployerDetails: undefined;
  /** Whether two questions more came before. */
  ReferralHazards: { hasSanitaryReferral: boolean } | undefined;
  ReferralSummary: undefined;
};

export type OnboardingParams = {
  OnboardingWelcome: undefined;
  OnboardingWelcomePin: undefined;
  OnboardingRegisterPin: undefined;
  OnboardingWelcomeBiometric: undefined;
  OnboardingTermsReconfirmation: undefined;
};

/** The stacks of the sign-in hold each other, which the library's own type can't express. */
type SignInStackParams<Params> =
  | { [Name in keyof Params]: { screen: Name; params?: Params[Name] } }[keyof Params]
  | { state: PartialState<NavigationState> }
  | undefined;

export type FirstLoginParams = {
  FirstLoginWhyZel: undefined;
  FirstLoginCheck: undefined;
  RegisterNavigator: SignInStackParams<RegisterParams>;
  LoginNavigator: SignInStackParams<LoginParams>;
};

/** Comes from the national login node, by way of its address on the web. */
type NodeRequest = { samlRequestId?: string } | undefined;

export type LoginParams = {
  Login: undefined;
  QuickLogin: undefined;
  BiometricLogin: undefined;
  EnterEmail: undefined;
  ForgotPassword: undefined;
  ResetPassword: MailedKeys;
  CheckTestResults: undefined;
  WebviewLoginWk: undefined;
  WkLoginVerificationScreen: NodeRequest;
  RegisterNavigator: SignInStackParams<RegisterParams>;
};

export type RegisterParams = {
  RegisterName: undefined;
  RegisterEnterEmail: undefined;
  RegisterSetPassword: undefined;
  RegisterTerms: undefined;
  RegisterVerifyEmail: undefined;
  RegisterWKLogin: undefined;
  VerifyWKAccountCreation: NodeRequest;
  LoginNavigator: SignInStackParams<LoginParams>;
};

export type RouteParams = InsideParams &
  BottomTabParams &
  AppRatingParams &
  DeclarationParams &
  MyDocumentsParams &
  MyBenefitsParams &
  MyPackageParams &
  KelVoroParams &
  OccupationalMedicineParams &
  OnboardingParams &
  FirstLoginParams &
  LoginParams &
  RegisterParams;

export type RouteName = keyof RouteParams;

type Params<Name extends RouteName> = undefined extends RouteParams[Name]
  ? { params?: RouteParams[Name] }
  : { params: RouteParams[Name] };

/** A route together with what it is opened with; `Key` names the member that holds its name. */
export type Target<Key extends string = "name", Names extends RouteName = RouteName> = {
  [Name in Names]: { [Member in Key]: Name } & Params<Name>;
}[Names];

/** A route that the backend names. */
export type ToldRoute = { screen: string; params?: object };

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RouteParams {}
  }
}
