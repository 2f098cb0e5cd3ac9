import { runInAction, when } from "mobx";
import { SELF_PAYMENT_ID } from "app/core/constants";
import type { AccountOption } from "app/core/entities/account";
import type { FilterBadge, Personnel, ScheduleSlot, Service } from "app/core/entities/search";
import { Filters, Fund } from "app/core/enums";
import { valuesOf } from "app/core/helpers/lists";
import { getPosition, requestLocationPermission } from "app/platform/location";
import type { SearchPreset } from "app/search/presets";
import { servicesApi } from "app/search/servicesApi";
import { startSessionTests } from "app/session/testing";
import { facilities } from "backend/data/catalogue/facilities";
import { type Service as BackendService, findService, services } from "backend/data/catalogue/services";
import { findSubClinics } from "backend/data/catalogue/subClinics";
import { demoAccounts } from "backend/data/demoAccounts";

jest.mock("app/platform/location");

const { DATE, FACILITIES, LOCATION, PAYERS, PERSONNEL, SERVICES, TIME } = Filters;
const DERMATOLOGIST = 509;
const FAMILY_DOCTOR = 5137;
const SURGEON = 1024;
const FAMILY_SUBSCRIPTION = 2150;
const any = { id: 0, isAny: true };
const [{ doctor: familyDoctor }] = findSubClinics(findService(FAMILY_DOCTOR) as BackendService, ["Abo"], {});

const app = startSessionTests();

const isSettled = () => when(() => !app.stores.slotStore.isLoading);
const press = async (kind: Filters, badge: Pick<FilterBadge, "id" | "nearbyFilter">) => {
  await app.stores.filterStore.pressFilter(badge, kind);
  await isSettled();
};
const startSearch = async (serviceId = DERMATOLOGIST) => {
  await press(SERVICES, { id: serviceId });
  await press(PAYERS, app.stores.filterStore.badgesOf(Filters.PAYERS)[0]);
};
const onMap = async (badge: FilterBadge) => {
  await app.stores.filterStore.pressOnMap(badge, app.stores.filterStore.countSlots);
  await isSettled();
};
const titles = (badges: FilterBadge[]) => badges.map(({ title }) => title);
const town = (name: string) => {
  const found = app.stores.filterStore.badgesOf(Filters.LOCATION).find(({ title }) => title === name);
  if (!found) throw new Error(`${name} isn't offered`);
  return found;
};
const actFor = (isWanted: (account: AccountOption) => boolean) => {
  const { accountStore, filterStore } = app.stores;
  filterStore.searchFor(accountStore.allRealAccounts.find(isWanted)?.id);
};

const loadProfile = () => app.stores.authStore.profile.getUserData();

beforeEach(async () => {
  await app.signIn();
  await loadProfile();
  await app.stores.filterStore.getServices();
});

test("every choice narrows the lists and the number of slots, which is that of the list", async () => {
  const { filterStore, slotStore } = app.stores;
  await startSearch();
  const everywhere = slotStore.scheduleTotal;
  await press(LOCATION, town("Warszawa"));
  const inWarsaw = slotStore.scheduleTotal;
  expect(new Set(filterStore.badgesOf(Filters.FACILITIES).map(({ address }) => address.city))).toEqual(
    new Set(["Warszawa"]),
  );

  await press(PERSONNEL, filterStore.badgesOf(Filters.PERSONNEL)[0]);
  const { scheduleTotal } = slotStore;
  expect([everywhere > inWarsaw, inWarsaw > scheduleTotal, scheduleTotal > 0]).toEqual([true, true, true]);
  expect(filterStore.availableAppointmentsText).toContain(`Pokaż ${scheduleTotal} `);
  expect(town("Kraków").isDisabled).toBe(true);
  await slotStore.getSchedule();
  expect(slotStore.slots.total).toBe(scheduleTotal);
});

