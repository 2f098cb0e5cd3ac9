import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { PagedListView } from "app/components/lists/PagedListView";
import { Text } from "app/components/texts/Text";
import { PagedList } from "app/core/PagedList";

type Entry = { id: number };

const ROW = 100;

/** What the next page brings; a failure when there is nothing. */
let answer: number[] | undefined;
const fetchPage = jest.fn(async () => {
  if (!answer) throw new Error("server");
  return { data: answer.map((id) => ({ id })), total: answer.length ? 4 : 0 };
});

const draw = async () => {
  const list = new PagedList<Entry, null>({ fetchPage, pageSize: 2 });
  await render(
    <PagedListView
      testID="rows"
      list={list}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <Text text={`Wynik ${item.id}`} />}
      onRefresh={() => list.load(null)}
    />,
  );
  await act(() => list.load(null));
  return list;
};
/** The window holds the rows that are there. */
const layOut = async () => {
  const rows = screen.getAllByText(/Wynik/);
  for (const [index, row] of rows.entries()) {
    const layout = { x: 0, y: index * ROW, width: 300, height: ROW };
    await fireEvent(row.parent ?? row, "layout", { nativeEvent: { layout } });
  }
  const size = { width: 300, height: rows.length * ROW };
  await fireEvent(screen.getByTestId("rows"), "contentSizeChange", size.width, size.height);
  await fireEvent.scroll(screen.getByTestId("rows"), {
    nativeEvent: { contentOffset: { x: 0, y: 0 }, layoutMeasurement: size, contentSize: size },
  });
};
const shown = () => screen.getAllByText(/./).map(({ children }) => children[0]);
const scrollToEnd = () => fireEvent(screen.getByTestId("rows"), "endReached");
const pull = () => act(() => screen.getByTestId("rows").props.refreshControl.props.onRefresh());
const tryAgain = () => fireEvent.press(screen.getByText("Spróbuj ponownie"));

beforeEach(() => {
  fetchPage.mockClear();
});

test("a page that doesn't come is asked for again by the patient alone", async () => {
  answer = [1, 2];
  await draw();
  answer = undefined;
  await scrollToEnd();
  expect(shown()).toEqual(["Wynik 1", "Wynik 2", "Nie udało się wczytać listy.", "Spróbuj ponownie"]);
  await scrollToEnd();
  expect(fetchPage).toHaveBeenCalledTimes(2);
  answer = [3, 4];
  await tryAgain();
  expect(shown()).toEqual(["Wynik 1", "Wynik 2", "Wynik 3", "Wynik 4"]);
});

test("a refresh that fails says so above the rows, where the patient is", async () => {
  answer = [1, 2];
  await draw();
  answer = undefined;
  await pull();
  expect(shown()).toEqual(["Nie udało się odświeżyć listy.", "Spróbuj ponownie", "Wynik 1", "Wynik 2"]);
  answer = [5, 1];
  await tryAgain();
  expect(shown()).toEqual(["Wynik 5", "Wynik 1"]);
});

test("whoever saw the end while the list was being refreshed gets the next page all the same", async () => {
  answer = [1, 2];
  const list = await draw();
  const refreshed = Promise.withResolvers<Awaited<ReturnType<typeof fetchPage>>>();
  fetchPage.mockReturnValueOnce(refreshed.promise);
  await act(async () => {
    list.refresh();
  });
  await layOut();
  answer = [3, 4];
  await act(async () => refreshed.resolve({ data: [{ id: 1 }, { id: 2 }], total: 4 }));
  await screen.findByText("Wynik 4");
  expect(shown()).toEqual(["Wynik 1", "Wynik 2", "Wynik 3", "Wynik 4"]);
});

test("an empty list is told from one that couldn't be loaded", async () => {
  answer = undefined;
  await draw();
  expect(shown()).toEqual(["Nie udało się wczytać listy.", "Spróbuj ponownie"]);
  answer = [];
  await tryAgain();
  expect(shown()).toEqual(["Na razie nic tu nie ma"]);
  answer = undefined;
  await pull();
  expect(shown()).not.toContain("Na razie nic tu nie ma");
});

test("a page without anything to show, of a list that goes on, brings the next one", async () => {
  const pages = [[], [], [5]];
  const list = new PagedList<Entry, null>({
    fetchPage: async () => ({ data: (pages.shift() ?? []).map((id) => ({ id })), total: 6 }),
    pageSize: 2,
  });
  await render(<PagedListView list={list} renderItem={({ item }) => <Text text={`Wynik ${item.id}`} />} />);
  await act(() => list.load(null));
  expect(await screen.findByText("Wynik 5")).toBeTruthy();
});
