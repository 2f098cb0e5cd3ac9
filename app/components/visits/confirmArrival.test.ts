import { waitFor } from "@testing-library/react-native";
import { confirmArrival } from "app/components/visits/confirmArrival";
import type { Booking } from "app/core/entities/booking";
import { BookingStatus } from "app/core/enums";
import { translate } from "app/core/translate";
import { startTestApp } from "app/startTestApp";
import type { Fault } from "backend/control/Faults";

const app = startTestApp();
beforeAll(() => app.signIn());

const arrive = async (fault: Fault) => {
  const { backend } = app;
  const planned = backend.data.bookings.find(({ bookingStatus, services }) => {
    return bookingStatus === "Planned" && services[0].serviceGroup === "Stationary";
  });
  if (!planned) throw new Error("No planned visit");
  planned.present = false;
  await app.stores.bookingStore.getBookings(BookingStatus.PLANNED);
  const visit = app.stores.bookingStore.findBooking(({ id }) => id === planned.id);
  confirmArrival(visit as Booking, app.rootStore);
  backend.faults.add({ cut: true, times: 1, ...fault });
  app.pressAlertButton();
  await waitFor(() => expect(app.stores.appStore.appLoading).toBe(false));
  await waitFor(() => expect(app.shownAlert()).toBeDefined());
  return planned;
};

test.each([
  ["invites the patient to the room", "/nothing"],
  ["does so even if its answer gets lost", "/MarkPresence"],
  ["does so even if the visit can't be read anew", "/Bookings"],
])("a confirmed arrival %s", async (_, path) => {
  const { personnel, consultingRoom } = await arrive({ path, afterwards: true });
  expect(app.shownAlert()).toBe(
    `Twoje przybycie na wizytę\n(${personnel.degree} ${personnel.firstName} ${personnel.lastName}) zostało potwierdzone.`,
  );
  expect(app.stores.modalStore.alertModal?.description).toContain(`Zapraszamy pod ${consultingRoom}.\n`);
});

test.each([
  ["the server's refusal", { body: { error: true, message: "Zgłoś się do recepcji." } }, "Zgłoś się do recepcji."],
  ["a failure with words", { status: 409, body: { message: "Awaria" } }, "Awaria"],
  ["a failure without any", { status: 500 }, translate("error.somethingWentWrong")],
  ["a lost connection", { cut: true }, translate("error.somethingWentWrong")],
])("an arrival that isn't confirmed tells of %s and promises nothing", async (_, fault, message) => {
  await arrive({ path: "/MarkPresence", cut: false, ...fault });
  expect(app.shownAlert()).toBe(message);
});