test("the usual services are offered when it takes long to tell which the patient books", async () => {
  const { filterStore } = app.stores;
  const [own] = filterStore.badgesOf(Filters.SERVICES);
  app.backend.faults.add({ path: "/booking/v1/trends", delayMs: 3000 });
  await filterStore.getServices();
  expect([own.title, filterStore.badgesOf(Filters.SERVICES)[0].title]).toEqual([
    "Konsultacja pediatry",
    "Konsultacja internisty",
  ]);
});

test("a press shows at once, and the slots are counted when the last of quick presses has had its effect", async () => {
  const { filterStore, slotStore } = app.stores;
  await startSearch();
  const counts = app.requestsTo("/GetScheduler").length;
  app.backend.faults.add({ path: "/Facilities", delayMs: 150, times: 1 });
  const presses = [press(LOCATION, town("Warszawa")), press(LOCATION, town("Kraków"))];
  expect(titles(filterStore.selectedOf(Filters.LOCATION))).toEqual(["Kraków"]);
  expect([slotStore.isLoading, filterStore.isFooterButtonAvailable]).toEqual([true, false]);
  await Promise.all(presses);
  expect(new Set(filterStore.badgesOf(Filters.FACILITIES).map(({ address }) => address.city))).toEqual(
    new Set(["Kraków"]),
  );
  const [count, ...others] = app.requestsTo("/GetScheduler").slice(counts);
  expect(count.body).toMatchObject({ localizationId: [town("Kraków").id], countOnly: true });
  expect(others).toEqual([]);
});

test("the number of visits comes without the lists, and goes with a day that is chosen before these are there", async () => {
  const { filterStore, slotStore } = app.stores;
  await press(SERVICES, { id: DERMATOLOGIST });
  const release = app.holdAnswers("/Localizations");
  const listed = press(PAYERS, filterStore.availablePayers[0]);
  await when(() => slotStore.scheduleTotal > 0);
  const { scheduleTotal } = slotStore;
  filterStore.pressFilter(filterStore.badgesOf(DATE)[2], DATE);
  await when(() => slotStore.scheduleTotal < scheduleTotal);
  expect([slotStore.isLoading, filterStore.isFooterButtonAvailable]).toEqual([true, false]);
  await release();
  await listed;
  expect(filterStore.isFooterButtonAvailable).toBe(true);
  expect(app.requestsTo("/GetScheduler")).toHaveLength(2);
});

test.each([
  ["brings its town", (badge: FilterBadge) => press(FACILITIES, badge), ["Kraków"]],
  ["on the map leaves the others there", (badge: FilterBadge) => onMap(badge), []],
  [
    "of a link brings its town",
    ({ id }: FilterBadge) => open({ serviceId: DERMATOLOGIST, facilityId: id }),
    ["Kraków"],
  ],
])("a facility %s", async (_, choose, towns) => {
  const { filterStore } = app.stores;
  await startSearch();
  const all = filterStore.badgesOf(FACILITIES);
  await choose(all.find(({ address }) => address.city === "Kraków") as FilterBadge);
  expect(titles(filterStore.selectedOf(LOCATION))).toEqual(towns);
  expect(filterStore.badgesOf(FACILITIES).length === all.length).toBe(towns.length === 0);
  expect([town("Kraków").isDisabled, town("Warszawa").isDisabled]).toEqual([undefined, true]);
});

test.each([
  ["no contract", []],
  ["no contract that pays", [{ id: 2150, type: Fund.NONE, name: "Abonament" }]],
])("whoever has %s pays alone", async (_, contracts) => {
  const { filterStore } = app.stores;
  for (const { children } of app.backend.data.accounts) Object.assign(children[0] ?? {}, { contracts });
  await app.signIn(demoAccounts.withGaps);
  filterStore.searchFor(10481);
  expect(filterStore.badgesOf(Filters.PAYERS).map(({ title }) => title)).toEqual(["Płacę sam"]);
});

test("another service takes away the payer and the doctor of the last one", async () => {
  const { filterStore } = app.stores;
  await startSearch();
  await press(PERSONNEL, filterStore.badgesOf(Filters.PERSONNEL)[0]);
  await press(SERVICES, { id: FAMILY_DOCTOR });
  expect([filterStore.selectedOf(Filters.PAYERS), filterStore.selectedOf(Filters.PERSONNEL)]).toEqual([[], []]);
});

