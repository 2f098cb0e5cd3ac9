import { act, screen } from "@testing-library/react-native";
import { navigationRef } from "app/core/navigation/navigationService";
import { nothing, prepareStack, pressText } from "app/core/navigation/testing";
import { HomeNews } from "app/home/lists/HomeNews";
import { startTestApp } from "app/startTestApp";

const renderStack = prepareStack({ HomeNews: { screen: HomeNews }, FiltersSearch: nothing });
const app = startTestApp();

test("an article leads to a search for the service that it is about", async () => {
  const attributes = { title: "Zdrowe serce", updatedAt: "2027-01-01T08:00:00Z", service_id: "901" };
  app.backend.faults.add({ path: "/strapi/api/articles", body: { data: [{ id: 1, attributes }] } });
  await renderStack();
  await act(() => app.stores.articleStore.getArticles());
  await screen.findByText("Zdrowe serce");
  await pressText("Umów wizytę");
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: "FiltersSearch", params: { serviceId: 901 } });
});
