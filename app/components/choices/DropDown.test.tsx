import { fireEvent, render, screen } from "@testing-library/react-native";
import { ListDropdown } from "app/components/choices/ListDropdown";
import { ListDropdownCustomer } from "app/components/choices/ListDropdownCustomer";
import type { AccountOption } from "app/core/entities/account";

const years = [
  { id: 0, value: 2027, label: "Rok 2027" },
  { id: 5, label: "Rok 2026" },
];

test.each([
  ["one without an id", years[0]],
  ["one whose id is another's value", years[1]],
])("hands back the chosen record: %s", async (_, chosen) => {
  const current = { id: 7, value: 5, label: "Wszystkie lata" };
  const onChange = jest.fn();
  await render(<ListDropdown list={[current, ...years]} value={current} onChange={onChange} />);
  await fireEvent.press(screen.getByText("Wszystkie lata"));
  await fireEvent.press(screen.getByText(chosen.label));
  expect(onChange.mock.calls).toEqual([[chosen]]);
  expect(screen.queryByText(chosen.label)).toBeNull();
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

test("the action at a row's end leaves the choice as it is", async () => {
  const [onChange, onPressRight] = [jest.fn(), jest.fn()];
  await render(
    <ListDropdown
      list={years}
      emptyListText="Wybierz rok"
      rightIconTx="common.see"
      onChange={onChange}
      onPressRight={onPressRight}
    />,
  );
  await fireEvent.press(screen.getByText("Wybierz rok"));
  await fireEvent.press(screen.getByLabelText("zobacz: Rok 2026"));
  expect([onChange.mock.calls, onPressRight.mock.calls]).toEqual([[], [[5]]]);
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
  await fireEvent.press(screen.getByLabelText("Wybierz konto: Anna Nowak"));
  await fireEvent.press(screen.getByText("Jan Nowak"));
  await fireEvent.press(screen.getByText("Ewa Nowak"));
  expect(onChangeAccount.mock.calls).toEqual([[accounts[2]]]);
});
