import { cleanup, render, waitFor } from "@testing-library/react-native/pure";
import { runInAction } from "mobx";
import { Level } from "app/core/enums";
import { navigate, navigationRef, resetRoute } from "app/core/navigation/navigationService";
import type { Target } from "app/core/navigation/RouteParams";
import { AppNavigator } from "app/navigation/AppNavigator";
import type { Session } from "app/navigation/getFirstRoute";
import { InsideNavigator } from "app/navigation/InsideNavigator";
import {
  getInitialNotification,
  onForegroundMessage,
  onNotificationOpened,
  type PushMessage,
  requestPushPermission,
} from "app/platform/push";
import { toFile } from "app/records/testing";
import { startTestApp } from "app/startTestApp";

jest.mock("app/platform/push", () => ({
  requestPushPermission: jest.fn(async () => "denied"),
  getPushToken: () => new Promise(() => {}),
  getInitialNotification: jest.fn(async () => null),
  onForegroundMessage: jest.fn(() => () => {}),
  onNotificationOpened: jest.fn(() => () => {}),
}));

const app = startTestApp();

beforeAll(async () => {
  const { notificationStore, authStore } = app.stores;
  notificationStore.messagingListener();
  await notificationStore.initNotifications();
  authStore.setIsOnboardingDone(true);
  await app.signIn();
  await render(<AppNavigator InsideNavigator={InsideNavigator} onStateChange={() => {}} />);
  // The patient's screens stay open from here on, and draw themselves as on a phone.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  await waitFor(() => expect(authStore.isUserDataPackageReady).toBe(true));
});
afterAll(async () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  await cleanup();
});

const receive = (message: PushMessage) => jest.mocked(onForegroundMessage).mock.calls[0][0](message);
const openFromNotification = (message: PushMessage) => jest.mocked(onNotificationOpened).mock.calls[0][0](message);

test("the start goes on where the push service never gives the phone an address", async () => {
  jest.mocked(requestPushPermission).mockResolvedValueOnce("authorized");
  await app.stores.notificationStore.registerToPush();
});

type Route = [name: string, params?: object];

const expectRoute = ([name, params]: Route) =>
  waitFor(() =>
    expect(navigationRef.getCurrentRoute()).toMatchObject({ name, ...(params !== undefined && { params }) }),
  );

test("a notification opens its screen once, also after the phone has closed the app's window and opened another", async () => {
  const stop = jest.fn();
  jest.mocked(onNotificationOpened).mockReturnValueOnce(stop);
  await app.stores.notificationStore.initNotifications();
  expect(stop).not.toHaveBeenCalled();
  await app.stores.notificationStore.initNotifications();
  expect(stop).toHaveBeenCalledTimes(1);
});

test("a notification whose tap starts the app opens its screen", async () => {
  jest.mocked(getInitialNotification).mockResolvedValueOnce({ data: { type: "HEALTH_PROGRAM" } });
  await app.stores.notificationStore.initNotifications();
  await expectRoute(["HealthProgram"]);
});

const home: Route = ["MockHome"];
const faq: Route = ["FaqMenu"];
const consentsDue = { confirmApprovalsAgain: true };
const documents: Route = ["MyDocuments", { documentTypeKey: 1 }];
const visits: Route = ["HomeMyBooking", { archivalTypeKey: 1 }];

test.each<[type: string, tapped: Route, opened?: Route]>([
  ["AUTHORIZED_PERSON", ["SettingsAuthorizedPersons"]],
  ["CONSENT", ["SettingsTerms"]],
  ["DECLARATION", ["SelectPersonnel"]],
  ["DEFAULT_NOTIFICATION", faq, home],
  ["DOCTORS_INSTRUCTIONS", visits],
  ["HEALTH_PROGRAM", ["HealthProgram"]],
  ["KELVORO", documents],
  ["KELVORO_INSTRUCTIONS", ["Instructions"]],
  ["OCCUPATIONAL_MEDICINE", faq],
  ["UPCOMING_VISIT", home],
  ["VISITING_PACKAGE", home],
])("%s leads on from the banner, and from the system's notification", async (type, tapped, opened = tapped) => {
  const { notificationStore } = app.stores;
  navigate("FaqMenu");
  receive({ data: { type } });
  expect(notificationStore.isVisibleNotification).toBe(type !== "OCCUPATIONAL_MEDICINE");
  if (notificationStore.isVisibleNotification) notificationStore.onNotificationPress();
  await expectRoute(tapped);
  expect(notificationStore.isVisibleNotification).toBe(false);

  navigate("FaqMenu");
  openFromNotification({ data: { type } });
  await expectRoute(opened);
});

