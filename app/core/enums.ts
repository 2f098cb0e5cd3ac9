/** The values are the backends' own spellings wherever one travels in a request or an answer. */
type ValueOf<T> = T[keyof T];

/** Numeric members that can also be looked up by their number. */
const numbered = <T extends Record<string, number>>(members: T) =>
  ({
    ...members,
    ...Object.fromEntries(Object.entries(members).map(([name, value]) => [value, name])),
  }) as Readonly<T> & Readonly<Record<number, keyof T>>;

// Accounts and users

export const Level = { FULL: "Full", INCOMPLETE: "Incomplete" } as const;
export type Level = ValueOf<typeof Level>;

export const Fund = {
  ABO: "Abo",
  NFZ: "Nfz",
  NONE: "None",
  OTHER: "Other",
  PRV: "Prv",
  PRVPER: "PrvPer",
} as const;
export type Fund = ValueOf<typeof Fund>;

export const AccountType = { ADULT: "adult", ALL: "all", CHILD: "child" } as const;
export type AccountType = ValueOf<typeof AccountType>;

export const AuthorizedPersonDocumentType = {
  IdCard: "idCard",
  Other: "other",
  Passport: "passport",
} as const;
export type AuthorizedPersonDocumentType = ValueOf<typeof AuthorizedPersonDocumentType>;

export const CreateAccountByGuestPath = {
  FILTERS_SCREEN: "filters_screen",
  HEADER_DASHBOARD: "header_dashboard",
  MENU_BOOKINGS: "menu_bookings",
  MENU_DECLARATION: "menu_declaration",
  MENU_DECLARATION_HEALTH_FUND: "menu_declaration_health_fund",
  MENU_HEALTH_BOOK: "menu_health_book",
  MENU_MY_DATA: "menu_my_data",
  MENU_MY_DOCTORS: "menu_my_doctors",
  MENU_MY_DOCUMENTS: "menu_my_documents",
  MENU_PRESCRIPTIONS: "menu_prescriptions",
  MENU_REFERRALS: "menu_referrals",
  MENU_SCREEN: "menu_screen",
  MENU_SETTINGS: "menu_settings",
  MENU_TEST_RESULTS: "menu_test_results",
  PAY_FOR_VISIT_SCREEN: "pay_for_visit_screen",
  SCHEDULE_CONFIRMATION_SCREEN: "schedule_confirmation_screen",
  TODO_LIST_ITEM: "todo_list_item",
} as const;
export type CreateAccountByGuestPath = ValueOf<typeof CreateAccountByGuestPath>;

// Bookings and payments

export const BookingStatus = { ARCHIVED: "Archived", CART: "Cart", PLANNED: "Planned" } as const;
export type BookingStatus = ValueOf<typeof BookingStatus>;

export const PaymentStatus = {
  INITIATED: "Initiated",
  NOT_INITIATED: "NotInitiated",
  PAID: "Paid",
  PENDING: "Pending",
  REJECTED: "Rejected",
  UNPAID: "Unpaid",
  VERIFICATION: "Verification",
} as const;
export type PaymentStatus = ValueOf<typeof PaymentStatus>;

export const BookingPaymentMethod = {
  FREE: "Free",
  ONLINE: "Online",
  ONLINE_OR_STATIONARY: "OnlineOrStationary",
  STATIONARY: "Stationary",
} as const;
export type BookingPaymentMethod = ValueOf<typeof BookingPaymentMethod>;

export const ChoosenPaymentMethod = {
  NONE: "None",
  ONLINE: "Online",
  STATIONARY: "Stationary",
} as const;
export type ChoosenPaymentMethod = ValueOf<typeof ChoosenPaymentMethod>;

export const ArchivalType = { NONE: "None", REALIZED: "Realized", UNREALIZED: "Unrealized" } as const;
export type ArchivalType = ValueOf<typeof ArchivalType>;

export const MyBookingsTypeLabel = {
  TreatmentHistory: "Historia Leczenia",
  UpcomingAppointments: "Nadchodzące",
} as const;

