import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import type { RecentDrugRecord } from "app/core/entities/prescription";
import type { Contract } from "app/core/entities/search";
import { navigate, navigationRef } from "app/core/navigation/navigationService";
import { nothing, prepareStack, press, shownRoute } from "app/core/navigation/testing";
import type { Reorder } from "app/records/PrescriptionStore";
import { PrescriptionConfirmationScreen } from "app/records/prescriptions/PrescriptionConfirmationScreen";
import { PrescriptionMainScreen } from "app/records/prescriptions/PrescriptionMainScreen";
import { PrescriptionOrderScreen } from "app/records/prescriptions/PrescriptionOrderScreen";
import { PrescriptionReorderScreen } from "app/records/prescriptions/PrescriptionReorderScreen";
import { forgetProfile, startPatientTests } from "app/session/testing";

const renderStack = prepareStack({
  Home: nothing,
  Prescription: { screen: PrescriptionMainScreen },
  PrescriptionOrder: { screen: PrescriptionOrderScreen, hasOwnAccount: true },
  PrescriptionConfirmation: { screen: PrescriptionConfirmationScreen },
  PrescriptionReorder: { screen: PrescriptionReorderScreen },
  PdfView: nothing,
  HomeBookingArchival: nothing,
  FiltersSearch: nothing,
});

const [ANNA, JAN] = [10401, 10403];
const selfPayment: Contract = { id: 0, type: "Prv", name: "" };

const app = startPatientTests();
beforeEach(() => renderStack());

const confirmAll = async () => {
  for (const box of screen.getAllByRole("checkbox")) await fireEvent.press(box);
};
const chooseAccount = (id: number) =>
  act(async () => {
    const { allRealAccounts, chooseAccount } = app.stores.accountStore;
    chooseAccount(allRealAccounts.filter((account) => account.id === id)[0]);
  });
/** On the screen of an order, which leaves the choice of the lists alone. */
const orderForJan = async () => {
  await press(/Anna Kowalska$/);
  await fireEvent.press(await screen.findByRole("radio", { name: "Jan Kowalski" }));
};
const listed = () => app.stores.prescriptionStore.prescriptions.of(app.stores.accountStore);
const getOrders = () => app.requestsTo("/DrugOrders").map(({ body }) => body);
const endNotice = async (tx: string) => {
  const { modalStore } = app.stores;
  await waitFor(() => expect(modalStore.isVisibleNotice && modalStore.notice?.tx).toBe(tx));
  await act(async () => modalStore.hideNotice());
};
test("an order goes out as it was confirmed, and nothing chosen for one person goes out for another", async () => {
  await chooseAccount(ANNA);
  await act(async () => navigate("PrescriptionOrder", { accountId: undefined }));
  const chooseDrug = async (name: string) => {
    await press("Nazwa leku: Wybierz lek");
    await fireEvent.press(await screen.findByRole("radio", { name }));
  };
  const more = "Więcej opakowań: Salbutamol wziewny";
  const fewer = "Mniej opakowań: Salbutamol wziewny";
  await chooseDrug("Bisoprolol 2,5");
  await confirmAll();
  await orderForJan();
  await screen.findByText("Wybierz lek");
  expect(screen.queryAllByRole("checkbox", { checked: true })).toEqual([]);

  await chooseDrug("Cetyryzyna syrop");
  await press("Dodaj kolejny lek");
  await press("Nazwa leku: Wybierz lek");
  const other = await screen.findByRole("radio", { name: "Salbutamol wziewny" });
  expect(screen.queryByRole("radio", { name: "Cetyryzyna syrop" })).toBeNull();
  await fireEvent.press(other);
  for (const _ of ["2", "1"]) await press(fewer);
  expect(screen.getByRole("button", { name: fewer })).toBeDisabled();
  for (let packages = 1; packages < 10; packages++) await press(more);
  expect(screen.getByRole("button", { name: more })).toBeDisabled();
  await press("Usuń: Cetyryzyna syrop");
  await fireEvent.changeText(screen.getByLabelText("Komentarz dla lekarza (opcjonalnie)"), "Na wyjazd");
  await press("Dalej");
  expect(shownRoute()).toBe("PrescriptionOrder");
  await confirmAll();
  await press("Dalej");

  app.backend.faults.add({ path: "/DrugOrders", status: 500, times: 1 });
  await press("Potwierdź swoje zamówienie");
  await waitFor(() => expect(app.shownAlert()).toBe("Ups, coś poszło nie tak..."));
  app.backend.faults.add({ path: "/DrugOrders", cut: true, afterwards: true, times: 1 });
  await press("Potwierdź swoje zamówienie");
  await endNotice("drugOrder.orderSuccess");
  const order = { userId: JAN, comment: "Na wyjazd", drugs: [{ drugId: 51130, lag: 10 }] };
  expect(getOrders()).toEqual([order, order]);
  const forJan = { name: "Prescription", params: { accountId: JAN } };
  expect(navigationRef.getRootState()?.routes).toMatchObject([{ name: "Home" }, forJan]);
});

