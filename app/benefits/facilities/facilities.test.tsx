import { fireEvent, screen } from "@testing-library/react-native";
import { Linking } from "react-native";
import { FacilitiesAndContactScreen } from "app/benefits/facilities/FacilitiesAndContactScreen";
import { navigationRef } from "app/core/navigation/navigationService";
import { nothing, prepareStack } from "app/core/navigation/testing";
import { startSessionTests } from "app/session/testing";

const renderStack = prepareStack({
  FacilitiesAndContact: { screen: FacilitiesAndContactScreen },
  FacilitiesAndContactMap: nothing,
});

const app = startSessionTests();

const facility = (id: number, city: string, more: object = {}) => ({
  id,
  name: `ZEL ${city} ${id}`,
  address: { city, street: "Prosta", local1: "12", local2: "4", postal: "00-001" },
  ...more,
});

const show = async (results: object[]) => {
  app.backend.faults.add({ path: "/Facilities", body: { results, total: results.length } });
  await renderStack();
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
  await show([facility(1, "Łódź", { phone: "42 000 00 01", email: "" }), facility(2, "Opole")]);
  await fireEvent.press(screen.getByRole("button", { name: "ZEL Łódź 1" }));
  screen.getByText("Łódź ul.Prosta 12/4");
  await fireEvent.press(screen.getByText("42 000 00 01"));
  expect(openURL).toHaveBeenCalledWith("tel:42 000 00 01");
  const contacts = screen.getAllByText("Centrum Rezerwacji Wizyt").length;
  await fireEvent.press(screen.getByRole("button", { name: "ZEL Opole 2" }));
  expect(screen.getAllByText("Centrum Rezerwacji Wizyt")).toHaveLength(contacts);
});

test("only what has a place on the map is shown there, also when it comes as text", async () => {
  const place = { ...facility(1, "").address, latitude: "51.75", longitude: "19.45" };
  await show([facility(1, "Łódź", { address: place }), facility(2, "Opole")]);
  for (const row of screen.getAllByRole("button")) await fireEvent.press(row);
  await fireEvent.press(screen.getByRole("button", { name: "Pokaż placówkę na mapie" }));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: "FacilitiesAndContactMap",
    params: { facility: { id: 1, address: { latitude: 51.75, longitude: 19.45 } } },
  });
});