export const MyBookingsTypeValue = {
  TreatmentHistory: "Treatment History",
  UpcomingAppointments: "Upcoming Appointments",
} as const;

export const CancelBookingRoute = {
  DASHBOARD: "dashboard",
  DETAILS: "details",
  MY_BOOKINGS: "my_bookings",
} as const;
export type CancelBookingRoute = ValueOf<typeof CancelBookingRoute>;

// Visit search and services

export const Filters = {
  DATE: "date",
  FACILITIES: "facilities",
  LOCATION: "location",
  PAYERS: "payers",
  PERSONNEL: "personnel",
  SERVICES: "services",
  TIME: "time",
} as const;
export type Filters = ValueOf<typeof Filters>;

export const Day = {
  MONDAY: "monday",
  TUESDAY: "tuesday",
  WEDNESDAY: "wednesday",
  THURSDAY: "thursday",
  FRIDAY: "friday",
  SATURDAY: "saturday",
  SUNDAY: "sunday",
} as const;
export type Day = ValueOf<typeof Day>;

export const FilterSearchServices = {
  APPOINTMENTS_PATIENT_PORTAL: "appointmentsPatientPortal",
  FULL_OFFER: "fullOffer",
} as const;
export type FilterSearchServices = ValueOf<typeof FilterSearchServices>;

export const ServiceMethodsValue = {
  Consultations: "Consultations",
  Other: "Other",
  Procedures: "Procedures",
  Tests: "Tests",
} as const;
export type ServiceMethodsValue = ValueOf<typeof ServiceMethodsValue>;

export const ServiceMethodsLabel = {
  Consultations: "Konsultacje",
  Procedures: "Zabiegi",
  Tests: "Badania",
} as const;
export type ServiceMethodsLabel = ValueOf<typeof ServiceMethodsLabel>;

export const ConsultationGroupValue = {
  Call: "Call",
  Stationary: "Stationary",
  VideoCall: "VideoCall",
} as const;
export type ConsultationGroupValue = ValueOf<typeof ConsultationGroupValue>;

export const ConsultationGroupLabel = {
  Call: "Telekonsultacja",
  Stationary: "W placówce",
  VideoCall: "Wideokonsultacja",
} as const;
export type ConsultationGroupLabel = ValueOf<typeof ConsultationGroupLabel>;

export const TestGroupValue = { OtherTests: "OtherTests", Rtg: "Rtg", Usg: "Usg" } as const;
export type TestGroupValue = ValueOf<typeof TestGroupValue>;

export const TestGroupLabel = { OtherTests: "Pozostałe", Rtg: "RTG", Usg: "USG" } as const;
export type TestGroupLabel = ValueOf<typeof TestGroupLabel>;

export const ProcedureGroupValue = {
  Gynecology: "Gynecology",
  Ophthalmology: "Ophthalmology",
  OtherProcedures: "OtherProcedures",
} as const;
export type ProcedureGroupValue = ValueOf<typeof ProcedureGroupValue>;

export const ProcedureGroupLabel = {
  Gynecology: "Ginekologia",
  Ophthalmology: "Okulistyka",
  OtherProcedures: "Pozostałe",
} as const;
export type ProcedureGroupLabel = ValueOf<typeof ProcedureGroupLabel>;

/** Everything that `serviceGroup` of a service or a booking can hold. */
export type ServiceGroup = ConsultationGroupValue | TestGroupValue | ProcedureGroupValue | "Other";

/** The groups whose visits take place at a facility; the others are remote. */
export const STATIONARY_GROUPS_FOR_DISPLAY_ITEMS: readonly string[] = [
  ConsultationGroupValue.Stationary,
  TestGroupValue.OtherTests,
  TestGroupValue.Usg,
  TestGroupValue.Rtg,
  ProcedureGroupValue.Gynecology,
  ProcedureGroupValue.Ophthalmology,
  ProcedureGroupValue.OtherProcedures,
  ServiceMethodsValue.Other,
];

