import { runInAction, when } from "mobx";
import type { Booking } from "app/core/entities/booking";
import type { FilterBadge, ScheduleSlot, Service } from "app/core/entities/search";
import { Filters, Fund } from "app/core/enums";
import { addDaysToDate, addTimeToDate } from "app/core/helpers/dates";
import { CUSTOM_DATE_FILTER_ID } from "app/search/filters/daysAndHours";
import { startSessionTests } from "app/session/testing";
import { services } from "backend/data/catalogue/services";

const PATH = "/GetScheduler";
const selfPayment: FilterBadge = { id: 0, title: "Płacę sam", payerType: Fund.PRV, isSelected: true };
const findService = (name: string) => services.find((service) => service.name === name) as unknown as Service;
const dermatologist = findService("Konsultacja dermatologa");
const paediatrician = findService("Konsultacja pediatry");

const app = startSessionTests();
const bodies = () => app.requestsTo(PATH).map(({ body }) => body as { offset: number });

const choose = (service: Service, payers: FilterBadge[] = [selfPayment]) => {
  const { filterStore } = app.stores;
  filterStore.setFilters(Filters.SERVICES, [{ ...service, title: service.name, isSelected: true }]);
  filterStore.setFilters(Filters.PAYERS, payers);
};

const search = (options = {}) => app.stores.slotStore.getSchedule(options);

beforeEach(() => {
  app.stores.authStore.setGuestAccount(true);
  choose(dermatologist);
});

test("pages on with the question of the first page, whatever is chosen meanwhile", async () => {
  const { slotStore } = app.stores;
  expect(await search({ filtersOverride: { payers: [selfPayment] } })).toBe("done");
  expect(slotStore.schedules).toHaveLength(20);
  choose(paediatrician, []);
  await slotStore.slots.loadMore();
  expect(slotStore.schedules).toHaveLength(40);
  const [first, second] = bodies();
  expect(first).toMatchObject({ serviceId: dermatologist.id, contractIds: [0], funds: ["Prv"], offset: 0 });
  expect(second).toEqual({ ...first, offset: 20 });
});

test("a count leaves the list alone, and says when there is nothing", async () => {
  const { slotStore } = app.stores;
  await search();
  const listed = slotStore.schedules;
  const nobody = [{ id: -1, title: "" }];
  expect(await search({ countOnly: true, filtersOverride: { personnel: nobody } })).toBe("done");
  expect(slotStore.scheduleTotal).toBe(0);
  expect(slotStore.schedules).toBe(listed);
});

const fromTomorrow: FilterBadge = {
  id: CUSTOM_DATE_FILTER_ID,
  title: "",
  startDate: addDaysToDate(new Date(), 1).toISOString(),
  endDate: addDaysToDate(new Date(), 20).toISOString(),
  isSelected: true,
};

test.each([
  ["fails", { status: 500 }, "failed", false],
  ["is refused", { status: 400 }, "refused", true],
])("a search that %s leaves nothing of the last one behind", async (_, fault, told, isRefused) => {
  const { slotStore } = app.stores;
  // With dates of one's own the same search asks the very same question.
  app.stores.filterStore.setFilters(Filters.DATE, [fromTomorrow]);
  await search();
  app.backend.faults.add({ path: PATH, ...fault, times: 1 });
  expect(await search()).toBe(told);
  expect(slotStore).toMatchObject({ schedules: [], scheduleTotal: 0, isTotalOutdated: true });
  expect(slotStore.scheduleRequestError).toBe(isRefused);
  expect(slotStore.isLoading).toBe(false);
  expect(await search()).toBe("done");
  expect(slotStore.scheduleRequestError).toBe(false);
});

test("a page that failed can be asked for again", async () => {
  const { slotStore } = app.stores;
  await search();
  app.backend.faults.add({ path: PATH, status: 400, times: 1 });
  await slotStore.slots.loadMore();
  expect(slotStore).toMatchObject({ scheduleRequestError: false, slots: { isLoadingMore: false } });
  await slotStore.slots.loadMore();
  expect(slotStore.schedules).toHaveLength(40);
});

