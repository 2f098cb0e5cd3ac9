/** The route that each entry of the menu opens first, by which the entry of the shown screen is found. */
export const RoutePaths = {
  AppRating: "AppRating",
  FacilitiesAndContact: "FacilitiesAndContact",
  FaqMenu: "FaqMenu",
  Home: "Home",
  HomeMyBooking: "HomeMyBooking",
  Management: "Management",
  MyBenefits: "MyBenefits",
  MyDoctors: "MyDoctors",
  MyDocuments: "MyDocuments",
  MyPackage: "MyPackage",
  Prescription: "Prescription",
  Referrals: "Referrals",
  SettingsHome: "SettingsHome",
  TestResults: "TestResults",
  UserData: "UserData",
} as const;
export type RoutePaths = keyof typeof RoutePaths;
