import { act, screen, waitFor } from "@testing-library/react-native";
import { runInAction } from "mobx";
import { bookingsApi } from "app/api/bookingsApi";
import { OCCUPATIONAL_SERVICE_ID as EXAMINATION, LAB_SERVICE_ID } from "app/core/constants";
import type { OccupationalLaboratoryTest, OccupationalVisitOption } from "app/core/entities/occupational";
import { goBack, navigate } from "app/core/navigation/navigationService";
import { nothing, prepareStack, press, shownRoute } from "app/core/navigation/testing";
import { occupationalScreens } from "app/occupational/screens";
import { testsBefore } from "app/search/slots/chooseVisit";
import { startSessionTests } from "app/session/testing";
import { isCalledOff } from "backend/data/bookings";
import { companies } from "backend/data/companies";
import { exposures } from "backend/data/occupational";

const renderStack = prepareStack({
  Home: nothing,
  ...occupationalScreens,
  PrescriptionOrder: nothing,
  ScheduleCart: nothing,
  ScheduleResult: nothing,
});

const app = startSessionTests();

const paperReferral = {
  hasSanitaryExaminationReferral: false,
  hasStoolResultsForCarrier: false,
  issueDate: new Date().toISOString().slice(0, 10),
  nip: companies[0].nip,
  type: "Periodic",
  workPosition: "Piekarz",
} as const;

const BOOKINGS = "/OccupationalMedicine/Bookings";
const LABORATORY = "/booking/v1/bookings";

/** What of the two is booked. */
const booked = () =>
  app.backend.data.bookings
    .filter((booking) => !isCalledOff(booking))
    .flatMap(({ services: [service] }) => service?.id ?? [])
    .filter((id) => id === LAB_SERVICE_ID || id === EXAMINATION)
    .sort();

/** At the facility that has the first free date. */
const chooseAppointments = async (position = 0) => {
  const { examinationStore, slotStore } = app.stores;
  const [{ id }] = app.backend.data.occupationalReferrals.filter(({ usedFor }) => !usedFor);
  examinationStore.setReferralId(id);
  await examinationStore.getOccupationalMedicineSchedule({ referralId: id });
  const [{ facility }] = examinationStore.occupationalVisitSchedule;
  const visits = examinationStore.occupationalVisitSchedule.filter((visit) => visit.facility.id === facility.id);
  const visit = visits.at(position) as OccupationalVisitOption;
  examinationStore.updateOccupationalMedicineField("occupationalVisit", visit);
  await slotStore.getSchedule({ filtersOverride: testsBefore(visit) });
  const [slot] = slotStore.schedules;
  const schedule = { name: "", serviceId: LAB_SERVICE_ID, personnel: slot.personnel, time: slot.slotStart };
  const test = { ...slot, schedules: [schedule] } as OccupationalLaboratoryTest;
  examinationStore.updateOccupationalMedicineField("laboratoryTest", test);
};

beforeEach(async () => {
  await app.signIn();
  await app.stores.authStore.profile.getUserData();
  await chooseAppointments();
});

test("an examination can be booked before it is noted who examines", async () => {
  const { examinationStore } = app.stores;
  const [{ uuid, slotStart, facility }] = examinationStore.occupationalVisitSchedule;
  const body = { results: [{ uuid, slotStart, facility, schedules: [{ name: "Badanie", personnel: null }] }] };
  app.backend.faults.add({ path: "/OccupationalMedicine/GetScheduler", body });
  const { laboratoryTest } = examinationStore.occupationalMedicineData;
  await examinationStore.searchVisitsAgain();
  examinationStore.updateOccupationalMedicineField("occupationalVisit", examinationStore.occupationalVisitSchedule[0]);
  examinationStore.updateOccupationalMedicineField("laboratoryTest", laboratoryTest);
  await renderStack();
  await act(async () => navigate("OccupationalMedicineNavigator", { screen: "ReferralSummary" }));
  await press("Umów");
  await waitFor(() => expect(shownRoute()).toBe("ScheduleCart"));
});