export const ScopePersonnel = { BASIC: "Basic", EXTENDED: "Extended", STANDARD: "Standard" } as const;
export type ScopePersonnel = ValueOf<typeof ScopePersonnel>;

export const ContractServiceValue = {
  Consultation: "137",
  Laboratory: "138",
  Diagnostics: "139",
  Dentistry: "140",
  HomeVisits: "141",
  Rehabilitation: "142",
  PregnancyCare: "143",
  Vaccinations: "144",
  Procedures: "145",
} as const;
export type ContractServiceValue = ValueOf<typeof ContractServiceValue>;

export const ContractServiceLabel = {
  Consultation: "Konsultacje",
  Laboratory: "Laboratorium",
  Diagnostics: "Diagnostyka",
  Dentistry: "Stomatologia",
  HomeVisits: "Wizyty domowe",
  Rehabilitation: "Rehabilitacja",
  PregnancyCare: "Opieka ciąży",
  Vaccinations: "Szczepienia",
  Procedures: "Zabiegi",
} as const;
export type ContractServiceLabel = ValueOf<typeof ContractServiceLabel>;

// Home board

export const DashboardItemSection = {
  ARTICLE: "article",
  SUGGESTION: "suggestion",
  TASK: "task",
} as const;
export type DashboardItemSection = ValueOf<typeof DashboardItemSection>;

export const DashboardItemType = {
  ARTICLE: "article",
  COORDINATED_CARE: "coordinatedCare",
  DECLARATION: "declaration",
  FOR_YOU: "forYou",
  RECOMMENDATION: "recommendation",
} as const;
export type DashboardItemType = ValueOf<typeof DashboardItemType>;

export const DashboardItemTaskType = {
  CUSTOM_LINK: "CustomLink",
  KELVORO: "Kelvoro",
  MY_DOCUMENTS: "MyDocuments",
  SURVEY: "Survey",
} as const;
export type DashboardItemTaskType = ValueOf<typeof DashboardItemTaskType>;

// Declarations

export const PersonnelType = { DOCTOR: "Doctor", MIDWIFE: "Midwife", NURSE: "Nurse" } as const;
export type PersonnelType = ValueOf<typeof PersonnelType>;

export const DeclarationStatusApi = { ACTIVE: "Active", IN_ACTIVE: "InActive" } as const;
export type DeclarationStatusApi = ValueOf<typeof DeclarationStatusApi>;

export const DeclarationStatus = {
  ACTIVE: "active",
  IN_ACTIVE: "inActive",
  NONE: "none",
  SENT_UNSIGNED: "sentUnsigned",
} as const;
export type DeclarationStatus = ValueOf<typeof DeclarationStatus>;

export const ChoiceFormType = { PERSONNEL: "personnel", PROVIDER: "provider" } as const;
export type ChoiceFormType = ValueOf<typeof ChoiceFormType>;

export const DeclarationHeaderStatus = {
  DOCTOR_LEVEL: "doctorLevel",
  MIDWIFE_LEVEL: "midwifeLevel",
  NURSE_LEVEL: "nurseLevel",
  PATIENT_LEVEL: "patientLevel",
} as const;
export type DeclarationHeaderStatus = ValueOf<typeof DeclarationHeaderStatus>;

export const DeclarationStartingRoute = { FILTERS: "filters", MENU: "menu" } as const;
export type DeclarationStartingRoute = ValueOf<typeof DeclarationStartingRoute>;

/** The law counts the first two changes of a year alike, so there is no 2. */
export const WhichChangeType = numbered({ FIRST_OR_SECOND: 1, THIRD_OR_MORE: 3 } as const);
export type WhichChangeType = Extract<ValueOf<typeof WhichChangeType>, number>;

export const CauseOfChangeType = numbered({ FIRST: 1, SECOND: 2 } as const);
export type CauseOfChangeType = Extract<ValueOf<typeof CauseOfChangeType>, number>;

