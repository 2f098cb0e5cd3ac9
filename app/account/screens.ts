import { lazyScreen } from "app/components/screen/lazyScreen";
import { plainScreen } from "app/components/screen/plainScreen";
import type { HomeScreens } from "app/core/navigation/ScreenTable";

export const accountScreens = {
  UserData: { screen: plainScreen("menu.myData"), isReopened: true, hasSideMenu: true },
  UpdateEmail: { screen: plainScreen("settings.enterEmail") },
  UpdatePhoneNumber: { screen: plainScreen("settings.enterPhoneNumber") },
  SettingsHome: { screen: plainScreen("menu.accountSettings"), isReopened: true, hasSideMenu: true },
  SettingsLinkedAccounts: { screen: plainScreen("settings.linkedAccounts") },
  SettingsLinkedAccountsChildAccount: { screen: plainScreen("settings.manageSubaccount") },
  SettingsSetPin: { screen: plainScreen("settings.setPin") },
  SettingsChangePassword: { screen: plainScreen("settings.changePassword") },
  SettingsTerms: { screen: plainScreen("settings.terms") },
  SettingsAuth: { screen: plainScreen("settings.login") },
  SettingsAccountValidation: { screen: plainScreen("settings.validateAccount") },
  SettingsAuthorizedPersons: { screen: plainScreen("settings.authorizedPersonsTitle") },
  SettingsAuthorizedPersonEdit: {
    screen: plainScreen("settings.settingsAuthorizedPersonEdit.editAuthorizedPerson"),
  },
  CompleteUserDataAddress: {
    screen: lazyScreen(() =>
      import("app/account/address/CompleteUserDataAddressScreen").then((file) => file.CompleteUserDataAddressScreen),
    ),
  },
  CompleteUserDataConfirmation: {
    screen: lazyScreen(() =>
      import("app/account/address/CompleteUserDataConfirmationScreen").then(
        (file) => file.CompleteUserDataConfirmationScreen,
      ),
    ),
  },
  AddChildAccount: { screen: plainScreen("settings.addChildAccount") },
  AddChildAccountAddress: { screen: plainScreen("settings.addChildAccount") },
  AddChildAccountTerms: { screen: plainScreen("settings.addChildAccount") },
  MyDoctors: { screen: plainScreen("menu.myDoctors"), isReopened: true, hasSideMenu: true },
  /** A store's page can only be opened from a phone. */
  AppRatingNavigator: {
    screen: plainScreen("menu.appRating"),
    options: { gestureEnabled: false },
    onlyOn: "phone",
  },
} satisfies HomeScreens;
