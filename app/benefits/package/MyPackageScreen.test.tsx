import { act, screen } from "@testing-library/react-native";
import { MyPackageScreen } from "app/benefits/package/MyPackageScreen";
import { innerStack } from "app/components/screen/createScreenStack";
import type { UserRecord } from "app/core/entities/account";
import { goBack, navigationRef } from "app/core/navigation/navigationService";
import { nothing, prepareStack, pressText } from "app/core/navigation/testing";
import { forgetProfile, startSessionTests } from "app/session/testing";
import { demoAccounts } from "backend/data/demoAccounts";

const renderStack = prepareStack({
  MyPackageNavigator: innerStack({
    MyPackage: { screen: MyPackageScreen },
    ContractServicesScreen: nothing,
    Teleassistance: nothing,
    NightMedicalAssistance: nothing,
    NightTwMedicalAssistance: nothing,
    OrthopedicMedicalAssistance: nothing,
  }),
});

const app = startSessionTests();

const NIGHT: Partial<UserRecord> = { nightMedicalAssistance: true };
const ALL: Partial<UserRecord> = {
  ...NIGHT,
  nightTwMedicalAssistance: true,
  orthopedicMedicalAssistance: true,
  teleMedicalAssistance: true,
};
const paidAlone = [
  { id: 0, name: "Płacę sam" },
  { id: null, name: "?" },
];

const open = async (granted: Partial<UserRecord>, answer: object) => {
  const account = app.backend.data.accounts.find(({ profile }) => profile.email === demoAccounts.basic.email);
  Object.assign(account?.profile ?? {}, granted);
  await app.signIn(demoAccounts.basic);
  app.backend.faults.add({ path: "/Contracts", ...answer });
  await renderStack();
};

test.each([
  ["nothing", {}, { body: paidAlone }, ["Brak dostępnych pakietów"]],
  ["only help at night", NIGHT, { body: paidAlone }, ["Nocna Pomoc Medyczna"]],
  ["what nobody could load", {}, { status: 500 }, ["Nie udało się wczytać Twoich pakietów.", "Spróbuj ponownie"]],
  [
    "everything",
    ALL,
    { body: [...paidAlone, { id: 5, name: "Komfort" }, { id: 6, name: "Plus" }] },
    [
      ...["Badania i konsultacje", "Komfort", "Badania i konsultacje", "Plus", "Teleasysta ZEL"],
      ...["Nocna Pomoc Medyczna", "Nocna i Świąteczna Pomoc Medyczna", "Ostry Dyżur Ortopedyczny"],
    ],
  ],
])("a patient's package holds %s", async (_, granted, answer, expected) => {
  await open(granted, answer);
  await screen.findAllByText(expected[0]);
  const shown = screen.getAllByText(/./).map(({ props }) => props.children);
  expect(shown).toEqual(["Mój pakiet", ...expected]);
});

test("a package isn't called empty before the profile has told what it holds", async () => {
  await open(NIGHT, { body: paidAlone });
  await forgetProfile(app.stores.authStore);
  expect(screen.queryByText("Brak dostępnych pakietów")).toBeNull();
  await pressText("Spróbuj ponownie");
  await screen.findByText("Nocna Pomoc Medyczna");
});

test("each part of the package opens", async () => {
  await open(ALL, {
    body: [
      { id: 5, name: "Komfort" },
      { id: 6, name: "Plus" },
    ],
  });
  for (const [text, name, params] of [
    ["Plus", "ContractServicesScreen", { contractId: 6 }],
    ["Teleasysta ZEL", "Teleassistance"],
    ["Nocna Pomoc Medyczna", "NightMedicalAssistance"],
    ["Nocna i Świąteczna Pomoc Medyczna", "NightTwMedicalAssistance"],
    ["Ostry Dyżur Ortopedyczny", "OrthopedicMedicalAssistance"],
  ] as const) {
    await pressText(text);
    expect(navigationRef.getCurrentRoute()).toMatchObject({ name, ...(params && { params }) });
    await act(async () => goBack());
  }
});