test("both appointments are booked once, and then forgotten for the next referral", async () => {
  const { bookingStore, examinationStore } = app.stores;
  const { bookBoth } = examinationStore;
  expect(await Promise.all([bookBoth(), bookBoth()])).toEqual([true, false]);
  expect([booked(), app.shownAlert()]).toEqual([[LAB_SERVICE_ID, EXAMINATION], undefined]);
  expect(app.requestsTo(LABORATORY)[0].body).toMatchObject({ phoneToContact: app.stores.authStore.user?.phone });
  expect(bookingStore.cart.items.map(({ service }) => service.id)).toContain(EXAMINATION);
  expect(examinationStore).toMatchObject({
    occupationalReferralId: null,
    occupationalMedicineData: { laboratoryTest: null, occupationalVisit: null },
  });
});

test.each([
  ["the examination", EXAMINATION, "Badania laboratoryjne, "],
  ["the tests", LAB_SERVICE_ID, "Badanie medycyny pracy, "],
])(
  "who cancels %s is told that the other appointment stands, and can cancel it with one press",
  async (_, serviceId, words) => {
    const { bookingStore, modalStore, examinationStore } = app.stores;
    await examinationStore.bookBoth();
    const cancelled = bookingStore.findBooking(({ service }) => service.id === serviceId);
    await bookingStore.deleteBooking(cancelled?.id ?? 0);
    await waitFor(() => expect(modalStore.alertModal?.description).toContain(words));
    app.pressAlertButton();
    await waitFor(() => expect(booked()).toEqual([]));
    expect(modalStore.isVisibleCancelBookingModal).toBe(false);
  },
);

test.each([
  ["cost what all of it costs, and are paid for next", 40, [120, 30], "190 zł", {}, "ScheduleCart"],
  ["are paid for next also if nobody has told so", undefined, [undefined], undefined, {}, "ScheduleCart"],
  ["are done when they are free", 0, [0], undefined, { body: { results: [], total: 0 } }, "ScheduleResult"],
])("both appointments %s", async (_, testPrice, visitPrices, total, cart, route) => {
  const { laboratoryTest, occupationalVisit } = app.stores.examinationStore.occupationalMedicineData;
  const [visit, test] = [occupationalVisit as OccupationalVisitOption, laboratoryTest as OccupationalLaboratoryTest];
  const { updateOccupationalMedicineField } = app.stores.examinationStore;
  const schedules = visitPrices.map((price, index) => ({ ...visit.schedules[0], name: `Badanie ${index}`, price }));
  updateOccupationalMedicineField("occupationalVisit", { ...visit, schedules });
  updateOccupationalMedicineField("laboratoryTest", {
    ...test,
    schedules: [{ ...test.schedules[0], price: testPrice }],
  });
  await renderStack();
  await act(async () => navigate("OccupationalMedicineNavigator", { screen: "ReferralSummary" }));
  await screen.findByText("Harmonogram wizyty");
  expect(screen.queryByText(total ?? /^Cena pakietu/)).toEqual(total ? expect.anything() : null);
  if ("body" in cart) app.backend.faults.add({ path: "/Bookings", ...cart });
  await press("Umów");
  await waitFor(() => expect(shownRoute()).toBe(route));
});

test("the summary stays as long as neither appointment stands", async () => {
  await renderStack();
  await act(async () => navigate("OccupationalMedicineNavigator", { screen: "ReferralSummary" }));
  app.backend.faults.add({ path: BOOKINGS, body: { error: true, message: "Termin zajęty" } });
  await press("Umów");
  await waitFor(() => expect(app.shownAlert()).toBe("Termin zajęty"));
  await waitFor(() => expect(app.stores.occupationalMedicineStore.isBooking).toBe(false));
  expect(shownRoute()).toBe("ReferralSummary");
});

test("who has begun something else while both are booked finds it again behind the cart", async () => {
  await renderStack();
  await act(async () => navigate("OccupationalMedicineNavigator", { screen: "ReferralSummary" }));
  const letGo = app.holdAnswers(BOOKINGS);
  await press("Umów");
  await act(async () => navigate("PrescriptionOrder", { accountId: undefined }));
  await act(letGo);
  await waitFor(() => expect(shownRoute()).toBe("ScheduleCart"));
  await act(async () => goBack());
  expect(shownRoute()).toBe("PrescriptionOrder");
});

