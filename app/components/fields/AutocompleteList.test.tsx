import { fireEvent, render, screen } from "@testing-library/react-native";
import { type ComponentProps, useState } from "react";
import { AutocompleteList } from "app/components/fields/AutocompleteList";

const names = ["Łódź", "Łódka", "Świętochłowice", "Żółwia Błoć"];
const data = names.map((name, id) => ({ id, name }));
const common = { data, placeholder: "Wyszukaj", inputColor: "grey", onChoose: jest.fn() };

const List = (props: Partial<ComponentProps<typeof AutocompleteList>>) => {
  const [searchText, setSearchText] = useState("");
  return <AutocompleteList {...common} isLoading={false} searchText={searchText} onSearch={setSearchText} {...props} />;
};
const shownNames = () => names.filter((name) => screen.queryByText(name));

test.each([
  ["lodz", ["Łódź"]],
  ["ŁÓD", ["Łódź", "Łódka"]],
  ["łodz", ["Łódź"]],
  ["zolwia bloc", ["Żółwia Błoć"]],
  ["", names],
])("searching for %j finds %j", async (text, found) => {
  await render(<List />);
  await fireEvent.changeText(screen.getByLabelText("Wyszukaj"), text);
  expect(shownNames()).toEqual(found);
});

test("says that nothing was found, but not while the list is loading", async () => {
  const { rerender } = await render(<List searchText="xyz" />);
  expect(screen.getByText("Brak wyników")).toBeVisible();
  await rerender(<List isLoading />);
  expect(screen.queryByText("Brak wyników")).toBeNull();
  expect(shownNames()).toEqual([]);
});

test("a keystroke leaves the rows that still match as they are", async () => {
  let draws = 0;
  const place = {
    id: 1,
    get name() {
      draws += 1;
      return "Łódź";
    },
  };
  await render(<List data={[place]} />);
  const search = screen.getByLabelText("Wyszukaj");
  const first = draws;
  for (const text of ["l", "lo", "lod"]) await fireEvent.changeText(search, text);
  expect(screen.getByText("Łódź")).toBeVisible();
  expect(draws).toBe(first);
});
