import { dermatologist, startBookingTests } from "app/booking/testing";

const PATH = "/booking/v1/bookings";

let app: Awaited<ReturnType<typeof startBookingTests>>;
beforeAll(async () => {
  app = await startBookingTests();
});
beforeEach(() => app.startAnew());
afterAll(() => app.server.close());

/** Presses "book" for the first free slot, and tells what followed. */
const pressBook = async (request?: Parameters<typeof app.stores.scheduleStore.bookSchedule>[0]) => {
  const [slot] = request ? [] : await app.findSlots(dermatologist);
  const wanted = request ?? app.toRequest(slot, dermatologist);
  const steps = { onSuccess: jest.fn(), onFailure: jest.fn() };
  await app.stores.scheduleStore.bookSchedule(wanted, steps.onSuccess, steps.onFailure);
  return { wanted, bookedId: steps.onSuccess.mock.calls[0]?.[0], failure: steps.onFailure.mock.calls[0]?.[0] };
};

const attempts = () => app.requestsTo(PATH).filter(({ method }) => method === "POST");

test("books, and the cart has it", async () => {
  const { bookedId } = await pressBook();
  expect(app.held(bookedId)).toMatchObject({ bookingStatus: "Cart" });
});
