/*
 * Checks what a press on a badge leads to in each of its states: a choice, an explanation or
 * nothing. Each case draws one badge, presses its title and compares the calls that were noted.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Filters } from "app/core/enums";
import { ListItemFilterBadge } from "app/search/components/ListItemFilterBadge";

const doctor = { id: 7, title: "Nowak Jan", filterName: Filters.PERSONNEL };

// Each case has a name, the badge, whether `onPressDisabled` is given, and the expected call. A
// doctor and a day differ when chosen: only the day can be pressed again.
test.each([
  ["a free value is chosen", doctor, true, "choose"],
  ["a chosen value stays", { ...doctor, isSelected: true }, true, undefined],
  ["a chosen day can go", { ...doctor, filterName: Filters.DATE, isSelected: true }, true, "choose"],
  ["a value that doesn't fit explains itself", { ...doctor, isDisabled: true }, true, "explain"],
  ["or does nothing where there is nothing to explain", { ...doctor, isDisabled: true }, false, undefined],
])("a press: %s", async (_, item, isExplained, expected) => {
  const pressed: string[] = [];
  await render(
    <ListItemFilterBadge
      item={item}
      onPressFilter={() => pressed.push("choose")}
      onPressDisabled={isExplained ? () => pressed.push("explain") : undefined}
    />,
  );
  await fireEvent.press(screen.getByText(item.title));
  // The whole array is compared, so a second call would fail the test as well.
  expect(pressed).toEqual(expected ? [expected] : []);
});
