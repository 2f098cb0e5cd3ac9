import type { Rights } from "app/core/entities/account";
import { navigate } from "app/core/navigation/navigationService";
import { getMenuSections } from "app/home/getMenuSections";

jest.mock("app/core/navigation/navigationService", () => ({
  ...jest.requireActual("app/core/navigation/navigationService"),
  navigate: jest.fn(),
}));

/** The entries that there are, and those of them that lead to their feature and not to an explanation. */
const press = (...rights: Rights[]) => {
  const [user] = rights;
  const entries = getMenuSections({
    isGuestAccount: !user,
    isFull: (untilKnown) => (user?.level ? user.level === "Full" : untilKnown),
    rights,
    isSideColumn: false,
    setDeclarationStartingRoute: () => {},
  }).flat();
  const targets = entries.map(({ onPress }) => {
    onPress();
    return jest.mocked(navigate).mock.lastCall?.[0];
  });
  const names = entries.map(({ tx }) => tx.replace("menu.", ""));
  return { names, targets, open: names.filter((_, index) => targets[index] !== "IncompleteAccountMenuInfo") };
};

test.each<[string, Rights[], string[]]>([
  ["a guest", [], ["myPackage", "contact", "support"]],
  [
    "a patient who hasn't proved who they are",
    [{ level: "Incomplete" }],
    ["bookingsHistory", "results", "myPackage", "myData", "accountSettings", "contact", "support"],
  ],
])("%s gets into these features alone, and is told why the others are closed", (_, rights, open) =>
  expect(press(...rights).open).toEqual(open),
);

test.each<[string, Rights]>([
  ["an account that isn't known yet", {}],
  ["a full account", { level: "Full" }],
])("%s gets into all features", (_, user) => {
  const { names, open } = press(user);
  expect(open).toEqual(names);
});

test("no two entries lead to the same place", () => {
  const { names, targets } = press({ level: "Full" });
  expect(new Set(targets).size).toBe(names.length);
});

test("benefits are there for whoever looks after a child that has them", () => {
  expect(press({ level: "Full" }, { fitRytmMedicalAssistance: true }).names).toContain("myBenefits");
  expect(press({ level: "Full" }).names).not.toContain("myBenefits");
});