test("slots whose time has come aren't offered any more, and after a night there are those from now on", async () => {
  const { slotStore } = app.stores;
  await search();
  const { schedules, scheduleTotal } = slotStore;
  const passUntil = ({ slotStart }: ScheduleSlot) => {
    jest.spyOn(Date, "now").mockReturnValue(addTimeToDate(slotStart, { minutes: 1 }).getTime());
    slotStore.dropBegun();
  };
  passUntil(schedules[9]);
  const left = schedules.filter(({ slotStart }) => slotStart > schedules[9].slotStart);
  expect([slotStore.schedules, slotStore.scheduleTotal]).toEqual([
    left,
    scheduleTotal - schedules.length + left.length,
  ]);

  passUntil(schedules[19]);
  await when(() => slotStore.schedules.length > 0);
  expect(slotStore.schedules[0].slotStart > schedules[19].slotStart).toBe(true);
  expect(bodies().at(-1)).toMatchObject({ startDate: new Date(Date.now()).toISOString(), offset: 0 });
  jest.restoreAllMocks();
});

test("a count takes the place of a search that is still running, and its loading sign goes", async () => {
  const { slotStore } = app.stores;
  app.backend.faults.add({ path: PATH, delayMs: 200, times: 1 });
  const first = search();
  expect(slotStore.isLoading).toBe(true);
  choose(paediatrician);
  expect(await search({ countOnly: true })).toBe("done");
  expect(await first).toBe("overtaken");
  expect(slotStore.isLoading).toBe(false);
  expect(slotStore.schedules).toEqual([]);
});

test("a booked visit moves to its own doctor only, even if the other dates can't be loaded", async () => {
  const { slotStore } = app.stores;
  await search();
  const [{ facility, personnel }] = slotStore.schedules;
  const booking = {
    facility,
    personnel,
    contract: { id: 0 },
    person: {},
    service: dermatologist,
  } as unknown as Booking;
  await slotStore.move(booking);
  expect(new Set(slotStore.schedules.map((slot) => slot.personnel.id))).toEqual(new Set([personnel.id]));

  app.backend.faults.add({ path: PATH, cut: true, times: 1 });
  expect(await slotStore.getSchedule()).toBe("failed");
  expect(slotStore.schedules).toEqual([]);
});

test("the popup tells how many slots its change will leave", async () => {
  const { filterStore, slotStore } = app.stores;
  await search();
  const { scheduleTotal } = slotStore;
  filterStore.setFiltersPopup(Filters.DATE);
  filterStore.preSelectFilter({ id: 1 }, Filters.DATE);
  await when(() => !slotStore.isPreCounting);
  const { preScheduleTotal } = slotStore;
  expect(preScheduleTotal).toBeLessThan(scheduleTotal);
  expect(slotStore.scheduleTotal).toBe(scheduleTotal);
  filterStore.resetPreFilter(Filters.DATE);
  await when(() => !slotStore.isPreCounting);
  expect(slotStore.preScheduleTotal).toBeGreaterThan(preScheduleTotal);
  filterStore.preSelectFilter({ id: 1 }, Filters.DATE);
  await when(() => !slotStore.isPreCounting);
  filterStore.applyPreFilters();
  await when(() => slotStore.scheduleTotal !== scheduleTotal);
  expect(slotStore.scheduleTotal).toBe(preScheduleTotal);
});

test.each([
  ["fails", { status: 500 }, "Pokaż wizyty"],
  ["is refused", { status: 400 }, "Brak wizyt o wybranych kryteriach"],
])("the popup doesn't go on with an old number when its count %s", async (_, fault, text) => {
  const { filterStore, slotStore } = app.stores;
  await search();
  filterStore.setFiltersPopup(Filters.DATE);
  app.backend.faults.add({ path: PATH, ...fault, times: 1 });
  filterStore.preSelectFilter({ id: 1 }, Filters.DATE);
  await when(() => !slotStore.isPreCounting);
  expect(filterStore.preAvailableAppointmentsText).toBe(text);
});

test("tells how far away the slots are while looking for what is near", async () => {
  const { filterStore, mapStore, slotStore } = app.stores;
  runInAction(() => {
    mapStore.locationPermissionsGranted = true;
    filterStore.selectNearbyFilter();
  });
  await search();
  expect(slotStore.schedules[0].distance).toMatch(/^\d+(\.\d)? k?m$/);
});
