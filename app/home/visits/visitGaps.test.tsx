import { act, fireEvent, screen } from "@testing-library/react-native";
import { navigate } from "app/core/navigation/navigationService";
import { nothing, prepareStack, press, shownRoute } from "app/core/navigation/testing";
import { HomeBookingFuture } from "app/home/visits/HomeBookingFuture";
import { HomeMyBookingScreen } from "app/home/visits/HomeMyBookingScreen";
import { startSessionTests } from "app/session/testing";

const renderStack = prepareStack({
  HomeMenu: nothing,
  HomeMyBooking: { screen: HomeMyBookingScreen },
  HomeBookingFuture: { screen: HomeBookingFuture },
  FiltersSchedule: nothing,
});

const app = startSessionTests();

const expectNoGap = () =>
  expect(screen.queryAllByText(/undefined|null|NaN|Nie udało się pokazać|nie udało się pokazać/)).toEqual([]);

test.each(["contract", "person", "personnel", "facility", "subClinic", "phoneToContact", "services"] as const)(
  "a visit without its %s keeps its place, opens, and can be moved or cancelled",
  async (gap) => {
    const { modalStore } = app.stores;
    const visit = app.backend.data.bookings.find(({ contract, bookingStatus }) => {
      return bookingStatus === "Planned" && contract.type === "Prv";
    });
    if (!visit) throw new Error("No visit to come is paid by the patient");
    visit.unnoted = [gap];
    const name = gap === "services" ? "Wizyta" : visit.services[0].name;
    await app.signIn();
    await app.stores.authStore.profile.getUserDataPackage();
    await renderStack();
    await act(async () => navigate("HomeMyBooking", { archivalTypeKey: 1 }));
    await screen.findByText(name);
    expectNoGap();

    await press(new RegExp(`^Anuluj wizytę: ${name}`));
    expect(modalStore.isVisibleCancelBookingModal).toBe(true);
    modalStore.setVisibleCancelBookingModal(false);

    await fireEvent.press(screen.getByText(name));
    expect(shownRoute()).toBe("HomeBookingFuture");
    expect(screen.getAllByText(name)).not.toEqual([]);
    expectNoGap();

    await act(async () => navigate("HomeMyBooking", { archivalTypeKey: 1 }));
    await press(new RegExp(`^Zmień termin: ${name}`));
    if (gap === "services") expect(app.shownAlert()).toMatch(/infolini/);
    else expect(shownRoute()).toBe("FiltersSchedule");
  },
);