test.each([
  ["leads back", "Prescription"],
  ["leaves the patient where they have gone meanwhile", "Home"],
] as const)("a repeated order leaves out what needs a visit, and then %s", async (_, route) => {
  const { modalStore } = app.stores;
  await act(async () => navigate("Prescription", { accountId: undefined }));
  await waitFor(() => expect(listed().isReady).toBe(true));
  const [prescription] = listed().items.filter(
    ({ drugs, user }) => user.id !== ANNA && new Set(drugs.map(({ orderable }) => orderable)).size === 2,
  );
  const [first, ...others] = prescription.drugs.filter(({ orderable }) => orderable);
  await act(async () => navigate("PrescriptionReorder", { prescription }));
  screen.getByText(String(prescription.accessCode));
  await confirmAll();
  for (let left = Math.max(Number(first.lag), 3); left > 0; left--) await press(`Mniej opakowań: ${first.name}`);
  await press("Dalej");
  expect(getOrders()).toEqual([]);

  await act(async () => modalStore.drugReorderModal?.buttons[0].onPress());
  await waitFor(() => expect(modalStore.isVisibleNotice).toBe(true));
  const done = `Zamówiono ${others.length}/${prescription.drugs.length - 1} leków z recepty.`;
  expect(modalStore.notice?.text).toContain(done);
  const drugs = others.map(({ id, lag }) => ({ drugId: id, lag: Math.max(Number(lag), 3) }));
  expect(getOrders()).toEqual([{ userId: prescription.user.id, comment: "Ponowienie recepty", drugs }]);
  if (route !== "Prescription") await act(async () => navigate(route));
  await act(async () => modalStore.hideNotice());
  expect(shownRoute()).toBe(route);
  // The list is read anew for whoever comes back to it.
  const reads = route === "Prescription" ? 2 : 1;
  await waitFor(() => expect(app.requestsTo("/Prescriptions")).toHaveLength(reads));
});

test.each([
  ["opens for who may order", undefined, {}, undefined],
  ["needs a visit within the year", { status: 500, body: { isEligible: false } }, {}, /^Nie odbyłeś wizyty/],
  ["claims nothing when that can't be checked", { status: 500 }, {}, /^Ups/],
  [
    "needs a package or the public fund, without which no visit helps",
    { body: { isEligible: false } },
    { contracts: [selfPayment], pozDek: false },
    /^Recepty możesz zamawiać/,
  ],
  ["opens with the public fund alone", undefined, { contracts: [selfPayment], pozDek: true }, undefined],
])("a new order %s", async (_, fault, person, alert) => {
  if (fault) app.backend.faults.add({ path: "/Prescriptions/Eligibility", ...fault });
  app.stores.authStore.setUser(person);
  await chooseAccount(ANNA);
  await act(async () => navigate("Prescription", { accountId: undefined }));
  await press("Zamów receptę");
  await waitFor(() => expect(alert ? app.shownAlert() : shownRoute()).toMatch(alert ?? "PrescriptionOrder"));
  expect(shownRoute()).toBe(alert ? "Prescription" : "PrescriptionOrder");
  const questions = ["/Prescriptions", "/Prescriptions/Eligibility"].flatMap(app.requestsTo);
  expect(new Set(questions.map(({ query }) => query.userId))).toEqual(new Set([String(ANNA)]));
});

test("a new order that is started before the profile has come waits for it", async () => {
  await forgetProfile(app.stores.authStore);
  await act(async () => navigate("Prescription", { accountId: undefined }));
  await press("Zamów receptę");
  await fireEvent.press(await screen.findByText("Jan Kowalski"));
  await waitFor(() => expect(shownRoute()).toBe("PrescriptionOrder"));
});

test("a prescription that is to be repeated before the profile has come waits for it", async () => {
  await act(async () => navigate("Prescription", { accountId: undefined }));
  const [first] = await screen.findAllByText("Ponów receptę");
  await forgetProfile(app.stores.authStore);
  await fireEvent.press(first);
  await waitFor(() => expect(shownRoute()).toBe("PrescriptionReorder"));
});

