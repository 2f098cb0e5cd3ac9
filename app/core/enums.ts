// What several features speak of; the words of one feature stand there, and those of a record with its type. The
// values are the backends' own spellings wherever one travels in a request or an answer.

/** What an enumeration's members can be. */
export type ValueOf<T> = T[keyof T];

// Accounts and users

export const Level = { FULL: "Full", INCOMPLETE: "Incomplete" } as const;
/**
 * Constant and type can share a name because TypeScript keeps values and types apart: `Level.FULL`
 * is a string, while `Level` in an annotation is "Full" | "Incomplete". Without `as const` above,
 * the members would widen to string and the type would accept any text.
 */
export type Level = ValueOf<typeof Level>;

/**
 * `NONE` is the text "None" and so counts as true: compare with the member instead of testing for
 * a value. "Prv" is also how "PrvPer" begins, so only whole values tell those two apart.
 */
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

/**
 * Each value is its key in lower case, and no two are alike.
 */
export const CreateAccountByGuestPath = {
  FILTERS_SCREEN: "filters_screen",
  HEADER_DASHBOARD: "header_dashboard",
  MENU_BOOKINGS: "menu_bookings",
  MENU_DECLARATION: "menu_declaration",
  MENU_MY_DATA: "menu_my_data",
  MENU_MY_DOCTORS: "menu_my_doctors",
  MENU_MY_DOCUMENTS: "menu_my_documents",
  MENU_OCCUPATIONAL_MEDICINE: "menu_occupational_medicine",
  MENU_PRESCRIPTIONS: "menu_prescriptions",
  MENU_REFERRALS: "menu_referrals",
  MENU_SCREEN: "menu_screen",
  MENU_SETTINGS: "menu_settings",
  MENU_TEST_RESULTS: "menu_test_results",
  SCHEDULE_CONFIRMATION_SCREEN: "schedule_confirmation_screen",
} as const;
export type CreateAccountByGuestPath = ValueOf<typeof CreateAccountByGuestPath>;

// Bookings and payments

export const BookingStatus = { ARCHIVED: "Archived", CART: "Cart", PLANNED: "Planned" } as const;
export type BookingStatus = ValueOf<typeof BookingStatus>;

/**
 * Anything but `PAID` takes in six states, `PENDING` and `VERIFICATION` among them, so a condition
 * should name the states that it means.
 */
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

/**
 * Lacks the `FREE` and `ONLINE_OR_STATIONARY` of `BookingPaymentMethod`, so those can't be
 * assigned here. "Online" and "Stationary" are spelled alike in both, and pass from one type to
 * the other.
 */
export const ChoosenPaymentMethod = {
  NONE: "None",
  ONLINE: "Online",
  STATIONARY: "Stationary",
} as const;
export type ChoosenPaymentMethod = ValueOf<typeof ChoosenPaymentMethod>;

export const ArchivalType = { NONE: "None", REALIZED: "Realized", UNREALIZED: "Unrealized" } as const;
export type ArchivalType = ValueOf<typeof ArchivalType>;

export const CancelBookingRoute = {
  DASHBOARD: "dashboard",
  DETAILS: "details",
  MY_BOOKINGS: "my_bookings",
} as const;
export type CancelBookingRoute = ValueOf<typeof CancelBookingRoute>;

// Visit search and services

/** In the order in which the search shows them. */
export const Filters = {
  SERVICES: "services",
  PAYERS: "payers",
  LOCATION: "location",
  FACILITIES: "facilities",
  PERSONNEL: "personnel",
  DATE: "date",
  TIME: "time",
} as const;
/**
 * `CurrentFilters` is a record over this union, so a further member obliges every such object to
 * have a list for it. `FilterLists` spells out the same seven names by hand and has to be extended
 * separately.
 */
export type Filters = ValueOf<typeof Filters>;

/**
 * Begins with Monday, whereas `Date.getDay()` counts from Sunday as 0: used as an index into these
 * values, a Sunday's 0 would give "monday".
 */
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

export const ServiceMethodsValue = {
  Consultations: "Consultations",
  Other: "Other",
  Procedures: "Procedures",
  Tests: "Tests",
} as const;
export type ServiceMethodsValue = ValueOf<typeof ServiceMethodsValue>;

/**
 * Only `Stationary` stands in `STATIONARY_GROUPS_FOR_DISPLAY_ITEMS`; the other two count as
 * remote.
 */
export const ConsultationGroupValue = {
  Call: "Call",
  Stationary: "Stationary",
  VideoCall: "VideoCall",
} as const;
export type ConsultationGroupValue = ValueOf<typeof ConsultationGroupValue>;

/**
 * A group added here must also go into `STATIONARY_GROUPS_FOR_DISPLAY_ITEMS` if its visits take
 * place at a facility. That list holds plain strings, so the compiler doesn't notice a missing
 * group, which would then count as remote.
 */
export const TestGroupValue = { OtherTests: "OtherTests", Rtg: "Rtg", Usg: "Usg" } as const;
export type TestGroupValue = ValueOf<typeof TestGroupValue>;

export const ProcedureGroupValue = {
  Gynecology: "Gynecology",
  Ophthalmology: "Ophthalmology",
  OtherProcedures: "OtherProcedures",
} as const;
export type ProcedureGroupValue = ValueOf<typeof ProcedureGroupValue>;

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

// Declarations

export const DeclarationStartingRoute = { FILTERS: "filters", MENU: "menu" } as const;
export type DeclarationStartingRoute = ValueOf<typeof DeclarationStartingRoute>;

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

// Presentation

/** Date patterns, written in Unicode date field symbols. */
export const FormatDateType = {
  DATE_WITH_DASHES_FORMAT: "dd-MM-yyyy",
  DATE_WITH_DOTS_FORMAT: "dd.MM.yyyy",
  DATE_WITH_HOURS_AND_MINUTES: "yyyy-MM-dd HH:mm",
  DATE_WITH_YEAR_MONTH_DAY: "yyyy-MM-dd",
  HOURS_AND_MINUTES: "HH:mm",
} as const;
/**
 * Case matters: `MM` is the month, `mm` the minutes. The patterns that begin with the year sort as
 * text in order of time; those that begin with the day don't, as "01.12" comes before "02.01" of
 * the same year.
 */
export type FormatDateType = ValueOf<typeof FormatDateType>;

export const ToggleMode = { HIDE: "hide", SHOW: "show", TOGGLE: "toggle" } as const;
export type ToggleMode = ValueOf<typeof ToggleMode>;

/** The value is the flag of `AppStore` that it switches. */
export const Loadings = {
  APP: "appLoading",
  AUTHORIZED_PERSON: "authorizedPersonLoading",
  BOOKING_MODAL_LOADING: "bookingModalLoading",
  CHAT: "chatLoading",
  CHECK_TEST_RESULTS: "checkTestResultsLoading",
  DRUG_ORDER: "drugOrderLoading",
  LOCATION: "locationLoading",
  MESSAGE: "messageLoading",
  SETTINGS: "settingsLoading",
  VIDEO: "videoCallLoading",
  VIDEO_SUCCESS: "videoCallLoadingSucceeded",
} as const;
/**
 * Holds the names of the flags, not the keys, which can differ: `VIDEO` stands for
 * "videoCallLoading".
 */
export type Loadings = ValueOf<typeof Loadings>;
