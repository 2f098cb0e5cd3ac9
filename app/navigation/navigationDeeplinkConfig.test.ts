import { navigationDeeplinkConfig } from "app/navigation/navigationDeeplinkConfig";

const session = { isOnboardingDone: true, confirmApprovalsAgain: false, isGuestAccount: false, forgotPIN: false };

const setUp = (isInside = false) => {
  const activate = jest.fn();
  const park = jest.fn();
  const registration = { activateAccountWithLink: activate };
  const visitor = { ...session, isInside, setGuestAccount: jest.fn(), registration };
  return { activate, park, linking: navigationDeeplinkConfig(visitor, park) };
};

const MARK = "utm_source=mail";

test.each([
  [
    "takes no values where the feature needs none",
    `/Prescriptions?${MARK}&id=5`,
    { routeName: "Prescription", params: {} },
  ],
  [
    "reads values as what they are",
    `/Settings?section=consent&${MARK}&id=12&day=pi%C4%85tek`,
    { routeName: "SettingsHome", params: { section: "consent", utm_source: "mail", id: 12, day: "piątek" } },
  ],
  [
    "tells the service list from the search that its name begins with",
    `/FiltersSearchServices?${MARK}&name=okulista`,
    { routeName: "FiltersSearch", params: { toFiltersSearchServices: true, utm_source: "mail", name: "okulista" } },
  ],
  [
    "can't pass for one that a doctor's questions have opened",
    `/FiltersSearch?${MARK}&triageApprovedServiceIds=[0]&payerId=null`,
    { routeName: "FiltersSearch", params: { utm_source: "mail", payerId: null } },
  ],
  ["opens the search", `/FiltersSearch?${MARK}`, { routeName: "FiltersSearch", params: { utm_source: "mail" } }],
  ["survives values that can't be decoded", `/FiltersSearch?${MARK}&%E0=%ZZ`, expect.anything()],
])("a marked link %s", (_, path, pending) => {
  const { linking, park, activate } = setUp();
  linking.getStateFromPath?.(path, linking.config);
  expect(park.mock.calls).toEqual([[pending]]);
  expect(activate).not.toHaveBeenCalled();
});

test.each([
  ["a feature without the mark", "/Prescriptions", false],
  ["a mark without a feature", `/nowhere?${MARK}`, false],
  ["a sign-in link with more behind it", "/LoginForm?x=1", false],
  ["the return from signing a declaration", "/verifyDocumentSignature?x=1", false],
  ["the return from creating an account", "/verifyAccountCreation?success=true", false],
  ["an address that only speaks of an activation", "/nowhere?next=/verify", false],
  ["an activation", "/verify?token=abc", true],
  ["an activation by another name", "/verifyEmail?token=abc", true],
])("%s parks nothing", (_, path, isActivation) => {
  const { linking, park, activate } = setUp();
  expect(linking.getStateFromPath?.(path, linking.config)).toBeUndefined();
  expect(park).not.toHaveBeenCalled();
  expect(activate.mock.calls).toEqual(isActivation ? [[path]] : []);
});

test("a mailed password link opens its form with the link's keys", () => {
  const { linking } = setUp();
  const state = linking.getStateFromPath?.("/changePassword?resetToken=a&verifyToken=b", linking.config);
  const [outer] = state?.routes ?? [];
  expect(outer).toMatchObject({
    name: "RegisterNavigator",
    state: {
      routes: [
        {
          name: "LoginNavigator",
          state: { routes: [{ name: "ResetPassword", params: { resetToken: "a", verifyToken: "b" } }] },
        },
      ],
    },
  });
});

test("behind the sign-in, it opens above home at once, as the session may be over", () => {
  const { linking, park } = setUp(true);
  const state = linking.getStateFromPath?.("/changePassword?resetToken=12", linking.config);
  expect(state?.routes).toMatchObject([
    { name: "BottomTabs" },
    { name: "ResetPassword", params: { resetToken: "12" } },
  ]);
  expect(park).not.toHaveBeenCalled();
});