test("another payer asks anew what is offered, and forgets the places that went with the last one", async () => {
  const { filterStore } = app.stores;
  await startSearch();
  await press(LOCATION, town("Kraków"));
  const [, other] = filterStore.badgesOf(Filters.PAYERS);
  await press(PAYERS, other);
  expect(app.requestsTo("/Facilities").at(-1)?.query).toMatchObject({ "funds[0]": other.payerType });
  expect([filterStore.isAnyOf(Filters.LOCATION), filterStore.badgesOf(Filters.FACILITIES).length > 2]).toEqual([
    true,
    true,
  ]);
});

test("another service from the list of all starts without what went with the last one", async () => {
  const { filterStore } = app.stores;
  await startSearch();
  await press(LOCATION, town("Kraków"));
  const { data } = await servicesApi.getServiceById(FAMILY_DOCTOR);
  filterStore.chooseService(data as Service);
  expect(Object.values(filterStore.currentFilters).flat()).toMatchObject([{ id: FAMILY_DOCTOR }]);
});

test("the patient's usual facility is chosen with the payer, where it offers the service", async () => {
  const { authStore, filterStore } = app.stores;
  await startSearch(FAMILY_DOCTOR);
  const [, usual] = filterStore.badgesOf(Filters.FACILITIES);
  authStore.setUser({ favoriteFacilityId: usual.id });
  await press(PAYERS, filterStore.badgesOf(Filters.PAYERS)[1]);
  expect(titles(filterStore.selectedOf(Filters.FACILITIES))).toEqual([usual.title]);
  const worksThere = ({ facilities = [] }: Personnel) => valuesOf(facilities, "id").has(usual.id);
  expect(filterStore.badgesOf(Filters.PERSONNEL).filter((doctor) => !worksThere(doctor))).toEqual([]);
});

test("the patient's usual facility goes with the payer that it came with", async () => {
  const { authStore, filterStore, slotStore } = app.stores;
  await startSearch(FAMILY_DOCTOR);
  const [first, second] = filterStore.availablePayers;
  const usual = filterStore.badgesOf(Filters.FACILITIES)[1];
  authStore.setUser({ favoriteFacilityId: usual.id });
  await press(PAYERS, second);
  expect(titles(filterStore.selectedOf(Filters.FACILITIES))).toEqual([usual.title]);
  authStore.setUser({ favoriteFacilityId: undefined });
  filterStore.setFiltersPopup(PAYERS);
  filterStore.preSelectFilter(first, PAYERS);
  await when(() => !slotStore.isPreCounting);
  const { preScheduleTotal } = slotStore;
  filterStore.applyPreFilters();
  await isSettled();
  expect(filterStore.currentFilters).toMatchObject({ location: [], facilities: [] });
  expect(slotStore.scheduleTotal).toBe(preScheduleTotal);
});

test("the popup tells the number of the list again once all is as before, but not while the list is renewed", async () => {
  const { filterStore, slotStore } = app.stores;
  await startSearch();
  await press(LOCATION, town("Kraków"));
  const { scheduleTotal } = slotStore;
  const [, other] = filterStore.badgesOf(Filters.SERVICES).filter(({ id }) => id !== DERMATOLOGIST);
  filterStore.setFiltersPopup(SERVICES);
  filterStore.preSelectFilter(other, SERVICES);
  filterStore.preSelectFilter({ id: DERMATOLOGIST }, SERVICES);
  expect([slotStore.isPreCounting, slotStore.preScheduleTotal]).toEqual([false, scheduleTotal]);

  filterStore.setFiltersPopup(LOCATION);
  filterStore.preSelectFilter(town("Warszawa"), LOCATION);
  await when(() => !slotStore.isPreCounting);
  filterStore.applyPreFilters();
  filterStore.setFiltersPopup(LOCATION);
  expect(slotStore.isPreCounting).toBe(true);
  await when(() => !slotStore.isPreCounting);
  expect(slotStore.preScheduleTotal).toBe(slotStore.scheduleTotal);
});

