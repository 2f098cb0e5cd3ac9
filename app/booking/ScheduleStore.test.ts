import { when } from "mobx";
import { dermatologist, startBookingTests } from "app/booking/testing";
import type { NewBookingRequest } from "app/core/entities/booking";
import { Filters } from "app/core/enums";
import { addDaysToDate } from "app/core/helpers/dates";
import { translate } from "app/core/translate";
import { keyOfSlot } from "app/search/SlotStore";
import type { InternalReferral } from "backend/data/records/referrals";

const PATH = "/booking/v1/bookings";
const ZOFIA = 10402;
const LOST = { method: "POST", path: PATH, cut: true, times: 1 };

const app = startBookingTests();
let wanted: NewBookingRequest;
let referralId: number;

beforeEach(async () => {
  const [slot] = await app.findSlots(dermatologist);
  wanted = app.toRequest(slot, dermatologist);
  const isOpen = ({ bookingServiceId, usedFor }: InternalReferral) => bookingServiceId === dermatologist.id && !usedFor;
  referralId = app.backend.data.internalReferrals.find(isOpen)?.id ?? 0;
});

const pressBook = async (request = wanted) => (await app.stores.scheduleStore.bookSchedule(request))?.id;

const sent = () => app.requestsTo(PATH).map(({ body }) => body as NewBookingRequest);
const booked = () =>
  app.backend.data.bookings.filter(({ startTime, subClinic }) => {
    return startTime === wanted.startTime && subClinic.id === wanted.subClinicId;
  });

test("a press books once, however often it comes, and the cart knows", async () => {
  const [first, second] = await Promise.all([pressBook(), pressBook()]);
  expect([first, second]).toEqual([booked()[0].id, undefined]);
  expect(sent()).toHaveLength(1);
  await when(() => app.stores.bookingStore.bookingsCart.some(({ id }) => id === first));
});

describe("a booking without an answer", () => {
  test.each([
    ["none at all", LOST],
    ["one that names no visit", { path: PATH, body: {}, times: 1 }],
  ])("that has come about counts as booked: %s", async (_, answer) => {
    app.backend.faults.add({ ...answer, afterwards: true });
    expect(await pressBook()).toBe(booked()[0].id);
  });

  test("isn't repeated before it is known what became of it", async () => {
    app.backend.faults.add({ ...LOST, afterwards: true });
    app.backend.faults.add({ path: "/Bookings", cut: true });
    expect(await pressBook()).toBeUndefined();
    expect(app.shownAlert()).toContain("Nie wiemy, czy wizyta jest już umówiona");
    expect(await pressBook()).toBeUndefined();

    app.backend.faults.clear();
    // The patient may have changed the number since.
    const phoneToContact = "600700800";
    expect(await pressBook({ ...wanted, phoneToContact })).toBe(booked()[0].id);
    expect(booked()).toMatchObject([{ phoneToContact }]);
  });

  test("says nothing of the same time for somebody else", async () => {
    app.backend.faults.add({ ...LOST, afterwards: true });
    app.backend.faults.add({ path: "/Bookings", cut: true });
    await pressBook();
    app.backend.faults.clear();
    expect(await pressBook({ ...wanted, userId: ZOFIA })).toBeUndefined();
  });

  test("isn't taken for a relative's visit at the same minute", async () => {
    await pressBook({ ...wanted, userId: ZOFIA });
    app.backend.faults.add(LOST);
    expect(await pressBook()).toBeUndefined();
  });

  test("that has never arrived is sent again at the next press, with its referral", async () => {
    app.backend.faults.add(LOST);
    expect(await pressBook({ ...wanted, referralInternalId: referralId })).toBeUndefined();
    expect(await pressBook()).toBe(booked()[0].id);
    expect(sent().map(({ referralInternalId }) => referralInternalId)).toEqual([referralId, referralId]);
  });
});

const wrappedRefusal = `Error: {"message":"${translate("error.bookingErrorSlotUnavailable")}"}`;
const slotGone = "Nie możemy umówić wizyty w podanym terminie - skontaktuj się z naszą infolinią";

test.each([
  ["the slot is gone", undefined, 0, slotGone],
  ["the same from a failing server", wrappedRefusal, 500, slotGone],
  ["words of the server", { message: "Masz już wizytę tego dnia" }, 422, "Masz już wizytę tego dnia"],
  ["words in other text", 'Error: {"message":"Limit wyczerpany"}', 422, "Limit wyczerpany"],
  ["no words", {}, 422, "Ups, coś poszło nie tak..."],
])("a refusal is explained: %s", async (_, body, status, title) => {
  if (body) app.backend.faults.add({ path: PATH, status, body });
  else app.backend.data.rivals = 1;
  expect(await pressBook()).toBeUndefined();
  expect(app.shownAlert()).toContain(title);
  expect(app.stores.scheduleStore.isBooking).toBe(false);
});

test("a slot that is freed between two pages makes no other come twice", async () => {
  const { bookingStore, filterStore, slotStore } = app.stores;
  filterStore.setFilters(Filters.SERVICES, [{ ...dermatologist, title: "", isSelected: true }]);
  const endDate = addDaysToDate(wanted.startTime, 14).toISOString();
  filterStore.setFilters(Filters.DATE, [{ id: 1, title: "", startDate: wanted.startTime, endDate, isSelected: true }]);
  const bookedId = await pressBook();
  await slotStore.getSchedule();
  await bookingStore.deleteBooking(Number(bookedId));
  await slotStore.slots.loadMore();
  const keys = slotStore.schedules.map(keyOfSlot);
  expect([keys.length, new Set(keys).size]).toEqual([39, 39]);
});
