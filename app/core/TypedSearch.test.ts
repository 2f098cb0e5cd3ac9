import { TypedSearch } from "app/core/TypedSearch";

test("a search follows only when the typing pauses", () => {
  jest.useFakeTimers();
  const search = jest.fn();
  const { setInputText } = new TypedSearch(search);
  setInputText("lo");
  jest.advanceTimersByTime(499);
  setInputText("lodz");
  jest.advanceTimersByTime(499);
  expect(search).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(search.mock.calls).toEqual([["lodz", true]]);
});
