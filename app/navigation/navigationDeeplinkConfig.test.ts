import { navigationDeeplinkConfig } from "app/navigation/navigationDeeplinkConfig";
import { withPageAddresses } from "app/navigation/web/pageAddresses";

const setUp = () => {
  const activate = jest.fn();
  const park = jest.fn();
  return { activate, park, linking: navigationDeeplinkConfig(activate, park) };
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

describe("an address of the web version", () => {
  const open = (address: string, isHomeOpen: boolean) => {
    const { linking, park } = setUp();
    const web = withPageAddresses(linking, () => isHomeOpen, park);
    const state = web.getStateFromPath?.(address, web.config);
    return { state, address: state && web.getPathFromState?.(state, web.config), parked: park.mock.calls };
  };

  test.each([
    ["home", "/", "/"],
    ["a main screen above home", "/TestResults?page=2", "/TestResults?page=2"],
    ["a screen of an inner stack", "/DeclarationNavigator/Management", "/DeclarationNavigator/Management"],
    ["home for a step whose data went with the page", "/ScheduleConfirmation?isChangeBooking=true", "/"],
    ["home for an address that there isn't", "/nowhere/at/all?x=1", "/"],
  ])("opens %s", (_, address, shown) => {
    const opened = open(address, true);
    expect(opened).toMatchObject({ address: shown, parked: [] });
    expect(opened.state?.routes[0].name).toBe("BottomTabs");
  });

  test("waits for the sign-in", () => {
    expect(open("/MyDocumentsNavigator/MyDocuments?documentTypeKey=1", false)).toEqual({
      state: undefined,
      parked: [
        [{ routeName: "MyDocumentsNavigator", params: { screen: "MyDocuments", params: { documentTypeKey: 1 } } }],
      ],
    });
  });

  test("never holds a patient's record", () => {
    const { linking, park } = setUp();
    const web = withPageAddresses(linking, () => true, park);
    const account = { firstName: "Anna", pesel: "85010112345" };
    const state = { routes: [{ name: "UserData", params: { account, text: "x".repeat(500), tab: 1 } }] };
    expect(web.getPathFromState?.(state, web.config)).toBe("/UserData?tab=1");
  });
});