export const ReasonForChangeType = numbered({
  ADDRESS_CHANGED: 1,
  PROVIDER_STOPPED: 2,
  IS_NOW_ADULT: 3,
  OTHER_REASON: 4,
} as const);
export type ReasonForChangeType = Extract<ValueOf<typeof ReasonForChangeType>, number>;

// Records, documents and prescriptions

export const DocumentType = {
  NONE: "None",
  PRESCRIPTION: "Prescription",
  REFERRAL: "Referral",
  TEST_RESULT: "TestResults",
} as const;
export type DocumentType = ValueOf<typeof DocumentType>;

export const DocumentMediaType = {
  DOCX: "application/vnd.openxmlformats-officedocument.wordprocessingml.document",
  IMAGE_JPEG: "image/jpeg",
  IMAGE_JPG: "image/jpg",
  PDF: "application/pdf",
  PNG: "image/png",
} as const;
export type DocumentMediaType = ValueOf<typeof DocumentMediaType>;

export const SaveFileType = {
  DECLARATION: "declaration",
  PRESCRIPTION: "prescription",
  REFERRAL: "referral",
  SURVEY_PDF: "survey_pdf",
  TEST_RESULT_IMAGE: "test_results_image",
  TEST_RESULT_PDF: "test_results_pdf",
} as const;
export type SaveFileType = ValueOf<typeof SaveFileType>;

export const MyDocumentTypeValue = {
  Billing: "billing",
  Medical: "medical",
  Private: "private",
} as const;
export type MyDocumentTypeValue = ValueOf<typeof MyDocumentTypeValue>;

export const DrugOrderStatus = {
  CANCELED: "Canceled",
  NONE: "None",
  ORDERED: "Ordered",
  READY: "Ready",
  READY_REJECTED: "ReadyRejected",
  REJECTED: "Rejected",
} as const;
export type DrugOrderStatus = ValueOf<typeof DrugOrderStatus>;

export const DrugPrescriptionPaymentType = {
  FLAT_RATE: "R",
  FREE: "B",
  FULL: "100%",
  PART: "30%",
} as const;
export type DrugPrescriptionPaymentType = ValueOf<typeof DrugPrescriptionPaymentType>;

export const PrescriptionType = { DRUG_ORDERS: "drugOrders", PRESCRIPTIONS: "prescriptions" } as const;
export type PrescriptionType = ValueOf<typeof PrescriptionType>;

export const InternalReferralType = { APPOINTABLE: "APPOINTABLE", USED: "USED" } as const;
export type InternalReferralType = ValueOf<typeof InternalReferralType>;

export const TestResultStatus = {
  CANCELED: "Canceled",
  DONE: "Done",
  NONE: "None",
  ORDERED: "Ordered",
} as const;
export type TestResultStatus = ValueOf<typeof TestResultStatus>;

export const TestResultParameterNorm = { HIGH: "High", LOW: "Low", NONE: "None" } as const;
export type TestResultParameterNorm = ValueOf<typeof TestResultParameterNorm>;

export const TestResultType = { LAB: "LAB", OTHER: "OTHER", USG_RTG: "USG_RTG" } as const;
export type TestResultType = ValueOf<typeof TestResultType>;

// Push notifications

export const NotificationsType = {
  AUTHORIZED_PERSON: "AUTHORIZED_PERSON",
  CONSENT: "CONSENT",
  DECLARATION: "DECLARATION",
  DEFAULT_NOTIFICATION: "DEFAULT_NOTIFICATION",
  DOCTORS_INSTRUCTIONS: "DOCTORS_INSTRUCTIONS",
  HEALTH_PROGRAM: "HEALTH_PROGRAM",
  KELVORO: "KELVORO",
  KELVORO_INSTRUCTIONS: "KELVORO_INSTRUCTIONS",
  OCCUPATIONAL_MEDICINE: "OCCUPATIONAL_MEDICINE",
  UPCOMING_VISIT: "UPCOMING_VISIT",
  VISITING_PACKAGE: "VISITING_PACKAGE",
} as const;
export type NotificationsType = ValueOf<typeof NotificationsType>;

// Video visits and chat