test("a patient isn't taken for a guest, who pays alone, before the profile tells who can pay", async () => {
  const { authStore, filterStore } = app.stores;
  authStore.setUser({ linkedAccounts: undefined });
  await press(SERVICES, { id: DERMATOLOGIST });
  expect(filterStore.badgesOf(Filters.PAYERS)).toEqual([]);
  await loadProfile();
  expect(titles(filterStore.badgesOf(Filters.PAYERS))).toEqual([
    "Abonament Rodzinny Komfort",
    "Pakiet indywidualny",
    "Płacę sam",
  ]);
  expect(titles(filterStore.selectedOf(Filters.SERVICES))).toEqual(["Konsultacja dermatologa"]);
});

test("whoever the visit is for next starts with an empty search and pays with contracts of their own", async () => {
  const { filterStore, slotStore } = app.stores;
  await startSearch();
  await press(DATE, { id: 2 });
  actFor(({ firstName }) => firstName === "Jan");
  expect(Object.values(filterStore.currentFilters).flat()).toEqual([]);
  expect(slotStore.scheduleTotal).toBe(0);
  await press(SERVICES, { id: FAMILY_DOCTOR });
  expect(filterStore.badgesOf(Filters.PAYERS).map(({ title, isDisabled }) => [title, isDisabled])).toEqual([
    ["Abonament Rodzinny Komfort", undefined],
    ["Płacę sam", undefined],
    ["NFZ", true],
  ]);
});

test("near me finds visits around, and sorts the facilities by distance, until a town is chosen", async () => {
  const { filterStore, mapStore, slotStore } = app.stores;
  await startSearch();
  await press(LOCATION, town("Kraków"));
  runInAction(() => {
    mapStore.locationPermissionsGranted = true;
    mapStore.userCurrentLocation = { latitude: 54.35, longitude: 18.65, heading: null };
  });
  await filterStore.selectNearbyFilter();
  expect(filterStore.badgesOf(Filters.FACILITIES)[0]).toMatchObject({
    address: { city: "Gdańsk" },
    titleRightText: /k?m$/,
  });
  expect(titles(filterStore.selectedFiltersSchedule.map(({ filterBadge }) => filterBadge))).toContain("Blisko mnie");
  const around = valuesOf(filterStore.nearestFacilities, "id");
  const worksFarAway = ({ facilities = [] }: Personnel) => valuesOf(facilities, "id").isDisjointFrom(around);
  expect(filterStore.badgesOf(Filters.PERSONNEL).filter(worksFarAway)).toEqual([]);
  await slotStore.getSchedule();
  const towns = slotStore.schedules.map(({ facility }) => facility.address.city);
  expect(["Gdańsk", "Gdynia"]).toEqual(expect.arrayContaining(towns));
  await press(LOCATION, any);
  expect([filterStore.isNearbyFilter, filterStore.badgesOf(Filters.FACILITIES)[0].titleRightText]).toEqual([
    false,
    undefined,
  ]);
});

const standIn = (city: string) => {
  const { latitude = 0, longitude = 0 } = facilities.find(({ address }) => address.city === city)?.address ?? {};
  runInAction(() => {
    app.stores.mapStore.locationPermissionsGranted = true;
    app.stores.mapStore.userCurrentLocation = { latitude, longitude, heading: null };
  });
};

const worksIn = (isPlace: (facility: (typeof facilities)[number]) => boolean) => {
  const ids = valuesOf(facilities.filter(isPlace), "id");
  return ({ facilities: places = [] }: Personnel) => !valuesOf(places, "id").isDisjointFrom(ids);
};

const payWith = async (position: number) => {
  const { filterStore } = app.stores;
  filterStore.setFiltersPopup(PAYERS);
  filterStore.preSelectFilter(filterStore.badgesOf(Filters.PAYERS)[position], PAYERS);
  await when(() => !app.stores.slotStore.isPreCounting);
  const { preScheduleTotal } = app.stores.slotStore;
  filterStore.applyPreFilters();
  await isSettled();
  return preScheduleTotal;
};