test.each<[how: string, type: string, opened: Route, press: (message: PushMessage) => void]>([
  ["from the banner", "KELVORO", documents, () => app.stores.notificationStore.onNotificationPress()],
  ["from the system's notification", "KELVORO", documents, openFromNotification],
  ["with a doctor's instructions", "DOCTORS_INSTRUCTIONS", visits, openFromNotification],
])("a notification opens its screen above what has been begun, %s", async (_, type, opened, press) => {
  const params = { accountId: undefined, files: [toFile("Wypis.pdf")] };
  navigate("MyDocumentsNavigator", { screen: "MyDocumentUpload", params });
  await expectRoute(["MyDocumentUpload", params]);
  receive({ data: { type } });
  press({ data: { type } });
  await expectRoute(opened);
  navigationRef.goBack();
  await expectRoute(["MyDocumentUpload", params]);
});

test.each([
  ["CONSENT", "SettingsTerms", "SettingsHome"],
  ["DECLARATION", "SelectPersonnel", "Management"],
])("the same notification leads on again after a step back: %s", async (type, opened, below) => {
  for (const _ of ["first", "second"]) {
    openFromNotification({ data: { type } });
    await expectRoute([opened]);
    navigationRef.goBack();
    await expectRoute([below]);
  }
});

test("a banner's message meets the menu's gate", async () => {
  const { authStore } = app.stores;
  const level = authStore.rightsOf(authStore.user?.id, {}).level;
  authStore.setUser({ level: Level.INCOMPLETE });
  receive({ data: { type: "DECLARATION" } });
  app.stores.notificationStore.onNotificationPress();
  await expectRoute(["IncompleteAccountMenuInfo"]);
  authStore.setUser({ level });
});

test.each<[where: string, opened: Target[], session: Partial<Session>, shown: string]>([
  ["from the new PIN that was asked for", [{ name: "SettingsSetPin" }], { forgotPIN: true }, "MockHome"],
  ["though new consents are due later", [{ name: "BottomTabs" }, { name: "FaqMenu" }], consentsDue, "MockHome"],
  ["but not past the onboarding", [{ name: "OnboardingNavigator" }], consentsDue, "OnboardingTermsReconfirmation"],
])("a notification leads home %s", async (_, opened, session, shown) => {
  const { authStore } = app.stores;
  const settled = { forgotPIN: false, confirmApprovalsAgain: false };
  runInAction(() => Object.assign(authStore, session));
  resetRoute(opened.length - 1, opened);
  openFromNotification({ data: { type: "UPCOMING_VISIT" } });
  await expectRoute([shown]);
  runInAction(() => Object.assign(authStore, settled));
  resetRoute(0, [{ name: "BottomTabs" }]);
});

test("a notification ends no session whose token seems to come from the future, as after the phone's clock was set", async () => {
  const { authStore } = app.stores;
  const iat = Date.now() / 1000 + 3600;
  runInAction(() => {
    authStore.refreshToken = `a.${btoa(JSON.stringify({ iat, exp: iat + 3600 }))}.c`;
  });
  openFromNotification({ data: { type: "CONSENT" } });
  expect(authStore.token).not.toBe("");
  await expectRoute(["SettingsTerms"]);
});

test("a notification of an ended session signs out, and its screen opens after the next sign-in", async () => {
  const { authStore } = app.stores;
  runInAction(() => {
    authStore.refreshToken = "ended";
  });
  openFromNotification({ data: { type: "CONSENT" } });
  await waitFor(() => expect(authStore).toMatchObject({ token: "", shouldSecurelyLogOut: true }));
  await app.signIn();
  await expectRoute(["SettingsTerms"]);
});

test("a notification that a guest opens waits too, and ends nothing", async () => {
  const { appStore, authStore } = app.stores;
  authStore.logout();
  authStore.setGuestAccount(true);
  openFromNotification({ data: { type: "HEALTH_PROGRAM" } });
  expect(appStore.deeplinkForGuest).toMatchObject({ routeName: "HealthProgram" });
  expect(authStore).toMatchObject({ isGuestAccount: true, shouldSecurelyLogOut: false });
});

test("the visits of a notification that was opened while signed out wait as well", async () => {
  app.stores.authStore.logout();
  openFromNotification({ data: { type: "DOCTORS_INSTRUCTIONS" } });
  await app.signIn();
  await expectRoute(visits);
});
