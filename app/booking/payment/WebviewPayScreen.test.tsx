import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { WebviewPayScreen } from "app/booking/payment/WebviewPayScreen";
import { startBookingTests } from "app/booking/testing";
import type { Booking } from "app/core/entities/booking";
import { goBack, navigate, openBesides } from "app/core/navigation/navigationService";
import { nothing, prepareStack, shownRoute } from "app/core/navigation/testing";

jest.mock("app/platform/webView", () => ({ WebView: "WebView" }));
jest.mock("app/core/helpers/timing", () => ({
  ...jest.requireActual("app/core/helpers/timing"),
  delay: async () => {},
}));

const OPERATOR = "https://platnosci.test";
const PORTAL = "https://portal.zel.test";

const renderStack = prepareStack({
  HomeMenu: nothing,
  ScheduleCart: nothing,
  PayU: { screen: WebviewPayScreen },
  ScheduleResult: nothing,
});

const app = startBookingTests();
let ids: number[];

beforeEach(async () => {
  ids = [await app.book(), await app.book()];
  const visits = ["Morfologia", "USG"].map((name, position) => ({
    id: ids[position],
    linkToPay: `${OPERATOR}/${name}`,
    service: { name },
  }));
  app.stores.bookingStore.setBookingsUnpaid(visits as unknown as Booking[]);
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

test("who comes back without a word has paid what the backend says", async () => {
  Object.assign(app.held(ids[0]) ?? {}, { onlinePayStatus: "Verification" });
  const comeBack = () => act(async () => page().shouldLoad({ url: `${PORTAL}/?error=501`, canGoBack: true }));
  await comeBack();
  await waitFor(() => expect(page().uri).toBe(`${OPERATOR}/USG`));
  await comeBack();
  await waitFor(() => expect(shownRoute()).toBe("ScheduleCart"));
  expect(app.shownAlert()).toBeUndefined();
});

test.each([
  [
    "before the backend knows of the payment",
    () => Object.assign(app.held(ids[0]) ?? {}, { onlinePayStatus: "Initiated" }),
  ],
  ["while the backend can't be reached", () => app.backend.faults.add({ path: "/Bookings", cut: true })],
])("who comes back %s is told not to pay twice", async (_, change) => {
  change();
  await act(async () => page().shouldLoad({ url: `${PORTAL}/`, canGoBack: true }));
  await waitFor(() => expect(app.shownAlert()).toContain("nie płać drugi raz"));
  expect(shownRoute()).toBe("ScheduleCart");
});

test.each(["NotInitiated", "Initiated", "Verification"] as const)(
  "who leaves while the backend is asked stays where they are: %s",
  async (onlinePayStatus) => {
    for (const id of ids) Object.assign(app.held(id) ?? {}, { onlinePayStatus });
    await finish("Pending");
    const letGo = app.holdAnswers("/Bookings");
    await act(async () => page().shouldLoad({ url: `${PORTAL}/`, canGoBack: true }));
    await fireEvent.press(screen.getByRole("button", { name: "Wróć" }));
    expect(shownRoute()).toBe("ScheduleCart");
    await act(letGo);
    await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
    expect([shownRoute(), app.shownAlert()]).toEqual(["ScheduleCart", undefined]);
    // By them the cart knows whom to tell of it.
    expect(app.stores.bookingStore.bookingsUnpaid).toHaveLength(2);
  },
);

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