test("near me begins with the facility in which the patient stands, or with the nearest for another payer", async () => {
  const { filterStore, slotStore } = app.stores;
  await startSearch(FAMILY_DOCTOR);
  await press(PAYERS, { id: SELF_PAYMENT_ID });
  standIn("Olsztyn");
  await filterStore.selectNearbyFilter();
  await slotStore.getSchedule();
  expect(new Set(slotStore.schedules.map(({ facility }) => facility.name))).toEqual(new Set(["ZEL Olsztyn"]));

  const promised = await payWith(0);
  const near = valuesOf(filterStore.nearestFacilities, "id");
  expect([near.size > 1, promised > 0, slotStore.scheduleTotal]).toEqual([true, true, promised]);
  expect(filterStore.badgesOf(Filters.PERSONNEL).every(worksIn(({ id }) => near.has(id)))).toBe(true);
});

test.each([PERSONNEL, FACILITIES])("a press on one of the %s counts also while near me looks around", async (kind) => {
  const { filterStore } = app.stores;
  await startSearch();
  standIn("Warszawa");
  app.backend.faults.add({ path: "/Facilities", delayMs: 100, times: 1 });
  const looking = filterStore.selectNearbyFilter();
  const [pressed] = filterStore.choice.lists[kind];
  await press(kind, pressed);
  await looking;
  await isSettled();
  expect(titles(filterStore.choice.lists[kind].filter(({ isSelected }) => isSelected))).toEqual([pressed.title]);
});

test.each([
  ["another town", () => press(LOCATION, town("Kraków")), ["Kraków"]],
  ["another person", () => actFor(({ firstName }) => firstName === "Jan"), []],
])("a position that is found late changes nothing for a patient who has chosen %s", async (_, goOn, towns) => {
  const { filterStore } = app.stores;
  await startSearch();
  const position = Promise.withResolvers<Awaited<ReturnType<typeof getPosition>>>();
  jest.mocked(requestLocationPermission).mockResolvedValue(true);
  jest.mocked(getPosition).mockReturnValue(position.promise);
  const looking = press(LOCATION, { id: -1, nearbyFilter: true });
  await goOn();
  position.resolve({ latitude: 52.23, longitude: 21.01, heading: null });
  await looking;
  await isSettled();
  expect([filterStore.isNearbyFilter, titles(filterStore.selectedOf(LOCATION))]).toEqual([false, towns]);
  expect(app.shownAlert()).toBeUndefined();
});

test("near me isn't chosen while nobody can tell what is near", async () => {
  const { filterStore } = app.stores;
  await startSearch();
  await press(LOCATION, town("Kraków"));
  standIn("Olsztyn");
  app.backend.faults.add({ path: "/Facilities", status: 500, times: 1 });
  await filterStore.selectNearbyFilter();
  expect([filterStore.isNearbyFilter, titles(filterStore.selectedOf(Filters.LOCATION))]).toEqual([false, ["Kraków"]]);
  expect(app.shownAlert()).toContain("coś poszło nie tak");
});

test("the popup changes a copy, which later answers leave alone, and takes over only what it shows", async () => {
  const { filterStore, slotStore } = app.stores;
  await startSearch();
  const { scheduleTotal } = slotStore;
  filterStore.setFiltersPopup(DATE);
  filterStore.preSelectFilter({ id: 1 }, DATE);
  filterStore.setFiltersPopup(LOCATION);
  filterStore.preSelectFilter(town("Kraków"), LOCATION);
  filterStore.refresh();
  await when(() => slotStore.preScheduleTotal < scheduleTotal);
  const expected = slotStore.preScheduleTotal;
  expect([titles(filterStore.selectedOf(Filters.LOCATION, true)), filterStore.isAnyOf(Filters.LOCATION)]).toEqual([
    ["Kraków"],
    true,
  ]);

  filterStore.applyPreFilters();
  await isSettled();
  expect([titles(filterStore.selectedOf(Filters.LOCATION)), filterStore.isAnyOf(Filters.DATE)]).toEqual([
    ["Kraków"],
    true,
  ]);
  expect([slotStore.scheduleTotal, slotStore.slots.total, filterStore.isFiltersPopup]).toEqual([
    expected,
    expected,
    false,
  ]);
  const searches = app.requestsTo("/GetScheduler").length;
  filterStore.setFiltersPopup(LOCATION);
  filterStore.applyPreFilters();
  expect(app.requestsTo("/GetScheduler")).toHaveLength(searches);
});

