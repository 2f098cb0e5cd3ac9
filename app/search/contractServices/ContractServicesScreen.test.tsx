import { NavigationContainer } from "@react-navigation/native";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Linking } from "react-native";
import { createScreenStack } from "app/core/navigation/createScreenStack";
import { navigate, navigationRef } from "app/core/navigation/navigationService";
import type { HomeStackParams } from "app/core/navigation/RouteParams";
import { ContractServicesScreen } from "app/search/contractServices/ContractServicesScreen";
import { startSessionTests } from "app/session/testing";

const FAMILY_SUBSCRIPTION = 2150;

const Nothing = () => null;
const Stack = createScreenStack<Partial<HomeStackParams>>({
  HomeMenu: { screen: Nothing },
  ContractServicesScreen: { screen: ContractServicesScreen },
  FiltersSearch: { screen: Nothing },
});

let tests: Awaited<ReturnType<typeof startSessionTests>>;

beforeAll(async () => {
  tests = await startSessionTests();
});
afterAll(() => tests.server.close());

const press = async (text: string) => fireEvent.press(await screen.findByText(text));

test("what a contract covers is searched for with it, or booked by phone", async () => {
  await tests.startAnew();
  await tests.signIn();
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack />
    </NavigationContainer>,
  );
  await act(async () => navigate("ContractServicesScreen", { contractId: FAMILY_SUBSCRIPTION }));
  await screen.findByText("Konsultacja alergologa");
  expect(screen.queryByText("0.00 zł")).toBeNull();

  const call = jest.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  await press("Wizyty domowe");
  await press("Pobranie krwi w domu");
  expect(call).toHaveBeenCalledWith(expect.stringMatching(/^tel:\+48/));

  await press("Stomatologia");
  await screen.findByText("760.00 zł");
  expect(screen.queryByText("Pobranie krwi w domu")).toBeNull();
  await press("Lakowanie zębów dziecka");
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: "FiltersSearch",
    params: { serviceId: expect.any(Number), payerId: FAMILY_SUBSCRIPTION },
  });
});
