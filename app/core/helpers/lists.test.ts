import { previousSelectedWithNewAndDisabled, sortBySelectedAndDisabledProps } from "app/core/helpers/filterBadges";
import { areArraysSameById, sortPersonnelByFullName, uniqueArrayWithPrevious } from "app/core/helpers/lists";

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

test("a page that repeats entries adds only the new ones", () =>
  expect(uniqueArrayWithPrevious([kept, fresh], [gone, kept], "id")).toEqual([gone, kept, fresh]));

test.each([
  [[], [], true],
  [[{ id: 1 }, { id: 2 }], [{ id: 2 }, { id: 1 }], true],
  [[{ id: 1 }], [{ id: 2 }], false],
  [[{ id: 1 }], [{ id: 1 }, { id: 2 }], false],
])("compares the ids of %j and %j", (a, b, expected) => expect(areArraysSameById(a, b)).toBe(expected));

test("sorts doctors as a Polish register does", () => {
  const doctors = ["Żak Jan", "łuczak Ewa", "Zając Jan", "Lis Jan", "ŁUCZAK Adam"].map((name) => {
    const [lastName, firstName] = name.split(" ");
    return { lastName, firstName };
  });
  expect(sortPersonnelByFullName(doctors).map(({ lastName }) => lastName)).toEqual([
    "Lis",
    "ŁUCZAK",
    "łuczak",
    "Zając",
    "Żak",
  ]);
});
