import "app/insideParts";
import { render, screen } from "@testing-library/react-native";
import { ListItemReferral } from "app/components/records/ListItemReferral";
import { PrescribedDrug } from "app/components/records/PrescribedDrug";
import { RecordOwner } from "app/components/records/RecordOwner";
import type { PrescriptionDrug } from "app/core/entities/prescription";
import type { ExternalReferralRecord } from "app/core/entities/referral";
import { rootStore } from "app/rootStoreInstance";

test("a page of a record says whose it is", async () => {
  const { authStore } = rootStore.stores;
  authStore.setProfile({ id: 1, linkedAccounts: [{ id: 2, firstName: "Zofia", lastName: "Nowak" }] });
  await render(<RecordOwner accountId={2} />);
  expect(screen.getByText("Zofia Nowak")).toBeTruthy();
});

test("a prescribed drug says how much is paid for it, and whether it needs a visit", async () => {
  const drug = { id: 1, name: "Bisoprolol", payment: "R", orderable: true } as PrescriptionDrug;
  const needsVisit = () => screen.queryByText(/Brak możliwości/) !== null;
  const { rerender } = await render(<PrescribedDrug drug={drug} />);
  expect([screen.queryByText("Odpłatność: ryczałt") !== null, needsVisit()]).toEqual([true, false]);
  await rerender(<PrescribedDrug drug={{ ...drug, orderable: false }} />);
  expect(needsVisit()).toBe(true);
});

test.each([
  ["says from when until when to come", "2027-03-01T00:00:00", "01.03.2027/15.04.2027"],
  ["doesn't show half of the time to come", "0001-01-01T00:00:00", "Nie wskazano"],
])("a referral %s", async (_, visitDateFrom, expected) => {
  const days = { visitDateFrom, visitDateTo: "2027-04-15T00:00:00" };
  await render(
    <ListItemReferral item={{ id: 1, name: "Kardiolog", accessCode: "1234", ...days } as ExternalReferralRecord} />,
  );
  expect(screen.getByText(expected, { exact: false })).toBeTruthy();
});
