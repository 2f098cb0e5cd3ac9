import "app/insideParts";
import { act, fireEvent, screen } from "@testing-library/react-native";
import { WebviewPayScreen } from "app/booking/payment/WebviewPayScreen";
import type { Booking } from "app/core/entities/booking";
import { goBack, navigate, openBesides } from "app/core/navigation/navigationService";
import { nothing, prepareStack, shownRoute } from "app/core/navigation/testing";
import { rootStore } from "app/rootStoreInstance";

jest.mock("app/platform/webView", () => ({ WebView: "WebView" }));

const OPERATOR = "https://platnosci.test";

const renderStack = prepareStack({
  HomeMenu: nothing,
  ScheduleCart: nothing,
  PayU: { screen: WebviewPayScreen },
  ScheduleResult: nothing,
});

beforeEach(async () => {
  const visits = ["Morfologia", "USG"].map((name) => ({
    id: name,
    linkToPay: `${OPERATOR}/${name}`,
    service: { name },
  }));
  rootStore.stores.bookingStore.setBookingsUnpaid(visits as unknown as Booking[]);
  await renderStack();
  await act(async () => navigate("ScheduleCart", { accountId: undefined }));
  await act(async () => navigate("PayU"));
});

const page = () => screen.getByTestId("payment").props;
/** Pages that send the patient on by way of others tell the end more than once. */
const finish = (status: string) =>
  act(async () => {
    const { shouldLoad } = page();
    for (const step of [1, 2]) shouldLoad({ url: `${OPERATOR}/koniec?status=${status}&step=${step}`, canGoBack: true });
  });

test.each([
  ["Pending", "ScheduleResult"],
  ["Fail", "ScheduleCart"],
])("each visit is paid in its turn, and the last one decides: %s", async (status, route) => {
  await finish("Pending");
  expect([shownRoute(), page().uri]).toEqual(["PayU", `${OPERATOR}/USG`]);
  await finish(status);
  expect(shownRoute()).toBe(route);
});

test("a payment that fails under what a message has opened ends there, and not the message", async () => {
  await finish("Pending");
  const { shouldLoad } = page();
  await act(async () => openBesides("ScheduleResult", { accountId: undefined }));
  await act(async () => shouldLoad({ url: `${OPERATOR}/koniec?status=Fail`, canGoBack: true }));
  expect(shownRoute()).toBe("ScheduleResult");
  await act(async () => goBack());
  expect(shownRoute()).toBe("ScheduleCart");
});

test("the way back from the terms leads to the payment", async () => {
  const readOn = jest.fn();
  page().viewRef.current = { goBack: readOn };
  page().onAddress({ url: `${OPERATOR}/terms-and-conditions-of-payments` });
  const press = () => fireEvent.press(screen.getByRole("button", { name: "Wróć" }));
  await press();
  expect([readOn.mock.calls.length, shownRoute()]).toEqual([1, "PayU"]);
  await press();
  expect(shownRoute()).toBe("ScheduleCart");
});