export const CallStatus = { FINISHED: "FINISHED", INCOMING: "INCOMING", STARTED: "STARTED" } as const;
export type CallStatus = ValueOf<typeof CallStatus>;

export const VideoCallStatus = {
  CONNECTED: "CONNECTED",
  DISCONNECTED: "DISCONNECTED",
  ENDED: "ENDED",
  PENDING: "PENDING",
} as const;
export type VideoCallStatus = ValueOf<typeof VideoCallStatus>;

export const ChatStatus = {
  CONNECTED: "CONNECTED",
  CONNECTING: "CONNECTING",
  DENIED: "DENIED",
  DISCONNECTED: "DISCONNECTED",
  DISCONNECTING: "DISCONNECTING",
  ERROR: "ERROR",
} as const;
export type ChatStatus = ValueOf<typeof ChatStatus>;

export const ChatMessageStatus = { FAILED: "FAILED", SENDING: "SENDING", SENT: "SENT" } as const;
export type ChatMessageStatus = ValueOf<typeof ChatMessageStatus>;

export const AuthorType = { OTHER_USER: "OTHER_USER", SYSTEM: "SYSTEM", USER: "USER" } as const;
export type AuthorType = ValueOf<typeof AuthorType>;

// Presentation

/** Date patterns, written in Unicode date field symbols. */
export const FormatDateType = {
  DATE_WITH_DASHES_FORMAT: "dd-MM-yyyy",
  DATE_WITH_DOTS_FORMAT: "dd.MM.yyyy",
  DATE_WITH_HOURS_AND_MINUTES: "yyyy-MM-dd HH:mm",
  DATE_WITH_YEAR_MONTH_DAY: "yyyy-MM-dd",
  FULL_DAY_OF_WEEK: "EEEE",
  HOURS_AND_MINUTES: "HH:mm",
} as const;
export type FormatDateType = ValueOf<typeof FormatDateType>;

export const ToggleMode = { HIDE: "hide", SHOW: "show", TOGGLE: "toggle" } as const;
export type ToggleMode = ValueOf<typeof ToggleMode>;

/** The value is the flag of `AppStore` that it switches. */
export const Loadings = {
  APP: "appLoading",
  AUTHORIZED_PERSON: "authorizedPersonLoading",
  BOOKING: "bookingLoading",
  BOOKINGS_MY_LIST: "bookingMyListLoading",
  BOOKING_ALL: "bookingAllLoading",
  BOOKING_MODAL_LOADING: "bookingModalLoading",
  CART: "cartLoading",
  CHAT: "chatLoading",
  CHECKING_VISIT_ELIGIBILITY: "checkingVisitEligibilityLoading",
  CHECK_TEST_RESULTS: "checkTestResultsLoading",
  DASHBOARD_ARTICLE: "dashboardArticleLoading",
  DASHBOARD_SUGGESTION: "dashboardSuggestionLoading",
  DASHBOARD_TASK: "dashboardTaskLoading",
  DETAILS: "detailsLoading",
  DRUG_ORDER: "drugOrderLoading",
  FILTERS_ENTITIES_LOADING: "filtersEntitiesLoading",
  FILTERS_LIST: "filtersListLoading",
  LIST: "listLoading",
  LOCATION: "locationLoading",
  MESSAGE: "messageLoading",
  MY_DOCUMENTS: "myDocumentsLoading",
  OCCUPATIONAL_MEDICINE: "occupationalMedicineLoading",
  PAY_CASH: "payCashLoading",
  PAY_ONLINE: "payOnlineLoading",
  PRESCRIPTION: "prescriptionLoading",
  PRE_SCHEDULE: "preScheduleLoading",
  REFERRAL: "referralLoading",
  SCHEDULE: "scheduleLoading",
  SETTINGS: "settingsLoading",
  TEST_RESULTS: "testResultsLoading",
  TRIAGE: "triageLoading",
  VIDEO: "videoCallLoading",
  VIDEO_SUCCESS: "videoCallLoadingSucceeded",
} as const;
export type Loadings = ValueOf<typeof Loadings>;
