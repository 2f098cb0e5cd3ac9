import { waitFor } from "@testing-library/react-native";
import { dermatologist, startBookingTests } from "app/booking/testing";
import { CancelBookingRoute, Loadings } from "app/core/enums";
import { delay } from "app/core/helpers/timing";
import { demoAccounts } from "backend/data/demoAccounts";

const VISITS = "/booking/v1/bookings";
const app = startBookingTests();

const findSlot = async () => app.toRequest((await app.findSlots(dermatologist))[0], dermatologist);
const readVisit = async () => {
  const { bookingStore } = app.stores;
  const id = await app.book();
  await waitFor(() => expect(bookingStore.cart.items).toMatchObject([{ id }]));
  return bookingStore.cart.items[0];
};

test.each([
  [
    "books a visit",
    VISITS,
    async () => {
      const slot = await findSlot();
      return () => app.stores.scheduleStore.bookSchedule(slot);
    },
  ],
  [
    "moves a visit",
    VISITS,
    async () => {
      const [visit, slot] = [await readVisit(), await findSlot()];
      return () => app.stores.bookingStore.changeBooking(slot, visit);
    },
  ],
  [
    "cancels a visit",
    VISITS,
    async () => {
      const { bookingStore, modalStore } = app.stores;
      bookingStore.onPressCancelBooking({ ...(await readVisit()), autoCancelTime: 0 }, CancelBookingRoute.DETAILS);
      return () => modalStore.cancelBookingModal?.onPressYes();
    },
  ],
  [
    "sends a photo of the skin",
    "/DermaAnalysis",
    async () => () => app.stores.myDocumentsStore.uploadDermaAnalysisDocument("aGVq", "skin.jpg", 10401),
  ],
])("who signs out leaves nothing to the next person: %s", async (_, path, prepare) => {
  const { appStore, authStore, modalStore } = app.stores;
  const change = await prepare();
  app.backend.requests.clear();
  app.backend.faults.add({ path, delayMs: 100 });
  change();
  await waitFor(() => expect(app.requestsTo(path)).toHaveLength(1));
  authStore.logout();
  await app.signIn(demoAccounts.undeclared);
  await delay(150);
  expect(modalStore).toMatchObject({ isVisibleModal: false, isVisibleNotice: false, alertModal: undefined });
  expect(Object.values(Loadings).filter((flag) => appStore[flag])).toEqual([]);
});
