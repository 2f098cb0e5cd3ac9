import { act, waitFor } from "@testing-library/react-native";
import { observer } from "mobx-react-lite";
import { goBack, navigate } from "app/core/navigation/navigationService";
import { nothing, prepareStack } from "app/core/navigation/testing";
import { useHomeLoads } from "app/home/useHomeLoads";
import { startSessionTests } from "app/session/testing";

const Home = observer(() => {
  useHomeLoads();
  return null;
});
const renderStack = prepareStack({ Home: { screen: Home }, HomeMyBooking: nothing });

const app = startSessionTests();

test("home knows at once what has come of a cancellation without an answer", async () => {
  const { bookingStore } = app.stores;
  await app.signIn();
  await renderStack();
  await waitFor(() => expect(bookingStore.bookingsPlanned.length).toBeGreaterThan(0));
  const [{ id }] = bookingStore.bookingsPlanned;
  const isShown = () => bookingStore.bookingsPlanned.some((booking) => booking.id === id);

  await act(async () => navigate("HomeMyBooking"));
  app.backend.faults.add({ method: "DELETE", path: "/booking/v1/bookings", cut: true, afterwards: true });
  app.backend.faults.add({ path: "/Bookings", cut: true });
  await act(() => bookingStore.deleteBooking(id));
  await waitFor(() => expect(bookingStore.planned.isLoading).toBe(false));
  expect(isShown()).toBe(true);

  app.backend.faults.clear();
  await act(async () => goBack());
  expect(isShown()).toBe(true);
  await act(async () => app.pressAlertButton());
  await waitFor(() => expect(isShown()).toBe(false));
});