test("each badge above the slots tells its kind, as towns and doctors may have the same ids", async () => {
  const { filterStore } = app.stores;
  await startSearch();
  await press(LOCATION, town("Kraków"));
  await press(PERSONNEL, filterStore.badgesOf(Filters.PERSONNEL)[0]);
  const kinds = filterStore.selectedFiltersSchedule.map(({ filterBadge }) => filterBadge.filterName);
  expect(kinds).toEqual([SERVICES, PAYERS, LOCATION, FACILITIES, PERSONNEL, DATE, TIME]);
});

test("the popup's number is that of the town chosen there, though the list for the last one comes later", async () => {
  const { filterStore, slotStore } = app.stores;
  const choose = (name: string) => {
    filterStore.setFiltersPopup(LOCATION);
    filterStore.preSelectFilter(town(name), LOCATION);
    return when(() => !slotStore.isPreCounting);
  };
  await startSearch();
  await choose("Kraków");
  const release = app.holdAnswers("/Facilities");
  filterStore.applyPreFilters();
  await choose("Warszawa");
  const { preScheduleTotal } = slotStore;
  await release();
  await isSettled();
  expect([slotStore.scheduleTotal === preScheduleTotal, slotStore.preScheduleTotal]).toEqual([false, preScheduleTotal]);
});

test("another payer in the popup leaves the town, and as many slots as it said", async () => {
  const { filterStore, slotStore } = app.stores;
  await startSearch();
  await press(LOCATION, town("Kraków"));
  filterStore.setFiltersPopup(PAYERS);
  filterStore.preSelectFilter(filterStore.badgesOf(Filters.PAYERS)[2], PAYERS);
  await when(() => !app.stores.slotStore.isPreCounting);
  const { preScheduleTotal } = slotStore;
  filterStore.applyPreFilters();
  await isSettled();
  expect(titles(filterStore.selectedOf(Filters.LOCATION))).toEqual(["Kraków"]);
  expect([preScheduleTotal, slotStore.schedules.length > 0]).toEqual([slotStore.scheduleTotal, true]);
});

const payInAnotherWay = (isFromLink: boolean) => async () => {
  await app.stores.filterStore.pressFilter(app.stores.filterStore.badgesOf(Filters.PAYERS)[2], PAYERS, isFromLink);
};

test.each([
  ["another payer over the slots", () => payWith(2)],
  ["another payer in a search that a link has opened", payInAnotherWay(true)],
  [
    "another town whose doctors can't be loaded",
    async () => {
      await press(LOCATION, town("Warszawa"));
      app.backend.faults.add({ path: "/Personnel", status: 500, times: 1 });
      await press(LOCATION, town("Kraków"));
    },
  ],
])("the doctors who are offered can be had where the patient searches after %s", async (_, change) => {
  const { filterStore } = app.stores;
  await startSearch();
  await press(LOCATION, town("Kraków"));
  await change();
  expect(titles(filterStore.selectedOf(Filters.LOCATION))).toEqual(["Kraków"]);
  expect(filterStore.badgesOf(Filters.PERSONNEL).every(worksIn(({ address }) => address.city === "Kraków"))).toBe(true);
});

const open = async (preset: SearchPreset) => {
  await app.stores.filterStore.initialSelect(preset);
  await isSettled();
};

