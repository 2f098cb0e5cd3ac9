import { areArraysSameById, sortPersonnelByFullName, uniqueArrayWithPrevious } from "app/core/helpers/lists";

const gone = { id: 2, title: "już nie w ofercie" };
const kept = { id: 3, title: "nadal w ofercie" };
const fresh = { id: 4, title: "nowy" };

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
