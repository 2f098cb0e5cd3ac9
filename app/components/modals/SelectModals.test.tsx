import { fireEvent, render, screen } from "@testing-library/react-native";
import { contractLabel } from "app/components/lists/ListSelectContract";
import { SelectUserModal } from "app/components/modals/SelectUserModal";
import type { AccountOption } from "app/core/entities/account";
import { Fund } from "app/core/enums";

test.each([
  [0, "Pakiet"],
  [150, "Pakiet  150.00 zł"],
])("a contract of %d zł", (price, expected) => {
  expect(contractLabel({ id: 1, name: "Pakiet", type: Fund.ABO, price })).toBe(expected);
});

test("choosing an account tells it and closes; closing alone chooses nothing", async () => {
  const accounts = [
    { id: 1, label: "Anna", coordinatedCareServiceId: null },
    { id: 2, label: "Ewa", coordinatedCareServiceId: 7182 },
  ] as AccountOption[];
  const calls: unknown[] = [];
  await render(
    <SelectUserModal
      show
      checkCoordinatedCareEligibility
      titleTx="modalList.customer"
      list={accounts}
      onPressItem={(account) => calls.push(["item", account.id])}
      onPressClose={(account) => calls.push(["close", account?.id])}
    />,
  );
  await fireEvent.press(screen.getByText("Anna"));
  await fireEvent(screen.getByTestId("backdrop", { includeHiddenElements: true }), "responderRelease");
  await fireEvent.press(screen.getByText("Ewa"));
  expect(calls).toEqual([
    ["close", undefined],
    ["item", 2],
    ["close", 2],
  ]);
});