test("opens with the doctor or the facility of a link, even one that isn't listed", async () => {
  const { catalogueSearchStore, filterStore, slotStore } = app.stores;
  await startSearch(FAMILY_DOCTOR);
  await catalogueSearchStore.getSearchPersonnel();
  await catalogueSearchStore.searchPersonnel.loadMore();
  const listed = valuesOf(filterStore.badgesOf(Filters.PERSONNEL), "id");
  const doctor = catalogueSearchStore.searchPersonnel.items.find(({ id }) => !listed.has(id)) as Personnel;
  const [facility] = filterStore.badgesOf(Filters.FACILITIES);

  await open({ serviceId: FAMILY_DOCTOR, personnelId: doctor.id, facilityId: 1 });
  expect(titles(filterStore.selectedOf(Filters.PERSONNEL))).toEqual([doctor.title]);
  expect(titles(filterStore.selectedOf(Filters.PAYERS))).toEqual(["Płacę sam"]);
  expect(slotStore.scheduleTotal).toBeGreaterThan(0);

  await open({ serviceId: FAMILY_DOCTOR, facilityId: facility.id, payerId: null });
  expect(titles(filterStore.selectedOf(Filters.FACILITIES))).toEqual([facility.title]);
  expect(titles(filterStore.selectedOf(Filters.PAYERS))).toEqual(["Abonament Rodzinny Komfort"]);
  expect(titles(filterStore.selectedOf(Filters.PERSONNEL))).toEqual([]);
});

test("a link's doctor stays with another payer, and only the towns where the doctor works can be chosen", async () => {
  const { filterStore } = app.stores;
  await open({ serviceId: FAMILY_DOCTOR, personnelId: familyDoctor.id });
  await payInAnotherWay(true)();
  const { facilityIds } = familyDoctor;
  const towns = facilities.filter(({ id }) => facilityIds.includes(id)).map(({ address }) => address.city);
  const offered = filterStore.badgesOf(Filters.LOCATION).filter(({ isDisabled }) => !isDisabled);
  expect(new Set(titles(offered))).toEqual(new Set(towns));
});

test("a link's choice goes with the person for whom it was made", async () => {
  const { filterStore } = app.stores;
  const opened = open({ serviceId: DERMATOLOGIST });
  actFor(({ firstName }) => firstName === "Zofia");
  await opened;
  expect(filterStore.selectedOf(Filters.SERVICES)).toEqual([]);
});

test.each([
  ["waits for the patient to choose who pays", {}, [], []],
  [
    "is paid by the contract whose services the patient has come from",
    { payerId: FAMILY_SUBSCRIPTION, isFromContractServices: true },
    ["Abonament Rodzinny Komfort"],
    [],
  ],
  [
    "is paid as before at the doctor whom the patient has seen",
    { payerId: FAMILY_SUBSCRIPTION, personnelId: familyDoctor.id },
    ["Abonament Rodzinny Komfort"],
    [familyDoctor.id],
  ],
])("primary care without a declaration %s", async (_, preset, payers, doctors) => {
  const { filterStore } = app.stores;
  actFor(({ firstName }) => firstName === "Jan");
  await open({ serviceId: FAMILY_DOCTOR, ...preset });
  expect([filterStore.isAnyOf(Filters.SERVICES), titles(filterStore.selectedOf(Filters.PAYERS))]).toEqual([
    false,
    payers,
  ]);
  expect(filterStore.selectedOf(Filters.PERSONNEL).map(({ id }) => id)).toEqual(doctors);
});

test("a child's family doctor is looked for with the child's right to the public fund", async () => {
  const { accountStore, filterStore } = app.stores;
  actFor(({ firstName }) => firstName === "Zofia");
  await press(SERVICES, { id: FAMILY_DOCTOR });
  const fund = filterStore.badgesOf(Filters.PAYERS).find(({ payerType }) => payerType === Fund.NFZ);
  await press(PAYERS, fund as FilterBadge);
  expect(app.requestsTo("/GetScheduler").at(-1)?.body).toMatchObject({
    userId: accountStore.subAccounts[0].id,
    pozOnly: true,
  });
});

const servicesByPhone = services.filter(({ isActive }) => !isActive);

