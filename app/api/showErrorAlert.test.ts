import { showErrorAlert } from "app/api/showErrorAlert";
import { metrics } from "app/core/theme/metrics";
import { showSystemAlert } from "app/platform/systemAlert";

jest.mock("app/platform/systemAlert");
const show = jest.mocked(showSystemAlert);

beforeEach(() => {
  show.mockClear();
  metrics.showErrorAlert = true;
});

test.each([
  ["a text", "Brak wolnych miejsc", 409, ["Błąd 409", "Brak wolnych miejsc"]],
  ["a problem record", { title: "Conflict" }, 409, ["Błąd 409", "Conflict"]],
  ["a message alone", "timeout", undefined, ["Błąd ", "timeout"]],
])("shows %s", (_, data, status, expected) => {
  showErrorAlert(data, status);
  expect(show.mock.calls[0].slice(0, 2)).toEqual(expected);
});

test("stays silent without an answer, after a 401 and for patients", () => {
  showErrorAlert("", 500);
  showErrorAlert("Unauthorized", 401);
  metrics.showErrorAlert = false;
  showErrorAlert("Brak wolnych miejsc", 409);
  expect(show).not.toHaveBeenCalled();
});