test.each([
  ["is refused", { body: { error: true, message: "Termin zajęty" } }, "Termin zajęty", []],
  ["gets no answer", { cut: true }, "Ups, coś poszło nie tak...", []],
  ["fails", { status: 500 }, "Ups, coś poszło nie tak...", []],
  ["is booked, but the answer gets lost", { cut: true, afterwards: true }, undefined, [LAB_SERVICE_ID, EXAMINATION]],
])("when the examination %s, either both appointments stand or none", async (_, fault, alert, expected) => {
  app.backend.faults.add({ path: BOOKINGS, times: 1, ...fault });
  expect(await app.stores.examinationStore.bookBoth()).toBe(expected.length > 0);
  expect([booked(), app.shownAlert()]).toEqual([expected, alert]);
});

test("as long as nobody knows whether the examination is booked, its tests stay", async () => {
  const { modalStore, examinationStore } = app.stores;
  const { bookBoth } = examinationStore;
  app.backend.faults.add({ path: BOOKINGS, status: 500, afterwards: true, times: 1 });
  const letGo = app.holdAnswers(BOOKINGS);
  const booking = bookBoth();
  await waitFor(() => expect(app.requestsTo(BOOKINGS)).toHaveLength(1));
  app.backend.faults.add({ path: "/Bookings", cut: true, times: 2 });
  await letGo();
  expect(await booking).toBe(false);
  expect(modalStore.alertModal?.description).toMatch(/^Nie wiemy, czy wizyta u lekarza jest umówiona/);

  expect(await bookBoth()).toBe(true);
  expect([booked(), app.requestsTo(BOOKINGS).length]).toEqual([[LAB_SERVICE_ID, EXAMINATION], 1]);
});

test("an examination that is arranged above one without an answer leaves that one its tests", async () => {
  const { occupationalReferrals } = app.backend.data;
  const [referral] = occupationalReferrals;
  app.backend.faults.add({ path: BOOKINGS, status: 500, afterwards: true, times: 1 });
  const letGo = app.holdAnswers(BOOKINGS);
  const booking = app.stores.examinationStore.bookBoth();
  await waitFor(() => expect(app.requestsTo(BOOKINGS)).toHaveLength(1));
  app.backend.faults.add({ path: "/Bookings", cut: true, times: 2 });
  await letGo();
  expect(await booking).toBe(false);

  occupationalReferrals.push({ ...referral, id: referral.id + 1, usedFor: undefined });
  await chooseAppointments(-1);
  expect(await app.stores.examinationStore.bookBoth()).toBe(true);
  expect(booked()).toEqual([LAB_SERVICE_ID, LAB_SERVICE_ID, EXAMINATION, EXAMINATION]);
});

test("tests that are taken back aren't taken for those of another examination", async () => {
  const { examinationStore } = app.stores;
  const [referral] = app.backend.data.occupationalReferrals;
  app.backend.data.occupationalReferrals.push({ ...referral, id: referral.id + 1 });
  await chooseAppointments(-1);
  await examinationStore.bookBoth();
  await chooseAppointments();
  app.backend.faults.add({ path: BOOKINGS, times: 1, body: { error: true, message: "Termin zajęty" } });
  expect(await examinationStore.bookBoth()).toBe(false);
  // What is asked later is answered later.
  await bookingsApi.getUpcoming();
  expect([booked(), app.shownAlert()]).toEqual([[LAB_SERVICE_ID, EXAMINATION], "Termin zajęty"]);
});

type Store = typeof app.stores.examinationStore;

