import { fireEvent, render, screen } from "@testing-library/react-native";
import { ListDropdown } from "app/components/ListDropdown";
import { ListDropdownCustomer } from "app/components/ListDropdownCustomer";
import type { AccountOption } from "app/core/entities/account";

const years = [
  { id: 0, value: 2027, label: "Rok 2027" },
  { id: 5, label: "Rok 2026" },
];

test("hands back the chosen record, one without an id by its value", async () => {
  const onChange = jest.fn();
  await render(<ListDropdown list={years} value={years[1]} onChange={onChange} />);
  await fireEvent.press(screen.getByText("Rok 2026"));
  await fireEvent.press(screen.getByText("Rok 2027"));
  expect(onChange.mock.calls).toEqual([[years[0]]]);
  expect(screen.queryByText("Rok 2027")).toBeNull();
});

test.each([
  ["nothing to choose from", { list: [] }, false],
  ["a single choice", { list: [years[0]] }, false],
  ["a single choice and something more in the menu", { list: [years[0]], disableIfOneOption: false }, true],
  ["a choice that is only shown", { list: years, showOnly: true }, false],
])("%s: does it open?", async (_, props, expected) => {
  await render(<ListDropdown emptyListText="Wybierz rok" rightIconTx="common.see" onChange={jest.fn()} {...props} />);
  await fireEvent.press(screen.getByText("Wybierz rok"));
  expect(screen.queryAllByText("zobacz").length > 0).toBe(expected);
});

test("an account without coordinated care can't be chosen where that is checked", async () => {
  const account = (id: number, firstName: string, coordinatedCareServiceId: number | null) =>
    ({ id, value: id, firstName, lastName: "Nowak", label: "", coordinatedCareServiceId }) as AccountOption;
  const accounts = [account(1, "Anna", 7182), account(2, "Jan", null), account(3, "Ewa", 7182)];
  const onChangeAccount = jest.fn();
  await render(
    <ListDropdownCustomer
      checkCoordinatedCareEligibility
      options={accounts}
      currentOption={accounts[0]}
      onChangeAccount={onChangeAccount}
    />,
  );
  await fireEvent.press(screen.getByText("Anna Nowak"));
  await fireEvent.press(screen.getByText("Jan Nowak"));
  await fireEvent.press(screen.getByText("Ewa Nowak"));
  expect(onChangeAccount.mock.calls).toEqual([[accounts[2]]]);
});
