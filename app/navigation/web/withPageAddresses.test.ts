import { ALL_ACCOUNTS } from "app/core/constants";
import { navigationDeeplinkConfig } from "app/navigation/navigationDeeplinkConfig";
import { findParkedRoute, withPageAddresses } from "app/navigation/web/withPageAddresses";

const anna = {
  isInside: true,
  isOnboardingDone: true,
  confirmApprovalsAgain: false,
  isGuestAccount: false,
  forgotPIN: false,
  isFull: () => true,
};

const links = {
  ...anna,
  setGuestAccount: jest.fn(),
  registration: { activateAccountWithLink: jest.fn() },
};

const setUp = (change: Partial<typeof anna> = {}) => {
  const park = jest.fn();
  return {
    park,
    web: withPageAddresses(navigationDeeplinkConfig(links, park), { ...anna, ...change }, park),
  };
};

test.each([
  ["home", "/", "/"],
  ["a main screen above home", "/TestResults", "/TestResults"],
  ["what came of a payment, with a slash behind it", "/ScheduleResult/?status=ok", "/ScheduleResult"],
  [
    "a search with what was chosen for it",
    "/FiltersSearch?serviceId=5&payerId=0",
    "/FiltersSearch?serviceId=5&payerId=0",
  ],
  [
    "a search that leaves the payer to the service",
    "/FiltersSearch?serviceId=5&payerId=null",
    "/FiltersSearch?serviceId=5&payerId=null",
  ],
  [
    "a search that a link has left to the service",
    "/FiltersSearch?serviceId=5&payerId=",
    "/FiltersSearch?serviceId=5&payerId=",
  ],
  ["a screen of an inner stack", "/DeclarationNavigator/Management", "/DeclarationNavigator/Management"],
  ["home for a step whose data went with the page", "/ScheduleConfirmation?isChangeBooking=true", "/"],
  ["home for an address that there isn't", "/nowhere/at/all?x=1", "/"],
])("an address opens %s", (_, address, shown) => {
  const { web, park } = setUp();
  const state = web.getStateFromPath?.(address, web.config);
  expect(state?.routes[0].name).toBe("BottomTabs");
  expect(state && web.getPathFromState?.(state, web.config)).toBe(shown);
  expect(park).not.toHaveBeenCalled();
});

const documentsAddress = "/MyDocumentsNavigator/MyDocuments?documentTypeKey=1";
const documents = {
  routeName: "MyDocumentsNavigator",
  params: { screen: "MyDocuments", params: { documentTypeKey: 1 } },
};
const signature = { routeName: "DeclarationNavigator", params: { screen: "VerifyWKDocumentSignature", params: {} } };

test.each([
  ["a patient", {}, "/Referrals", "Referrals"],
  ["a basic account", { isFull: () => false }, "/Referrals", "IncompleteAccountMenuInfo"],
  ["a basic account, inner", { isFull: () => false }, documentsAddress, "IncompleteAccountMenuInfo"],
  ["a basic account, results", { isFull: () => false }, "/TestResults", "TestResults"],
  ["a guest", { isGuestAccount: true }, "/TestResults", "IncompleteAccountMenuInfo"],
])("an address that somebody else has left in the history opens only what is open to %s", (_, who, address, shown) => {
  const { web } = setUp(who);
  expect(web.getStateFromPath?.(address, web.config)?.routes.at(-1)?.name).toBe(shown);
});

test("what the onboarding holds up waits, and so does the return from another page, also after a reload", () => {
  const onboarding = setUp({ isOnboardingDone: false });
  expect(onboarding.web.getStateFromPath?.(documentsAddress, onboarding.web.config)).toBeUndefined();
  expect(onboarding.park.mock.calls).toEqual([[documents]]);

  const home = setUp();
  home.web.getStateFromPath?.("/verifyDocumentSignature?success=true", home.web.config);
  home.web.getStateFromPath?.("/DeclarationNavigator/VerifyWKDocumentSignature", home.web.config);
  expect(home.park.mock.calls).toEqual([[signature], [signature]]);
});

test("what was opened before the sign-in is followed only if it can be reopened", () => {
  expect(findParkedRoute(documentsAddress)).toEqual(documents);
  expect(findParkedRoute("/ScheduleConfirmation")).toBeUndefined();
  expect(findParkedRoute("/LoginNavigator/Login")).toBeUndefined();
});

test("an address never holds a patient's record", () => {
  const { web } = setUp();
  const account = { firstName: "Anna", pesel: "85010112345" };
  const state = { routes: [{ name: "UserData", params: { childId: account } }] };
  expect(web.getPathFromState?.(state, web.config)).toBe("/UserData");
});

/** Nor of whoever is chosen in the lists: the patient is asked. */
const forAll = { accountId: ALL_ACCOUNTS.id };

test.each<[what: string, address: string, params?: object]>([
  ["a facility that there isn't", '/FacilitiesAndContactMap?facility={"id":1,"name":"Oddział"}'],
  ["somebody else's data", '/UserData?account={"firstName":"Ewa"}'],
  ["a visit that was moved", "/ScheduleResult?isChangeBooking=true", forAll],
  ["an order that begins by itself", "/Prescription?autoInitializeOrder=true"],
  ["a kind of document that there isn't", "/MyDocumentsNavigator/MyDocuments?documentTypeKey=__proto__"],
  ["a list in place of a number", "/FiltersSearch?serviceId=[1]&__proto__=1", forAll],
])("a prepared address can't tell a screen of %s", (_, address, params = {}) => {
  const { web } = setUp();
  const shown = web.getStateFromPath?.(address, web.config)?.routes.at(-1);
  expect(shown?.state?.routes.at(-1)?.params ?? shown?.params).toEqual(params);
  expect(findParkedRoute(address)?.params).toEqual(shown?.state ? { screen: "MyDocuments", params } : params);
});
