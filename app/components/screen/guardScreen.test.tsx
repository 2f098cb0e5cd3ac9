import { screen } from "@testing-library/react-native";
import { LoadedList } from "app/components/lists/LoadedList";
import { Text } from "app/components/texts/Text";
import { navigate } from "app/core/navigation/navigationService";
import { prepareStack, press } from "app/core/navigation/testing";

type Drug = { name?: string };
let drugs: Drug[] = [];

const DrugList = () => (
  <LoadedList
    data={drugs}
    state="ready"
    onRetry={() => {}}
    renderItem={({ item }) => <Text text={(item.name as string).toUpperCase()} />}
  />
);
const Home = () => <Text text="Strona główna" />;
const FirstDrug = () => <Text text={(drugs[0].name as string).toUpperCase()} />;

beforeEach(() => {
  jest.spyOn(console, "error").mockImplementation(() => {});
});

test("a row that can't be drawn leaves the others", async () => {
  drugs = [{}, { name: "Ibuprofen" }];
  await prepareStack({ HomeNews: { screen: DrugList } })();
  expect(screen.getByText("IBUPROFEN")).toBeTruthy();
  expect(screen.getByText("Tej pozycji nie udało się pokazać.")).toBeTruthy();
});

test("a screen that can't be drawn can be tried again, and left", async () => {
  drugs = [{}];
  await prepareStack({ HomeNews: { screen: Home }, HomeMessage: { screen: FirstDrug } })();
  navigate("HomeMessage");
  expect(await screen.findByRole("alert")).toHaveTextContent("Nie udało się pokazać tej strony. Spróbuj ponownie.");
  drugs = [{ name: "Ibuprofen" }];
  await press("Spróbuj ponownie");
  expect(screen.getByText("IBUPROFEN")).toBeTruthy();

  drugs = [{}];
  navigate("HomeMessage", { again: true } as never);
  await press("Wróć");
  expect(await screen.findByText("Strona główna")).toBeTruthy();
});
