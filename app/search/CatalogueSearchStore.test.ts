import type { Service } from "app/core/entities/search";
import { Filters, ServiceMethodsValue } from "app/core/enums";
import { startSessionTests } from "app/session/testing";
import { facilities } from "backend/data/catalogue/facilities";
import { findService } from "backend/data/catalogue/services";

const DERMATOLOGIST = 509;

const app = startSessionTests();
const lastQuery = () => app.backend.requests.entries.at(-1)?.query;

beforeEach(() => {
  const service = findService(DERMATOLOGIST) as unknown as Service;
  app.stores.filterStore.setFilters(Filters.SERVICES, [{ ...service, title: service.name, isSelected: true }]);
});

test("each picker looks among what goes with the other choices, never with its own kind", async () => {
  const { catalogueSearchStore, filterStore } = app.stores;
  const { searchLocation, searchFacilities, searchPersonnel } = catalogueSearchStore;
  await catalogueSearchStore.getSearchLocations("");
  const [town] = searchLocation.items;
  filterStore.setFilters(Filters.LOCATION, [{ ...town, isSelected: true }]);
  await catalogueSearchStore.getSearchFacilities();
  const [facility] = searchFacilities.items;
  expect(facility.address.city).toBe(town.name);
  filterStore.setFilters(Filters.FACILITIES, [{ ...facility, isSelected: true }]);

  await catalogueSearchStore.getSearchPersonnel();
  const [doctor] = searchPersonnel.items;
  expect(doctor.facilities?.map(({ id }) => id)).toContain(facility.id);
  expect(lastQuery()).toMatchObject({ "localizationId[0]": `${town.id}`, "facilityId[0]": `${facility.id}` });

  await catalogueSearchStore.getSearchLocations("a");
  expect(lastQuery()).toMatchObject({ search: "a", serviceId: `${DERMATOLOGIST}` });
  expect(Object.keys(lastQuery() ?? {})).not.toContain("facilityId[0]");
});

test("services are found by their name and kind, page by page", async () => {
  const { catalogueSearchStore } = app.stores;
  const { searchServices } = catalogueSearchStore;
  await catalogueSearchStore.getSearchServices();
  expect(searchServices.items).toHaveLength(40);
  await searchServices.loadMore();
  expect(new Set(searchServices.items.map(({ id }) => id)).size).toBeGreaterThan(40);
  await catalogueSearchStore.getSearchServices({ name: "dermat", serviceMethods: [ServiceMethodsValue.Consultations] });
  expect(searchServices.items.map(({ id }) => id)).toContain(DERMATOLOGIST);
  expect(searchServices.items.every(({ name }) => /dermat/i.test(name))).toBe(true);
});

test("the map's hints begin with the facilities that are chosen", async () => {
  const { catalogueSearchStore, filterStore } = app.stores;
  const [{ address }] = facilities;
  await catalogueSearchStore.getMapFacilitiesHints(address.city);
  const last = catalogueSearchStore.mapSearchedFacilities.at(-1);
  if (!last) throw new Error("No hints");
  filterStore.setFilters(Filters.FACILITIES, [{ ...last, isSelected: true }]);
  expect(catalogueSearchStore.mapSearchedFacilities[0]).toMatchObject({ id: last.id, isSelected: true });
  await catalogueSearchStore.getMapFacilitiesHints("");
  expect(catalogueSearchStore.mapSearchedFacilities).not.toHaveLength(0);
});