test.each<[string, (store: Store, laboratoryBookingId: number) => unknown]>([
  ["the same is booked again", () => {}],
  ["the patient has cancelled it", (_, id) => app.stores.bookingStore.deleteBooking(id)],
  [
    "another test is chosen",
    (store) => {
      const { laboratoryTest } = store.occupationalMedicineData;
      store.updateOccupationalMedicineField("laboratoryTest", laboratoryTest && { ...laboratoryTest });
    },
  ],
])("a laboratory test that couldn't be taken back is told of, and isn't left over when %s", async (_, goOn) => {
  const { modalStore, examinationStore } = app.stores;
  app.backend.faults.add({ path: BOOKINGS, cut: true, times: 1 });
  app.backend.faults.add({ path: LABORATORY, method: "DELETE", status: 500, times: 1 });
  expect(await examinationStore.bookBoth()).toBe(false);
  expect(booked()).toEqual([LAB_SERVICE_ID]);
  expect(modalStore.alertModal?.description).toContain("termin badań laboratoryjnych jest nadal zarezerwowany");

  const test = app.backend.data.bookings.find(({ services }) => services[0]?.id === LAB_SERVICE_ID);
  await goOn(examinationStore, test?.id ?? 0);
  expect(await examinationStore.bookBoth()).toBe(true);
  expect(booked()).toEqual([LAB_SERVICE_ID, EXAMINATION]);
});

test("a laboratory test whose booking got no answer isn't left over when another one is chosen", async () => {
  const { examinationStore } = app.stores;
  app.backend.faults.add({ path: "/Bookings", cut: true });
  app.backend.faults.add({ path: LABORATORY, method: "POST", cut: true, afterwards: true, times: 1 });
  expect(await examinationStore.bookBoth()).toBe(false);
  app.backend.faults.clear();
  await chooseAppointments(-1);
  expect(await examinationStore.bookBoth()).toBe(true);
  expect(booked()).toEqual([LAB_SERVICE_ID, EXAMINATION]);
});

test("what the patient looks at while both are being booked isn't booked instead", async () => {
  const { examinationStore } = app.stores;
  const [agreed, other] = examinationStore.occupationalVisitSchedule;
  const booking = examinationStore.bookBoth();
  examinationStore.updateOccupationalMedicineField("occupationalVisit", other);
  expect(await booking).toBe(true);
  const [sent] = app.requestsTo(BOOKINGS);
  expect(sent.body).toMatchObject({ uuid: agreed.uuid });
});

test("an examination that somebody else has taken isn't offered again", async () => {
  const { examinationStore } = app.stores;
  const [taken, other] = examinationStore.occupationalVisitSchedule;
  app.backend.faults.add({ path: BOOKINGS, body: { error: true }, times: 1 });
  await examinationStore.bookBoth();
  expect(examinationStore.occupationalVisitSchedule).not.toContain(taken);
  expect(examinationStore.occupationalVisitSchedule).toContain(other);
});

test.each([
  ["that has arrived", true, true],
  ["that hasn't arrived", false, false],
])(
  "a referral %s without an answer is created once, however often it is sent",
  async (_, afterwards, isKnownAtOnce) => {
    const { examinationStore: store } = app.stores;
    const { occupationalReferrals } = app.backend.data;
    const before = occupationalReferrals.length;
    const [{ workPosition }] = occupationalReferrals;
    runInAction(() => {
      store.occupationalReferralForm = { ...paperReferral, workPosition, exposuresIds: [exposures[0].data[0].id] };
    });
    const REFERRALS = "/OccupationalMedicine/Referrals";
    app.backend.faults.add({ path: REFERRALS, method: "POST", cut: true, afterwards, times: 1 });
    expect(await store.createOccupationalReferral()).toBe(isKnownAtOnce);
    expect(await store.createOccupationalReferral()).toBe(true);
    expect(store.occupationalReferralId).toBe(occupationalReferrals[0].id);
    expect(occupationalReferrals).toHaveLength(before + (isKnownAtOnce ? 2 : 1));
  },
);

test("a search for dates that fails isn't taken for one that finds none", async () => {
  const { examinationStore } = app.stores;
  const query = { referralId: examinationStore.occupationalReferralId };
  app.backend.faults.add({ path: "/OccupationalMedicine/GetScheduler", cut: true, times: 1 });
  await examinationStore.getOccupationalMedicineSchedule(query);
  expect(examinationStore).toMatchObject({ hasVisitSearchFailed: true, occupationalVisitSchedule: [] });

  await examinationStore.searchVisitsAgain();
  expect(examinationStore.hasVisitSearchFailed).toBe(false);
  expect(examinationStore.occupationalVisitSchedule.length).toBeGreaterThan(0);
});
