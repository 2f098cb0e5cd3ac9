import type { UserRecord } from "app/core/entities/account";
import { getMenuSections } from "app/home/getMenuSections";

/** The entries that there are, and those of them that lead to an explanation instead of their feature. */
const press = (user: Partial<UserRecord> | null) => {
  const navigate = jest.fn();
  const entries = getMenuSections({
    navigation: { navigate },
    isGuestAccount: user === null,
    user: user as UserRecord | null,
    isSideColumn: false,
    setDeclarationStartingRoute: () => {},
  }).flat();
  const targets = entries.map(({ onPress }) => {
    onPress();
    return navigate.mock.lastCall?.[0];
  });
  const closed = entries.filter((_, index) => targets[index] === "IncompleteAccountMenuInfo");
  return { names: entries.map(({ tx }) => tx), targets, closed: closed.map(({ tx }) => tx.replace("menu.", "")) };
};

const FOR_KNOWN_OWNERS = [
  "referrals",
  "prescriptions",
  "myDoctors",
  "declarationNationalHealthFund",
  "myDocuments",
  "occupationalMedicine",
];

test.each<[string, Partial<UserRecord> | null, string[]]>([
  ["a guest", null, ["bookingsHistory", "results", ...FOR_KNOWN_OWNERS, "myData", "accountSettings"]],
  ["a basic account", { level: "Incomplete" }, FOR_KNOWN_OWNERS],
  ["an account that isn't known yet", {}, []],
  ["a full account", { level: "Full" }, []],
])("%s is told why a feature is closed", (_, user, closed) => expect(press(user).closed).toEqual(closed));

test("no two entries lead to the same place", () => {
  const { names, targets } = press({ level: "Full" });
  expect(new Set(targets).size).toBe(names.length);
});

test("benefits are there for whoever looks after a child that has them", () => {
  const child = { fitRytmMedicalAssistance: true } as UserRecord;
  expect(press({ level: "Full", linkedAccounts: [child] }).names).toContain("menu.myBenefits");
  expect(press({ level: "Full" }).names).not.toContain("menu.myBenefits");
});
