import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { CompleteUserDataAddressScreen } from "app/account/address/CompleteUserDataAddressScreen";
import { CompleteUserDataConfirmationScreen } from "app/account/address/CompleteUserDataConfirmationScreen";
import { goBack, navigate } from "app/core/navigation/navigationService";
import { fill, nothing, prepareStack, press, shownRoute } from "app/core/navigation/testing";
import { startSessionTests } from "app/session/testing";

const renderStack = prepareStack({
  ScheduleConfirmation: nothing,
  CompleteUserDataAddress: { screen: CompleteUserDataAddressScreen, hasOwnRecord: true },
  CompleteUserDataConfirmation: { screen: CompleteUserDataConfirmationScreen, hasOwnRecord: true },
});

const app = startSessionTests();

const family = () => {
  const [{ profile, children }] = app.backend.data.accounts;
  return { parent: profile, child: children[1] };
};
const nowhere = () => {
  const place = { id: "", name: "" };
  return {
    ...{ voivodeship: place, county: place, municipality: place, city: null as never, code: "" },
    street: { name: "", local1: "", local2: "" },
  };
};

const openForChild = async () => {
  const { authStore } = app.stores;
  await app.signIn();
  await authStore.profile.getUserData();
  const [, , person] = authStore.allUsers;
  await renderStack();
  await act(async () => navigate("CompleteUserDataAddress", { person, patientId: person.id }));
};
const typeAddress = async (house: string) => {
  await fill("Kod pocztowy*", "00123");
  await screen.findAllByDisplayValue("Warszawa");
  await fireEvent.press(await screen.findByRole("checkbox", { name: /Brak ulicy/ }));
  await fill("Nr domu*", house);
  await press("Dalej");
};
const copyBox = () => screen.queryByRole("checkbox", { name: "Adres taki sam jak rodzica/opiekuna" });

test("a child can have the parent's address, and the way leads back to the booking", async () => {
  const { parent, child } = family();
  child.territory = nowhere();
  await openForChild();
  const code = screen.getByLabelText("Kod pocztowy*");
  await fireEvent.press(copyBox() as NonNullable<ReturnType<typeof copyBox>>);
  expect(code).toHaveDisplayValue(parent.territory.code);
  await fireEvent.press(copyBox() as NonNullable<ReturnType<typeof copyBox>>);
  expect(code).toHaveDisplayValue("");
  await fireEvent.press(copyBox() as NonNullable<ReturnType<typeof copyBox>>);
  await press("Dalej");
  await screen.findByText("Marszałkowska 104/12");
  for (const text of [child.email, "501 200 301", `PESEL ${child.pesel}`]) screen.getByText(text);
  expect(child.territory.code).toBe("");

  await press("Potwierdź");
  await waitFor(() => expect(shownRoute()).toBe("ScheduleConfirmation"));
  expect(child.territory).toEqual(parent.territory);
  expect(app.stores.authStore.user?.linkedAccounts?.[1].territory).toEqual(parent.territory);
});

test("the parent's address is asked for next if that is missing too", async () => {
  const { parent, child } = family();
  child.territory = nowhere();
  parent.territory = nowhere();
  await openForChild();
  expect(copyBox()).toBeNull();
  screen.getByText(/potem zapytamy o drugi/);
  await typeAddress("7");
  await screen.findByText("Wizyta dla:");
  await press("Potwierdź");
  await screen.findByText("Anna Kowalska");
  expect(screen.getByLabelText("Nr domu*")).toHaveDisplayValue("");
  await fireEvent.press(screen.getByRole("checkbox", { name: "Adres taki sam jak dziecka" }));
  expect(screen.getByLabelText("Nr domu*")).toHaveDisplayValue("7");
  await fill("Nr domu*", "8");
  await press("Dalej");
  await screen.findByText("Warszawa, 00-123");
  expect(screen.queryByText("Wizyta dla:")).toBeNull();
  await press("Potwierdź");
  await waitFor(() => expect(shownRoute()).toBe("ScheduleConfirmation"));
  expect([child, parent].map(({ territory }) => territory.street.local1)).toEqual(["7", "8"]);
});

test("whoever has gone back meanwhile isn't led on to the booking", async () => {
  family().child.territory = nowhere();
  await openForChild();
  await typeAddress("7");
  await screen.findByRole("button", { name: "Potwierdź" });
  app.backend.faults.add({ path: "/Users", method: "PUT", delayMs: 200, times: 1 });
  await press("Potwierdź");
  await act(async () => goBack());
  await waitFor(() => expect(family().child.territory.street.local1).toBe("7"));
  await waitFor(() => expect(app.stores.appStore.appLoading).toBe(false));
  expect(shownRoute()).toBe("CompleteUserDataAddress");
});

test("what was typed outlasts a second look and a save that fails", async () => {
  family().child.territory = nowhere();
  await openForChild();
  await typeAddress("7");
  await press("Edytuj dane");
  expect(await screen.findByLabelText("Nr domu*")).toHaveDisplayValue("7");
  await press("Dalej");
  app.backend.faults.add({ path: "/Users", method: "PUT", status: 500, times: 1 });
  await press("Potwierdź");
  await waitFor(() => expect(app.shownAlert()).toBeDefined());
  expect(shownRoute()).toBe("CompleteUserDataConfirmation");
  await press("Potwierdź");
  await waitFor(() => expect(shownRoute()).toBe("ScheduleConfirmation"));
  expect(family().child.territory.street.local1).toBe("7");
});
