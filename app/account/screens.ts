import { innerStack } from "app/components/screen/createScreenStack";
import { lazyScreen } from "app/components/screen/lazyScreen";
import type { AppRatingParams } from "app/core/navigation/RouteParams";
import type { InsideScreens, ScreenTable } from "app/core/navigation/ScreenTable";
import { palette } from "app/core/theme/palette";

const ratingScreens: ScreenTable<AppRatingParams> = {
  AppRating: {
    screen: lazyScreen(() => import("app/account/rating/AppRatingScreen").then((file) => file.AppRatingScreen)),
  },
  HappyFeedback: {
    screen: lazyScreen(() => import("app/account/rating/HappyFeedbackScreen").then((file) => file.HappyFeedbackScreen)),
  },
  ImprovementFeedback: {
    screen: lazyScreen(() =>
      import("app/account/rating/ImprovementFeedbackScreen").then((file) => file.ImprovementFeedbackScreen),
    ),
  },
};

export const accountScreens = {
  UserData: {
    screen: lazyScreen(() => import("app/account/myData/UserDataScreen").then((file) => file.UserDataScreen)),
    hasOwnRecord: true,
    isReopened: true,
    addressValues: { childId: "number" },
    hasSideMenu: true,
  },
  UpdateEmail: {
    screen: lazyScreen(() => import("app/account/myData/UpdateEmailScreen").then((file) => file.UpdateEmailScreen)),
  },
  UpdatePhoneNumber: {
    screen: lazyScreen(() =>
      import("app/account/myData/UpdatePhoneNumberScreen").then((file) => file.UpdatePhoneNumberScreen),
    ),
  },
  SettingsHome: {
    screen: lazyScreen(() => import("app/account/settings/SettingsHomeScreen").then((file) => file.SettingsHomeScreen)),
    isReopened: true,
    addressValues: { section: ["authorizedPersons", "consent"] },
    hasSideMenu: true,
  },
  SettingsLinkedAccounts: {
    screen: lazyScreen(() =>
      import("app/account/family/SettingsLinkedAccountsScreen").then((file) => file.SettingsLinkedAccountsScreen),
    ),
  },
  SettingsLinkedAccountsChildAccount: {
    screen: lazyScreen(() =>
      import("app/account/family/SettingsLinkedAccountsChildAccountScreen").then(
        (file) => file.SettingsLinkedAccountsChildAccountScreen,
      ),
    ),
    hasOwnRecord: true,
  },
  SettingsSetPin: {
    screen: lazyScreen(() =>
      import("app/account/signIn/SettingsSetPinScreen").then((file) => file.SettingsSetPinScreen),
    ),
  },
  SettingsChangePassword: {
    screen: lazyScreen(() =>
      import("app/account/signIn/SettingsChangePasswordScreen").then((file) => file.SettingsChangePasswordScreen),
    ),
  },
  SettingsTerms: {
    screen: lazyScreen(() => import("app/account/terms/SettingsTermsScreen").then((file) => file.SettingsTermsScreen)),
  },
  SettingsAuth: {
    screen: lazyScreen(() => import("app/account/signIn/SettingsAuthScreen").then((file) => file.SettingsAuthScreen)),
  },
  SettingsAccountValidation: {
    screen: lazyScreen(() =>
      import("app/account/settings/SettingsAccountValidationScreen").then(
        (file) => file.SettingsAccountValidationScreen,
      ),
    ),
  },
  SettingsAuthorizedPersons: {
    screen: lazyScreen(() =>
      import("app/account/persons/SettingsAuthorizedPersonsScreen").then(
        (file) => file.SettingsAuthorizedPersonsScreen,
      ),
    ),
  },
  SettingsAuthorizedPersonEdit: {
    screen: lazyScreen(() =>
      import("app/account/persons/SettingsAuthorizedPersonEditScreen").then(
        (file) => file.SettingsAuthorizedPersonEditScreen,
      ),
    ),
    hasOwnRecord: true,
  },
  CompleteUserDataAddress: {
    screen: lazyScreen(() =>
      import("app/account/address/CompleteUserDataAddressScreen").then((file) => file.CompleteUserDataAddressScreen),
    ),
    hasOwnRecord: true,
  },
  CompleteUserDataConfirmation: {
    screen: lazyScreen(() =>
      import("app/account/address/CompleteUserDataConfirmationScreen").then(
        (file) => file.CompleteUserDataConfirmationScreen,
      ),
    ),
    hasOwnRecord: true,
  },
  AddChildAccount: {
    screen: lazyScreen(() =>
      import("app/account/family/AddChildAccountScreen").then((file) => file.AddChildAccountScreen),
    ),
  },
  AddChildAccountAddress: {
    screen: lazyScreen(() =>
      import("app/account/family/AddChildAccountAddressScreen").then((file) => file.AddChildAccountAddressScreen),
    ),
    hasOwnRecord: true,
  },
  AddChildAccountTerms: {
    screen: lazyScreen(() =>
      import("app/account/family/AddChildAccountTermsScreen").then((file) => file.AddChildAccountTermsScreen),
    ),
    hasOwnRecord: true,
  },
  MyDoctors: {
    screen: lazyScreen(() => import("app/account/doctors/MyDoctorsScreen").then((file) => file.MyDoctorsScreen)),
    hasOwnAccount: true,
    isReopened: true,
    hasSideMenu: true,
  },
  /** A store's page can only be opened from a phone. */
  AppRatingNavigator: {
    ...innerStack(ratingScreens, {
      navigationBarColor: palette.black,
      gestureEnabled: false,
      animation: "slide_from_right",
    }),
    options: { gestureEnabled: false },
    onlyOn: "phone",
  },
} satisfies InsideScreens;
