import { runInAction, when } from "mobx";
import type { CurrentFilters, Facility, FilterBadge } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { delay } from "app/core/helpers/timing";
import { offerChange } from "app/search/components/offerChange";
import { nearestOf } from "app/search/filters/facilities";
import { nextStepsFrom } from "app/search/filters/nextSteps";
import { displacedBy, PLACES } from "app/search/filters/rules";
import { createSchedulePostRequest, idsOf } from "app/search/slotRequests";
import { startSessionTests } from "app/session/testing";
import { findSlots } from "backend/calls/slots";
import { resolveChoices } from "backend/calls/visitSearch";
import { facilities } from "backend/data/catalogue/facilities";
import { type Fund, findService, type Service } from "backend/data/catalogue/services";
import { findSubClinics } from "backend/data/catalogue/subClinics";
import { demoAccounts } from "backend/data/demoAccounts";
import { findByEmail } from "backend/data/findAccounts";
import { createRandom } from "backend/data/random";

const { DATE, FACILITIES, LOCATION, PAYERS, SERVICES, TIME } = Filters;
const ANY = { id: 0, isAny: true };
const SERVICE_IDS = [509, 5137];
const PATHS = ["/Localizations", "/Facilities", "/Personnel", "/GetScheduler"];
const SEEDS = [1, 2, 3, 4];
const STEPS = 25;

const app = startSessionTests();

// No visit's time comes between two counts.
beforeEach(() => jest.spyOn(Date, "now").mockReturnValue(Date.now()));
afterEach(() => jest.restoreAllMocks());

/** What the backend's own data has for the filters. */
const lookUp = (filters: CurrentFilters) => {
  const { accountStore } = app.stores;
  const { serviceId = 0, funds, ...request } = createSchedulePostRequest(filters, false, accountStore.currentUser?.id);
  const owner = findByEmail(app.backend.data, demoAccounts.full.email);
  const { contracts, subClinics } = resolveChoices(owner, { ...request, serviceId, funds: funds as Fund[] });
  const times = {
    weekDays: request.weekDays,
    startDate: new Date(request.startDate),
    timeRanges: request.timeRanges.map(({ start, end }) => ({ start: new Date(start), end: new Date(end) })),
  };
  return { subClinics, slots: findSlots(app.backend.data, subClinics, contracts, times) };
};

/** Near me stands for the facilities around. */
const withNearest = (filters: CurrentFilters) => {
  const { filterStore, mapStore } = app.stores;
  if (!filterStore.isNearbyFilter || filters.facilities.length > 0) return filters;
  const { subClinics } = lookUp({ ...filters, location: [], personnel: [] });
  const all = [...new Set(subClinics.map(({ facility }) => facility))] as unknown as Facility[];
  return { ...filters, facilities: nearestOf(all, mapStore.userCurrentLocation) };
};

/** What can be chosen of each kind with the rest of the choice, by ids. The search lists fifty doctors at once. */
const findOffers = (filters: CurrentFilters) => ({
  location: lookUp({ ...filters, location: [] }).subClinics.map(({ facility }) => facility.localizationId),
  facilities: lookUp({ ...filters, facilities: [] }).subClinics.map(({ facility }) => facility.id),
  personnel: [
    ...new Set(lookUp({ ...withNearest(filters), personnel: [] }).subClinics.map(({ doctor }) => doctor.id)),
  ].slice(0, 50),
});

const isStill = () => {
  const { slotStore } = app.stores;
  return !slotStore.isLoading && !slotStore.isPreCounting;
};
const rest = async () => {
  do {
    await when(isStill);
    await delay(30);
  } while (!isStill());
};

type Random = ReturnType<typeof createRandom>;

const startSearch = async ({ pick }: Random) => {
  const { filterStore } = app.stores;
  await filterStore.pressFilter({ id: pick(SERVICE_IDS) }, SERVICES);
  await filterStore.pressFilter(pick(filterStore.availablePayers), PAYERS);
  await rest();
};

