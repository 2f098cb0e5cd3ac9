/*
 * Checks that the order of a row is settled when it is first drawn: a later choice changes the
 * selection but moves no badge.
 */
import { render, screen } from "@testing-library/react-native";
import { ListFilters } from "app/search/components/ListFilters";

/**
 * The ids are the places 0 to 2 whichever town is chosen, so between renders only `isSelected`
 * differs.
 */
const townsWith = (chosen: string) =>
  ["Warszawa", "Kraków", "Szczecin"].map((title, id) => ({ id, title, isSelected: title === chosen }));
const shown = () => screen.getAllByText(/Warszawa|Kraków|Szczecin/).map(({ children }) => children[0]);

test("a row begins with what was chosen before, and stays so while the patient chooses", async () => {
  const row = (chosen: string) => (
    <ListFilters label="search.location" filterArray={townsWith(chosen)} onPressFilter={() => undefined} />
  );
  await render(row("Szczecin"));
  expect(shown()).toEqual(["Szczecin", "Warszawa", "Kraków"]);
  await screen.rerender(row("Kraków"));
  expect(shown()).toEqual(["Szczecin", "Warszawa", "Kraków"]);
});
