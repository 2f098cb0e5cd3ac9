import type { Personnel } from "app/core/entities/search";
import { ToggleMode } from "app/core/enums";
import { consoleDev } from "app/core/helpers/consoleDev";

const isIncluded = <Item>(items: readonly Item[] | null | undefined, item: Item, key: keyof Item) =>
  Boolean(items?.some((other) => other[key] === item[key]));

/** For comparing whole lists, some of which hold thousands of items. */
export const valuesOf = <Item, Key extends keyof Item>(items: readonly Item[], key: Key) =>
  new Set(items.map((item) => item[key]));

export const areArraysSameById = (a: readonly { id: unknown }[], b: readonly { id: unknown }[]) =>
  a.length === b.length && a.every((item) => isIncluded(b, item, "id"));

/** Adds a page to a list, without the entries that the list already has. */
export const uniqueArrayWithPrevious = <Item>(
  newItems: readonly Item[],
  previous: readonly Item[],
  key: keyof Item,
) => {
  const known = valuesOf(previous, key);
  return [...previous, ...newItems.filter((item) => !known.has(item[key]))];
};

/** Sorts in place: the items without the member first, or last when descending. */
export const sortByProperty = <Item>(items: Item[], member: keyof Item, isDescending = false) =>
  items.sort((a, b) => (Number(Boolean(a[member])) - Number(Boolean(b[member]))) * (isDescending ? -1 : 1));

/** Made once, as that takes its time, and not before something is sorted. */
let polishOrder: Intl.Collator | undefined;

export const compareTexts = (a: unknown, b: unknown) => {
  polishOrder ??= new Intl.Collator("pl");
  return polishOrder.compare(String(a ?? "").toUpperCase(), String(b ?? "").toUpperCase());
};

/** Sorts in place. */
export const sortByKeyText = <Item>(items: Item[], member: keyof Item) =>
  items.sort((a, b) => compareTexts(a[member], b[member]));

/** Sorts in place. */
export const sortPersonnelByFullName = <Person extends Pick<Personnel, "firstName" | "lastName">>(doctors: Person[]) =>
  doctors.sort((a, b) => compareTexts(a.lastName, b.lastName) || compareTexts(a.firstName, b.firstName));

export const toggleBoolean = (value: boolean, mode: ToggleMode) => {
  if (mode === ToggleMode.SHOW) return true;
  if (mode === ToggleMode.HIDE) return false;
  if (mode === ToggleMode.TOGGLE) return !value;
  consoleDev("wrong parameter", mode);
  return value;
};