/** What patients do, often without waiting for what it leads to. Some of it promises a number of visits. */
const waysOf = (random: Random): Record<string, () => unknown> => {
  const { accountStore, filterStore, mapStore, slotStore } = app.stores;
  const { below, pick } = random;
  const pickSearch = () => pick([filterStore.countSlots, filterStore.findSlots]);
  const pickBadge = (kind: Filters, inPopup = false): FilterBadge | undefined =>
    pick(filterStore.badgesOf(kind, inPopup).filter(({ isSelected }) => !isSelected));
  /** A town or a facility that doesn't go with the choice asks whether that can be given up. */
  const insist = (badge: FilterBadge, kind: Filters, isOverSlots = false) => {
    if (kind !== LOCATION && kind !== FACILITIES) return;
    offerChange(app.stores, badge, kind, isOverSlots);
    if (app.shownAlert()) app.pressAlertButton();
  };
  return {
    badge: () => {
      const kind = pick([...PLACES, ...PLACES, ...PLACES, PAYERS, DATE, TIME]);
      const badge = pickBadge(kind);
      if (badge?.isDisabled) return insist(badge, kind);
      const pressed = badge && filterStore.pressFilter(badge, kind);
      // The patient's usual facility may come with the payer.
      return kind === PAYERS ? pressed : undefined;
    },
    any: () => void filterStore.pressFilter(ANY, pick([...PLACES, DATE, TIME])),
    "near me": () => {
      const { latitude = 0, longitude = 0 } = pick(facilities).address;
      runInAction(() => {
        mapStore.locationPermissionsGranted = true;
        mapStore.userCurrentLocation = { latitude, longitude, heading: null };
      });
      void filterStore.selectNearbyFilter();
    },
    popup: async () => {
      await rest();
      const kind = pick([PAYERS, ...PLACES, ...PLACES, DATE]);
      filterStore.setFiltersPopup("");
      filterStore.setFiltersPopup(kind);
      const badge = pickBadge(kind, true);
      if (badge?.isDisabled) return insist(badge, kind, true);
      const pressed = !badge || (kind !== PAYERS && below(4) === 0) ? ANY : badge;
      filterStore.preSelectFilter(pressed, kind);
      await rest();
      const { preScheduleTotal } = slotStore;
      filterStore.applyPreFilters();
      return preScheduleTotal;
    },
    "what now": async () => {
      await rest();
      const step = pick(nextStepsFrom(filterStore.choice));
      const total = step && (await slotStore.countWith(step.filters));
      if (step) void filterStore.replace(step.filters, pickSearch());
      return total;
    },
    picker: () => {
      const kind = pick(PLACES);
      const badge = pickBadge(kind);
      if (badge) void filterStore.replace({ ...displacedBy(kind), [kind]: [badge] });
    },
    map: () => {
      const badge = pickBadge(FACILITIES);
      if (badge && !badge.isDisabled) void filterStore.pressOnMap(badge, pickSearch());
    },
    link: () => {
      const serviceId = pick(SERVICE_IDS);
      const { doctor, facility } = pick(findSubClinics(findService(serviceId) as Service, ["Prv"], {}));
      const place = pick([{}, { personnelId: doctor.id }, { facilityId: facility.id }]);
      void filterStore.initialSelect({ serviceId, ...place });
    },
    "somebody else": async () => {
      filterStore.searchFor(pick(accountStore.allRealAccounts).id);
      await startSearch(random);
    },
  };
};

const findChosen = () =>
  Object.entries(app.stores.filterStore.currentFilters)
    .map(([kind, badges]) => `${kind} ${idsOf(badges).sort()}`)
    .join(", ");

/** Those that have been chosen before may stay in the list. */
const without = (known: Set<number>, ids: number[]) =>
  String([...new Set(ids).difference(known)].sort((a, b) => a - b));

const remember = (known: Set<number>) => {
  for (const kind of PLACES) for (const { id } of app.stores.filterStore.selectedOf(kind)) known.add(id);
};

const compareWithData = (done: string[], known: Set<number>) => {
  const { filterStore, slotStore } = app.stores;
  const { currentFilters } = filterStore;
  const offers = findOffers(currentFilters);
  const isEnabled = ({ isDisabled }: FilterBadge) => !isDisabled;
  expect({
    done,
    total: slotStore.scheduleTotal,
    listed: PLACES.map((kind) => without(known, idsOf(filterStore.badgesOf(kind).filter(isEnabled)))),
  }).toEqual({
    done,
    total: lookUp(withNearest(currentFilters)).slots.length,
    listed: PLACES.map((kind) => without(known, offers[kind])),
  });
};

test.each(SEEDS)(
  "whatever way the choice is changed, and however quickly, all that is shown goes with it (%i)",
  async (seed) => {
    const { authStore, filterStore, modalStore, slotStore } = app.stores;
    const { faults } = app.backend;
    const random = createRandom(seed * 7919);
    const { below, pick } = random;
    await app.signIn();
    await authStore.profile.getUserData();
    await filterStore.getServices();
    const done: string[] = [];
    const known = new Set<number>();
    const ways = Object.entries(waysOf(random));
    let hasFailed = false;
    for (let step = 0; step < STEPS; step++) {
      // Nobody can choose from what is hidden.
      if (filterStore.isListing || filterStore.isOpening) await rest();
      if (filterStore.isAnyOf(PAYERS)) await startSearch(random);
      const path = pick(PATHS);
      const isFailing = below(12) === 0;
      hasFailed ||= isFailing;
      faults.add({ path, times: 1, ...(isFailing ? { status: 500 } : { delayMs: pick([0, 0, 40, 80]) }) });

      const [name, go] = pick(ways);
      remember(known);
      const promised = await go();
      const chosen = findChosen();
      done.push(`${name}${isFailing ? `, without ${path}` : ""}: ${chosen}`);
      if (promised === undefined && below(3) === 0) {
        await delay(below(25));
        continue;
      }
      await rest();
      faults.clear();
      if (hasFailed) {
        modalStore.setVisibleModal(false);
        filterStore.refresh();
        await rest();
      } else {
        if (name !== "link") expect({ done, chosen: findChosen() }).toEqual({ done, chosen });
        if (promised !== undefined) expect({ done, total: slotStore.scheduleTotal }).toEqual({ done, total: promised });
      }
      expect({ done, alert: app.shownAlert() }).toEqual({ done, alert: undefined });
      remember(known);
      if (!filterStore.isAnyOf(PAYERS)) compareWithData(done, known);
      hasFailed = false;
    }
  },
);