const elsewhere = () => act(async () => navigate("FiltersSearch", { accountId: undefined }));
const toJan = async () => {
  await press("Wybierz konto: Anna Kowalska");
  await fireEvent.press(await screen.findByRole("radio", { name: "Jan Kowalski" }));
};

test.each([
  ["elsewhere", "an order", "Zamów receptę", "/Prescriptions/Eligibility", {}, elsewhere],
  ["elsewhere", "a prescription", "Zobacz receptę", "/Documents", {}, elsewhere],
  ["on to a child", "a prescription", "Zobacz receptę", "/Documents", {}, toJan],
  ["on to a child", "an order", "Zamów receptę", "/Prescriptions/Eligibility", {}, toJan],
  ["on to a child", "a refusal", "Zamów receptę", "/Prescriptions/Eligibility", { body: { isEligible: false } }, toJan],
])("who has gone %s meanwhile isn't shown %s", async (_to, _what, button, path, answer, leave) => {
  await act(async () => navigate("Prescription", { accountId: ANNA }));
  const [first] = await screen.findAllByText(button);
  app.backend.faults.add({ path, ...answer });
  const letGo = app.holdAnswers(path);
  await fireEvent.press(first);
  await leave();
  const route = shownRoute();
  await act(letGo);
  await waitFor(() => expect(app.stores.appStore.appLoading).toBe(false));
  expect([shownRoute(), app.shownAlert()]).toEqual([route, undefined]);
});

test("a check that is late for one person doesn't hold up an order for another", async () => {
  await chooseAccount(ANNA);
  await act(async () => navigate("Prescription", { accountId: undefined }));
  const letGo = app.holdAnswers("/Prescriptions/Eligibility");
  await press("Zamów receptę");
  await chooseAccount(JAN);
  await press("Zamów receptę");
  await act(letGo);
  await waitFor(() => expect(shownRoute()).toBe("PrescriptionOrder"));
});

test.each([
  ["once", {}, [ANNA, JAN]],
  ["again if they got lost", { cut: true, times: 1 }, [ANNA, ANNA, JAN]],
])("the drugs to choose from are asked for beside the right to order them, %s", async (_, fault, persons) => {
  app.backend.faults.add({ path: "/RecentDrugs", ...fault });
  const letGo = app.holdAnswers("/Prescriptions/Eligibility");
  await chooseAccount(ANNA);
  await act(async () => navigate("Prescription", { accountId: undefined }));
  await press("Zamów receptę");
  await waitFor(() => expect(app.requestsTo("/RecentDrugs")).toHaveLength(1));
  await act(letGo);
  await screen.findByText("Wybierz lek");
  await orderForJan();
  await screen.findByText("Wybierz lek");
  expect(app.requestsTo("/RecentDrugs").map(({ query }) => Number(query.userId))).toEqual(persons);
});

test("who has found and cancelled an order that got no answer can order the same again", async () => {
  const { accountStore, prescriptionStore } = app.stores;
  const drugs = [{ id: 51130, name: "Salbutamol wziewny", lag: 1 }] as RecentDrugRecord[];
  const order = () => prescriptionStore.makeNewOrder({ drugs, comment: "Ponowienie recepty", userId: JAN });
  app.backend.faults.add({ path: "/DrugOrders", status: 500, afterwards: true, times: 1 });
  const letGo = app.holdAnswers("/DrugOrders");
  const first = order();
  await waitFor(() => expect(getOrders()).toHaveLength(1));
  app.backend.faults.add({ path: "/BundledDrugOrders", cut: true, times: 1 });
  await letGo();
  expect(await first).toBe(false);

  accountStore.chooseAccount(accountStore.subAccounts[1]);
  await prescriptionStore.getBundledDrugOrders(app.stores.accountStore);
  await prescriptionStore.deleteBundledDrugOrder(prescriptionStore.drugOrders.of(accountStore).items[0]);
  expect(await order()).toBe(true);
  expect(getOrders()).toHaveLength(2);
});

test("an order that got no answer isn't made twice after a look at a list that didn't come", async () => {
  const { prescriptionStore } = app.stores;
  const drugs = [{ id: 51130, name: "Salbutamol wziewny", lag: 1 }] as RecentDrugRecord[];
  const order = () => prescriptionStore.makeNewOrder({ drugs, comment: "", userId: JAN });
  const letGo = app.holdAnswers("/DrugOrders");
  app.backend.faults.add({ path: "/DrugOrders", status: 500, afterwards: true, times: 1 });
  const first = order();
  await waitFor(() => expect(getOrders()).toHaveLength(1));
  app.backend.faults.add({ path: "/BundledDrugOrders", cut: true });
  await letGo();
  expect(await first).toBe(false);
  await chooseAccount(JAN);
  await prescriptionStore.getBundledDrugOrders(app.stores.accountStore);
  app.backend.faults.clear();
  expect(await order()).toBe(true);
  expect(getOrders()).toHaveLength(1);
});

