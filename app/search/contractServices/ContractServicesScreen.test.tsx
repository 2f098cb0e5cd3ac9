import { act, screen } from "@testing-library/react-native";
import { Linking } from "react-native";
import { navigate, navigationRef } from "app/core/navigation/navigationService";
import { fill, nothing, prepareStack, pressText } from "app/core/navigation/testing";
import { ContractServicesScreen } from "app/search/contractServices/ContractServicesScreen";
import { FiltersSearchServicesScreen } from "app/search/pickers/FiltersSearchServicesScreen";
import { FiltersSearchScreen } from "app/search/searchScreen/FiltersSearchScreen";
import { startSessionTests } from "app/session/testing";

const FAMILY_SUBSCRIPTION = 2150;

const renderStack = prepareStack({
  HomeMenu: nothing,
  ContractServicesScreen: { screen: ContractServicesScreen },
  FiltersSearch: { screen: FiltersSearchScreen, hasOwnAccount: true },
  FiltersSearchServices: { screen: FiltersSearchServicesScreen },
});

const app = startSessionTests();

test("what a contract covers is searched for with it, or booked by phone", async () => {
  await app.signIn();
  await renderStack();
  await act(async () => navigate("ContractServicesScreen", { contractId: FAMILY_SUBSCRIPTION }));
  await screen.findByText("Konsultacja alergologa");
  expect(screen.queryByText("0.00 zł")).toBeNull();

  const call = jest.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  await pressText("Wizyty domowe");
  await pressText("Pobranie krwi w domu");
  expect(call).toHaveBeenCalledWith(expect.stringMatching(/^tel:\+48/));

  await pressText("Stomatologia");
  await screen.findByText("760.00 zł");
  expect(screen.queryByText("Pobranie krwi w domu")).toBeNull();
  await pressText("Lakowanie zębów dziecka");
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: "FiltersSearch",
    params: { serviceId: expect.any(Number), payerId: FAMILY_SUBSCRIPTION },
  });
});

test("what one group of a contract's services lacks is looked for among all services, once it is known for whom", async () => {
  await app.signIn();
  await renderStack();
  await act(async () => navigate("ContractServicesScreen", { contractId: FAMILY_SUBSCRIPTION }));
  await fill("Wyszukaj usługę", "usg jamy");
  await pressText("Szukaj we wszystkich");
  await pressText("Jan Kowalski");
  await pressText("USG jamy brzusznej");
  await screen.findByRole("radio", { name: /^USG jamy brzusznej/, checked: true });
  expect(app.stores.filterStore.patient?.firstName).toBe("Jan");
});
