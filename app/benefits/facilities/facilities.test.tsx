import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Linking } from "react-native";
import { FacilitiesAndContactMapScreen } from "app/benefits/facilities/FacilitiesAndContactMapScreen";
import { FacilitiesAndContactScreen } from "app/benefits/facilities/FacilitiesAndContactScreen";
import type { Facility } from "app/core/entities/search";
import { navigate, navigationRef } from "app/core/navigation/navigationService";
import { nothing, prepareStack } from "app/core/navigation/testing";
import { startSessionTests } from "app/session/testing";

const renderStack = prepareStack({
  BottomTabs: nothing,
  FacilitiesAndContact: { screen: FacilitiesAndContactScreen },
  FacilitiesAndContactMap: { screen: FacilitiesAndContactMapScreen },
});

const app = startSessionTests();

const facility = (id: number, city: string, more: object = {}) => ({
  id,
  name: `ZEL ${city} ${id}`,
  address: { city, street: "Prosta", local1: "12", local2: "4", postal: "00-001" },
  ...more,
});

const answerWith = (results: object[]) =>
  app.backend.faults.add({ path: "/Facilities", body: { results, total: results.length } });

const show = async (results: object[]) => {
  answerWith(results);
  await renderStack("FacilitiesAndContact");
  await screen.findAllByText(/^ZEL/);
};

test("facilities stand by their towns in Polish order", async () => {
  const towns = ["Tarnów", "Świdnik", "zakopane", "Lublin", "Łomianki", "Marki", "Lublin"];
  await show(towns.map((town, id) => facility(id, town)));
  const shown = screen.getAllByText(/^ZEL/).map(({ props }) => props.children.split(" ")[2]);
  expect(shown).toEqual(["3", "6", "4", "5", "1", "0", "2"]);
});

test("a facility shows its address and the contacts that it has, and is called", async () => {
  const openURL = jest.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  const torun = facility(3, "Toruń", { email: "torun@zel.test" });
  await show([
    facility(1, "Łódź", { phone: "42 000 00 01", email: "", parkingAvailable: true }),
    facility(2, "Opole"),
    torun,
  ]);
  await fireEvent.press(screen.getByRole("button", { name: "ZEL Łódź 1" }));
  screen.getByText("Łódź ul.Prosta 12/4");
  await fireEvent.press(screen.getByText("42 000 00 01"));
  expect(openURL).toHaveBeenCalledWith("tel:420000001");
  await fireEvent.press(screen.getByText("+48 22 000 00 01"));
  expect(openURL).toHaveBeenCalledWith("tel:+48220000001");
  const contacts = screen.getAllByText("Centrum Rezerwacji Wizyt").length;
  await fireEvent.press(screen.getByRole("button", { name: "ZEL Opole 2" }));
  expect(screen.getAllByText("Centrum Rezerwacji Wizyt")).toHaveLength(contacts);
  await fireEvent.press(screen.getByRole("button", { name: "ZEL Toruń 3" }));
  await fireEvent.press(screen.getByText("torun@zel.test"));
  expect(openURL).toHaveBeenCalledWith("mailto:torun@zel.test");
  expect(screen.getAllByText("Przychodnia posiada parking")).toHaveLength(1);
});

test("only what has a place on the map is shown there, also when it comes as text", async () => {
  const place = { ...facility(1, "").address, latitude: "51.75", longitude: "19.45" };
  await show([facility(1, "Łódź", { address: place }), facility(2, "Opole")]);
  for (const row of screen.getAllByRole("button")) await fireEvent.press(row);
  await fireEvent.press(screen.getByRole("button", { name: "Pokaż oddział na mapie" }));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: "FacilitiesAndContactMap",
    params: { facility: { id: 1, address: { latitude: 51.75, longitude: 19.45 } } },
  });
});

test("the map shows the facility it was opened for, until another one with a place is looked up or pressed", async () => {
  const at = (id: number, city: string, latitude?: number) =>
    facility(id, city, { address: { ...facility(id, city).address, latitude, longitude: latitude && 19 } });
  const [lodz, opole, torun, plock] = [at(1, "Łódź", 51.7), at(2, "Opole"), at(3, "Toruń", 53), at(4, "Płock", 52)];
  answerWith([opole, torun, plock]);
  await renderStack("BottomTabs");
  await act(async () => navigate("FacilitiesAndContactMap", { facility: lodz as unknown as Facility }));
  const address = (city: string) => screen.queryByText(`${city} ul.Prosta 12/4`);
  expect(address("Łódź")).not.toBeNull();

  const look = async (name: string) => {
    await fireEvent(screen.getByLabelText("Szukaj..."), "focus");
    await fireEvent.changeText(screen.getByLabelText("Szukaj..."), name);
    await fireEvent.press(await screen.findByRole("button", { name }));
  };
  await look("ZEL Opole 2");
  expect([address("Łódź"), address("Opole")]).toEqual([expect.anything(), null]);
  await look("ZEL Toruń 3");
  await waitFor(() => expect([address("Łódź"), address("Toruń")]).toEqual([null, expect.anything()]));
  await fireEvent.press(screen.getAllByText("ZEL Płock 4")[0]);
  expect([address("Toruń"), address("Płock")]).toEqual([null, expect.anything()]);
});