test("a prescription that exists only on paper says so", async () => {
  const body = [{ fileId: "recepta", mediaType: "application/pdf", b64Content: "" }];
  app.backend.faults.add({ path: "/Documents", body });
  await act(async () => navigate("Prescription", { accountId: undefined }));
  await fireEvent.press((await screen.findAllByText("Zobacz receptę"))[0]);
  await waitFor(() => expect(app.shownAlert()).toMatch(/^Dokument dostępny w wersji papierowej/));
  expect(shownRoute()).toBe("Prescription");
});

test("what one person was prescribed and has ordered is gone as soon as another is chosen", async () => {
  const { accountStore, prescriptionStore } = app.stores;
  await chooseAccount(ANNA);
  await Promise.all([listed().load({}), prescriptionStore.getBundledDrugOrders(accountStore)]);
  const known = () => [listed(), prescriptionStore.drugOrders.of(accountStore)].map(({ items }) => items.length > 0);
  expect(known()).toEqual([true, true]);
  await chooseAccount(JAN);
  expect(known()).toEqual([false, false]);
});

test("drugs are only offered for whom they may be ordered", async () => {
  app.stores.authStore.setUser({ contracts: [selfPayment], pozDek: false });
  await act(async () => navigate("PrescriptionOrder", { accountId: undefined }));
  await press(/Wybierz, dla kogo chcesz zamówić receptę$/);
  await screen.findByRole("radio", { name: "Jan Kowalski" });
  expect(screen.queryByRole("radio", { name: "Anna Kowalska" })).toBeNull();
});

test("an order isn't repeated for whom it may not be made", async () => {
  app.stores.authStore.setUser({ contracts: [selfPayment], pozDek: false });
  const drugs = [{ id: 51130, name: "Salbutamol wziewny", lag: 1, orderable: true }] as Reorder["drugs"];
  await app.stores.prescriptionStore.onPressReorderPrescription({ user: { id: ANNA }, drugs }, () => {});
  expect([app.shownAlert(), getOrders()]).toEqual([expect.stringMatching(/^Recepty możesz zamawiać/), []]);
});

test("a prescription leads to the visit at which it was issued", async () => {
  await act(async () => navigate("Prescription", { accountId: undefined }));
  await fireEvent.press((await screen.findAllByText("Zobacz powiązaną wizytę"))[0]);
  const { bookingId } = listed().items.filter((one) => one.bookingId)[0];
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: "HomeBookingArchival", params: { bookingId } });
});

test("a cancelled order leaves the orders that wait for a doctor, once it is cancelled", async () => {
  await act(async () => navigate("Prescription", { accountId: undefined }));
  await press("Moje zamówienia");
  const choose = async (from: string, to: string) => {
    await press(`Wybierz filtr recept: ${from}`);
    await fireEvent.press(await screen.findByRole("radio", { name: to }));
  };
  await screen.findByText("Anuluj zamówienie");
  await choose("Wszystkie", "Zamówione");
  const cancel = async () => {
    await fireEvent.press(await screen.findByText("Anuluj zamówienie"));
    await act(() => app.pressAlertButton());
  };
  app.backend.faults.add({ method: "PUT", path: "/BundledDrugOrders", status: 500, times: 1 });
  await cancel();
  await waitFor(() => expect(app.shownAlert()).toBe("Ups, coś poszło nie tak..."));
  expect(app.stores.modalStore.isVisibleNotice).toBe(false);
  app.backend.faults.add({ method: "PUT", path: "/BundledDrugOrders", cut: true, afterwards: true, times: 1 });
  await cancel();
  await endNotice("drugOrder.deleted");
  await screen.findByText("Na razie nic tu nie ma");
  await choose("Zamówione", "Anulowane");
  expect(await screen.findAllByText("Anulowana")).not.toHaveLength(0);
  expect(screen.queryByText("Anuluj zamówienie")).toBeNull();
  // Nobody should go to the pharmacy for a prescription that was refused.
  await choose("Anulowane", "Odmowa");
  expect(await screen.findAllByText("Odrzucona")).not.toHaveLength(0);
  await choose("Odmowa", "Gotowe");
  expect(await screen.findAllByText("Gotowa")).not.toHaveLength(0);
});
