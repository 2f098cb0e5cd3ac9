import { SELF_PAYMENT_ID } from "app/core/constants";
import type { InternalReferralRecord } from "app/core/entities/referral";
import { navigate, openBesides } from "app/core/navigation/navigationService";
import { InternalReferralType } from "app/records/referrals/referralsApi";
import { forgetProfile, startPatientTests } from "app/session/testing";

jest.mock("app/core/navigation/navigationService", () => ({
  ...jest.requireActual("app/core/navigation/navigationService"),
  navigate: jest.fn(),
  openBesides: jest.fn(),
}));

const ZOFIA = 10402;

const app = startPatientTests();
beforeEach(() => {
  jest.clearAllMocks();
});

const internal = () => app.stores.referralStore.patientInternalReferrals.of(app.stores.accountStore);
const loadOpen = async () => {
  await internal().load({ category: InternalReferralType.APPOINTABLE });
  return internal().items;
};
const loadExternal = async () => {
  const list = app.stores.referralStore.patientExternalReferrals.of(app.stores.accountStore);
  await list.load({});
  return list.items;
};
const chooseAccount = (id: number) => {
  const { allRealAccounts, chooseAccount } = app.stores.accountStore;
  chooseAccount(allRealAccounts.filter((account) => account.id === id)[0]);
};

test("referrals go as soon as another account is chosen", async () => {
  expect(new Set((await loadOpen()).map(({ person }) => person.id)).size).toBe(3);
  chooseAccount(ZOFIA);
  expect(internal().items).toEqual([]);
  expect((await loadOpen()).map(({ person }) => person.id)).toEqual([ZOFIA]);
  expect(new Set((await loadExternal()).map(({ user }) => user.id))).toEqual(new Set([ZOFIA]));
});

test.each<[string, Partial<InternalReferralRecord>, boolean]>([
  ["that the patient pays", { contract: { id: SELF_PAYMENT_ID, name: "Płacę sam" } }, true],
  ["without a payer", { contract: undefined }, false],
  ["of somebody who has left the family", { person: { id: 1 } }, false],
])("a child's referral %s", async (_, change, isBookable) => {
  const { referralStore } = app.stores;
  const referral = (await loadOpen()).filter(({ person }) => person.id === ZOFIA)[0];
  const serviceId = Number(referral.bookingServiceId);
  await forgetProfile(app.stores.authStore);
  await referralStore.onPressScheduleAppointment({ ...referral, ...change });

  expect(app.shownAlert()).toBe(isBookable ? undefined : "Ups, coś poszło nie tak...");
  const choice = { accountId: ZOFIA, serviceId, payerId: SELF_PAYMENT_ID, referralId: referral.id };
  const search = ["FiltersSearch", { fromAddService: false, ...choice }];
  expect(jest.mocked(openBesides).mock.calls).toEqual(isBookable ? [search] : []);
});

test.each([
  ["opens", undefined, true],
  ["that fails to load is told of", { status: 500 }, false],
  ["that is missing is told of", { body: [] }, false],
])("the file of an e-referral %s", async (_, fault, isOpened) => {
  const { referralStore } = app.stores;
  const [referral] = await loadExternal();
  if (fault) app.backend.faults.add({ path: "/Documents", ...fault });
  await referralStore.onPressSeeReferral(referral);
  const file = { url: expect.stringMatching(/^data:/) };
  expect(jest.mocked(navigate).mock.calls).toMatchObject(isOpened ? [["PdfView", { fileType: "referral", file }]] : []);
  expect(app.shownAlert()).toBe(isOpened ? undefined : "Ups, coś poszło nie tak...");
});