test.each([
  ["is had by phone only", servicesByPhone[0].id, false, "prosimy o kontakt z naszą infolinią"],
  ["asks questions first", SURGEON, false, undefined],
  ["asks guests to sign in", SURGEON, true, "Ta usługa wymaga konta"],
  ["is paid by the public fund, which knows no guests", FAMILY_DOCTOR, true, "Aby umówić wizytę na Narodowy Fundusz"],
])("a service that %s isn't chosen", async (_, serviceId, isGuest, alert) => {
  const { authStore, filterStore, modalStore } = app.stores;
  if (isGuest) authStore.logout();
  authStore.setGuestAccount(isGuest);
  await open({ serviceId });
  expect(filterStore.selectedOf(Filters.SERVICES)).toEqual([]);
  expect(modalStore.isVisibleModal ? modalStore.alertModal?.title : undefined).toEqual(
    alert && expect.stringContaining(alert),
  );
});

test("a press on a service that asks questions first doesn't choose it, nor in the popup over the slots", async () => {
  const { filterStore } = app.stores;
  const [surgeon] = (await servicesApi.getServices({ limit: 1000, offset: 0 })).data.filter(({ id }) => id === SURGEON);
  filterStore.setFilters(SERVICES, [surgeon]);
  await press(SERVICES, surgeon);
  filterStore.setFiltersPopup(SERVICES);
  filterStore.preSelectFilter(surgeon, SERVICES);
  expect([filterStore.selectedOf(SERVICES), filterStore.selectedOf(SERVICES, true)]).toEqual([[], []]);
});

test("a doctor from a picker can be changed for one who works elsewhere", async () => {
  const { filterStore, slotStore } = app.stores;
  await startSearch();
  await press(LOCATION, town("Warszawa"));
  const [first, ...others] = filterStore.badgesOf(Filters.PERSONNEL);
  await filterStore.replace({ personnel: [first] });
  const placesOf = ({ facilities = [] }: Personnel) => valuesOf(facilities, "id");
  const elsewhere = others.find((doctor) => placesOf(doctor).isDisjointFrom(placesOf(first))) as Personnel;
  await press(PERSONNEL, elsewhere);
  expect(slotStore.scheduleTotal).toBeGreaterThan(0);
});

test("slots that can't be loaded for new filters are told of, but not those that a newer search has overtaken", async () => {
  const { filterStore, modalStore, slotStore } = app.stores;
  await startSearch();
  const apply = () => filterStore.replace({ location: [town("Kraków")] }, filterStore.findSlots);
  app.backend.faults.add({ path: "/GetScheduler", delayMs: 50, times: 1 });
  await apply();
  await apply();
  await isSettled();
  expect([modalStore.isVisibleModal, slotStore.schedules.length > 0]).toEqual([false, true]);
  app.backend.faults.add({ path: "/GetScheduler", status: 500, times: 1 });
  await apply();
  await isSettled();
  expect([modalStore.isVisibleModal, slotStore.schedules.length]).toEqual([true, 0]);
});

test("a referral is for its service and its patient alone", async () => {
  const { filterStore } = app.stores;
  await filterStore.initialSelect({ serviceId: DERMATOLOGIST, referralId: 7 });
  expect([SURGEON, DERMATOLOGIST].map(filterStore.referralFor)).toEqual([undefined, 7]);
  actFor(({ firstName }) => firstName === "Zofia");
  expect(filterStore.referralFor(DERMATOLOGIST)).toBeUndefined();
});

const [subscription, individual, self] = [FAMILY_SUBSCRIPTION, 2310, SELF_PAYMENT_ID];

test.each([
  [
    "the chosen payers, in the slot's order",
    [individual, self, subscription],
    [subscription, individual],
    [individual, subscription],
  ],
  ["self-payment where no payer fits", [self, 99], [subscription], [self]],
  ["every payer who is open, when none is chosen", [subscription, self], [], [subscription, self]],
])("a slot can be booked for %s", async (_, inSlot, chosen, offered) => {
  const { filterStore } = app.stores;
  await press(SERVICES, { id: DERMATOLOGIST });
  filterStore.setFilters(
    PAYERS,
    chosen.map((id) => ({ id, title: "", isSelected: true })),
  );
  const slot = { contracts: inSlot.map((id) => ({ id })) } as ScheduleSlot;
  expect(filterStore.payersOf(slot).map(({ id }) => id)).toEqual(offered);
});
