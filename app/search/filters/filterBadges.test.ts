import { previousSelectedWithNewAndDisabled, sortBySelectedAndDisabledProps } from "app/search/filters/filterBadges";

const selected = { id: 1, title: "wybrany", isSelected: true };
const gone = { id: 2, title: "już nie w ofercie" };
const kept = { id: 3, title: "nadal w ofercie" };
const fresh = { id: 4, title: "nowy" };

test("a new list keeps the choices on top, disables what is gone and adds what is new", () => {
  const previous = [gone, selected, kept];
  expect(previousSelectedWithNewAndDisabled(previous, [fresh, kept, selected], [selected])).toEqual([
    selected,
    { ...gone, isDisabled: true, isSelected: false },
    { ...kept, isDisabled: false },
    fresh,
  ]);
  expect(previous).toEqual([gone, selected, kept]);
});

test("selected items come first and disabled ones last, each group in its order", () => {
  const items = [
    { id: 1, isDisabled: true },
    { id: 2 },
    { id: 3, isSelected: true, isDisabled: true },
    { id: 4 },
    selected,
  ];
  expect(sortBySelectedAndDisabledProps(items).map(({ id }) => id)).toEqual([1, 3, 2, 4, 1]);
  expect(items[0].id).toBe(1);
});
