import type { FilterBadge } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { isAny, newChoice, press, withList, withNearby } from "app/search/filters/choice";
import { joinAnswer } from "app/search/filters/rules";

/** A letter for each badge, in capitals while it is chosen and with a minus while it is disabled. */
const badges = (text: string): FilterBadge[] =>
  text.split(" ").map(([letter, isDisabled]) => ({
    id: letter.toLowerCase().charCodeAt(0),
    title: letter.toLowerCase(),
    isSelected: letter !== letter.toLowerCase(),
    isDisabled: Boolean(isDisabled),
  }));

const textOf = (list: FilterBadge[]) =>
  list
    .map(({ title, isSelected, isDisabled }) => (isSelected ? title.toUpperCase() : title) + (isDisabled ? "-" : ""))
    .join(" ");

const [a, b, gone] = badges("a b x");
const any = { id: 0, isAny: true };

test.each([
  ["the first one", "a b", a, false, "A b"],
  ["another one", "A b", b, false, "A B"],
  ["another one of a single kind", "A b", b, true, "a B"],
  ["one of two", "A B", b, false, "A b"],
  ["the last one", "A b", a, false, "a b"],
  ["the last one of a single kind", "A b", a, true, "A b"],
  ["any", "A B", any, true, "a b"],
  ["one that the list has lost", "A b", gone, true, "A b"],
])("a press on %s", (_, before, badge, isSingle, after) => {
  const payers = withList(newChoice(), Filters.PAYERS, badges(before));
  expect(textOf(press(payers, Filters.PAYERS, badge, isSingle).lists.payers)).toBe(after);
});

test("near me takes the place of the towns, until a town or any town is chosen", () => {
  const towns = withList(
    newChoice(),
    Filters.LOCATION,
    badges("A b").map((town) => ({ ...town, name: town.title })),
  );
  const nearby = withNearby(towns);
  expect([nearby.isNearby, textOf(nearby.lists.location), isAny(nearby, Filters.LOCATION)]).toEqual([
    true,
    "a b",
    false,
  ]);
  expect(press(nearby, Filters.LOCATION, b, true).isNearby).toBe(false);
  const anywhere = press(nearby, Filters.LOCATION, any, true);
  expect([anywhere.isNearby, isAny(anywhere, Filters.LOCATION)]).toEqual([false, true]);
});

test.each([
  ["keeps what is chosen in front, offered or not", "b d", undefined, "A B d"],
  ["lists what doesn't go with the rest of the choice last, and disabled", "b c d", "b d", "A B d c-"],
])("an answer %s", (_, offered, fitting, after) => {
  const list = joinAnswer(badges("A B c"), badges(offered), fitting ? badges(fitting) : undefined);
  expect(textOf(list)).toBe(after);
});
