import { navigate, openBesides } from "app/core/navigation/navigationService";
import type { DashboardItem } from "app/home/DashboardItem";
import { openAddress } from "app/platform/links";
import { rootStore } from "app/rootStoreInstance";
import "app/insideParts";

jest.mock("app/platform/links", () => ({ openAddress: jest.fn() }));
jest.mock("app/core/navigation/navigationService", () => ({
  ...jest.requireActual("app/core/navigation/navigationService"),
  navigate: jest.fn(),
  openBesides: jest.fn(),
}));

const { authStore, dashboardStore, modalStore } = rootStore.stores;

beforeEach(() => {
  jest.clearAllMocks();
  authStore.logout();
  authStore.setProfile({ id: 1, firstName: "Anna", level: "Full", linkedAccounts: [{ id: 2, firstName: "Jan" }] });
});

const card = (type: string, more: Partial<DashboardItem> = {}): DashboardItem => ({
  ...{ id: "any", originId: 7, section: "suggestion", type, title: "", priority: 1, closed: false },
  ...more,
});
/** All that a press has opened, as far as it tells. */
const opened = () =>
  [openBesides, navigate, openAddress].flatMap((open) => jest.mocked<(...to: never[]) => unknown>(open).mock.calls);

const portal = "https://portal.zel.test";
const page = "https://zel.test/oferta";

test.each<[string, DashboardItem, unknown[]]>([
  ["the articles, where one without a page is read", card("article"), ["HomeNews"]],
  ["an article's page", card("article", { link: page }), [page]],
  [
    "the search, from an article",
    card("article", { link: `${portal}/FiltersSearch?serviceId=12` }),
    ["FiltersSearch", { serviceId: 12 }],
  ],
  [
    "another site that names the portal",
    card("article", { link: `${page}?from=${portal}/FiltersSearch` }),
    [`${page}?from=${portal}/FiltersSearch`],
  ],
  ["an offer's page", card("forYou", { link: page }), [page]],
  ["what an offer without a page has on its button", card("forYou", { buttonLink: "tel:123" }), ["tel:123"]],
  [
    "the documents, from a task",
    card("MyDocuments"),
    ["MyDocumentsNavigator", { screen: "MyDocuments", params: { documentTypeKey: 1 } }],
  ],
  ["a survey", card("Survey", { buttonLink: page }), ["HomeBookingSurvey", { source: page }]],
  [
    "the child's declaration",
    card("declaration", { userId: 2 }),
    ["DeclarationNavigator", { screen: "Management", accountId: 2 }],
  ],
  [
    "a service for the child",
    card("recommendation", { userId: 2 }),
    ["FiltersSearch", { serviceId: 7, accountId: 2, payerId: null }],
  ],
  ["the search, for an account that has gone", card("recommendation", { userId: 3 }), ["FiltersSearch", {}]],
])("a press in the list of all cards opens %s", (_, item, target) => {
  dashboardStore.onPressItemFromDetailsList(item);
  expect(opened()).toEqual([target]);
});

test("a coordinated-care visit is looked for without a payer, as the patient would else pay for it", () => {
  dashboardStore.onPressItemDashboardButton(card("coordinatedCare"));
  expect(opened()).toEqual([["FiltersSearch", expect.objectContaining({ serviceId: 7, payerId: null })]]);
});

test("a link to the services opens them above the search, with names as people write them", () => {
  dashboardStore.onPressItemDashboardButton(
    card("forYou", { buttonLink: `${portal}/FiltersSearchServices?name=lekarza%20rodzinnego` }),
  );
  expect(opened()).toEqual([
    ["FiltersSearch", { utm_source: true }],
    ["FiltersSearchServices", { name: "lekarza rodzinnego" }],
  ]);
});

test("links that no text may hold open nothing", () => {
  for (const link of ["javascript:alert(1)", "file:///data", "intent://zel.test#Intent;end"]) {
    dashboardStore.onPressItemFromDashboard(card("article", { link }));
    dashboardStore.onPressItemDashboardButton(card("CustomLink", { buttonLink: link }));
  }
  expect(opened()).toEqual([]);
});

test("a basic account is told what it lacks for a declaration", () => {
  authStore.setUser({ level: "Incomplete" });
  dashboardStore.onPressItemDashboardButton(card("declaration"));
  expect(opened()).toEqual([]);
  expect(modalStore.isVisibleModal).toBe(true);
});
