import { when } from "mobx";
import { PDFDocument } from "pdf-lib";
import {
  type Declaration,
  type DeclarationSigningSession,
  PersonnelType,
  ReasonForChangeType,
  WhichChangeType,
} from "app/core/entities/declaration";
import { ChoiceFormType } from "app/declarations/changeAnswers";
import { personnelApiNoAuth } from "app/declarations/declarationApi";
import { startSessionTests } from "app/session/testing";
import { demoAccounts } from "backend/data/demoAccounts";

const [ANNA, JAN, MARIA] = [10401, 10403, 10440];
const { DOCTOR, NURSE, MIDWIFE } = PersonnelType;
const STAFF = "/Personnel/GetPozPersonnelInFacilityByRole";
const UNKNOWN_ERROR = "Ups, coś poszło nie tak...";

const app = startSessionTests();
const { declarationForm, declarationStore } = app.stores;

const load = async (userId: number) => {
  await declarationStore.getDeclaration(userId);
  return declarationStore.declarationsAll.find((declaration) => declaration.userId === userId) as Declaration;
};

const open = async (userId: number, account: { email: string; password: string } = demoAccounts.full) => {
  await app.signIn(account);
  await app.stores.authStore.profile.getUserData();
  await load(userId);
  return declarationForm.setDeclarationToEdit(userId);
};

const untilPersonnelCame = () => when(() => !Object.values(declarationForm.personnelStates).includes("loading"));

/** The selection step with what it suggests. */
const select = async () => {
  await declarationForm.openSelection();
  await untilPersonnelCame();
  declarationForm.setDeclarationFacilityAndPersonnel();
};

const readForm = async (role: PersonnelType) => {
  const file = await declarationStore.createDeclarationPDF(role, declarationForm.papers);
  const form = (await PDFDocument.load(file?.b64Content ?? "")).getForm();
  return {
    text: (name: string) => form.getTextField(name).getText(),
    ticked: form
      .getFields()
      .map((field) => field.getName())
      .filter(
        (name) => form.getFieldMaybe(name)?.constructor.name === "PDFCheckBox" && form.getCheckBox(name).isChecked(),
      ),
  };
};

describe("a woman's first declaration", () => {
  beforeEach(async () => {
    await open(MARIA, demoAccounts.undeclared);
    await select();
  });

  test.each([
    ["sign", "done", "active"],
    ["refuse", "refused", "inActive"],
    ["giveUp", "refused", "inActive"],
    ["wait", "refused", "inActive"],
  ])("at the national login node: %s", async (decision, outcome, status) => {
    const { authStore } = app.stores;
    const maria = app.backend.data.accounts.find(({ profile }) => profile.id === MARIA)?.profile;
    Object.assign(maria ?? {}, { contracts: [{ id: 0, type: "Prv", name: "Płacę sam" }] });
    const session = await declarationStore.initSigningDeclaration(declarationForm.papers);
    await fetch(`${session?.uri.split("?")[0]}/decision?decision=${decision}`);
    const { kind } = await declarationStore.documentSignatureRetrieveAndSend(session as DeclarationSigningSession);
    expect(kind).toBe(outcome);

    const declaration = await load(MARIA);
    expect(declaration).toMatchObject({ status, isMale: false, sectionMidwife: { declarationType: MIDWIFE } });
    const isSigned = outcome === "done";
    // The public fund pays as soon as the profile says so.
    if (isSigned) {
      await when(() => Boolean(authStore.rightsOf(MARIA, {}).pozDek));
      expect(authStore.rightsOf(MARIA, {}).contracts).toContainEqual(expect.objectContaining({ type: "Nfz" }));
      return;
    }
    declarationForm.setDeclarationToEdit(MARIA);
    expect([authStore.rightsOf(MARIA, {}).pozDek, declarationForm.isFilled]).toEqual([false, true]);
    expect(await declarationStore.initSigningDeclaration(declarationForm.papers)).toBeDefined();
  });

  test("is filled into a form for each role", async () => {
    const change = [MIDWIFE, ChoiceFormType.PERSONNEL] as const;
    declarationForm.setDeclarationWhichChange(...change, WhichChangeType.THIRD_OR_MORE);
    declarationForm.setDeclarationCauseOfChange(...change, 1);
    declarationForm.setDeclarationReasonForChange(...change, ReasonForChangeType.OTHER_REASON);
    declarationForm.setDeclarationDescriptionReason(...change, "Gabinet zamknięto");
    for (const [role, reason] of [
      [DOCTOR, ReasonForChangeType.ADDRESS_CHANGED],
      [NURSE, ReasonForChangeType.PROVIDER_STOPPED],
    ] as const) {
      declarationForm.setDeclarationWhichChange(role, ChoiceFormType.PROVIDER, WhichChangeType.THIRD_OR_MORE);
      declarationForm.setDeclarationCauseOfChange(role, ChoiceFormType.PROVIDER, 1);
      declarationForm.setDeclarationReasonForChange(role, ChoiceFormType.PROVIDER, reason);
    }

    const { text, ticked } = await readForm(MIDWIFE);
    const { firstName, lastName } = declarationForm.midwife ?? {};
    expect(["lastName", "houseNumber", "postalCodeAndPlace", "phone", "midwifeFirstNameLastName"].map(text)).toEqual([
      "Wójcik",
      "7",
      "00-017, Warszawa",
      "605600705  ",
      `${firstName} ${lastName}`,
    ]);
    expect(text("midwifeThirdOrMoreOtherReasonExplanation")).toBe("Gabinet zamknięto");
    expect(ticked).toEqual([
      "firstOrSecondChange",
      "midwifeThirdOrMoreChange",
      "midwifeThirdOrMoreReason",
      "midwifeThirdOrMoreOtherReason",
    ]);
    const third = ["thirdOrMoreChange", "thirdOrMoreReason"];
    expect((await readForm(DOCTOR)).ticked).toEqual([
      ...third,
      "thirdOrMoreAddressChanged",
      "doctorFirstOrSecondChange",
    ]);
    expect((await readForm(NURSE)).ticked).toEqual([
      ...third,
      "thirdOrMoreProviderStopped",
      "nurseFirstOrSecondChange",
    ]);
    // The facility takes only forms that say the same as the data beside them.
    expect(await declarationStore.submitDeclaration(declarationForm.papers)).toBe(true);
  });

  test.each([
    ["a form", "/pdf/v1/filler", { status: 500 }],
    ["a page in place of a form", "/pdf/v1/filler", { body: "<html>Przerwa</html>", contentType: "text/html" }],
    ["a signing", "/pdf/v1/document-signature/init", { status: 500 }],
    ["a signing without a page", "/pdf/v1/document-signature/init", { body: {} }],
    ["a later part of what is sent", "/pdf/v1/filler/send", { status: 500 }],
    ["half an answer to what is sent", "/pdf/v1/filler/send", { body: '{"id' }],
  ])("tells of a failure: %s", async (_, path, fault) => {
    const { appStore } = app.stores;
    app.backend.faults.add({ path, ...fault });
    const answer = path.endsWith("init")
      ? await declarationStore.initSigningDeclaration(declarationForm.papers)
      : path.endsWith("send")
        ? await declarationStore.submitDeclaration(declarationForm.papers)
        : await declarationStore.createDeclarationPDF(DOCTOR, declarationForm.papers);
    expect([answer || undefined, app.shownAlert(), appStore.appLoading]).toEqual([undefined, UNKNOWN_ERROR, false]);
    expect(declarationStore.declarationStatusItems).toEqual([]);
  });
});

test("a child's declaration waits at the facility that it was sent to last, until it is signed there", async () => {
  const { facilitiesStore } = app.stores;
  await open(JAN);
  expect(await declarationStore.submitDeclaration(declarationForm.papers)).toBe(true);
  const first = declarationStore.declarationStatusItems[0].facility;

  await select();
  const other = facilitiesStore.POZFacilities.value.filter(({ id }) => id !== first.id).at(-1);
  declarationForm.setFacility(other ?? null);
  await untilPersonnelCame();
  declarationForm.setDeclarationFacilityAndPersonnel();
  const { text } = await readForm(DOCTOR);
  expect(["firstName", "guardian1FirstName", "guardian1HouseNumber"].map(text)).toEqual(["Jan", "Anna", "104 /12"]);
  expect(await declarationStore.submitDeclaration(declarationForm.papers)).toBe(true);
  expect(await load(JAN)).toMatchObject({ status: "sentUnsigned", facility: { id: other?.id } });

  await fetch(`${app.backend.address}/control/signature`, { method: "POST", body: JSON.stringify({ userId: JAN }) });
  const place = { facility: { id: other?.id } };
  const sections = { sectionDoctor: place, sectionNurse: place, sectionMidwife: undefined };
  expect(await load(JAN)).toMatchObject({ status: "active", ...place, ...sections });
  // Home and the search follow the profile.
  expect(app.stores.accountStore.allRealAccounts.find(({ id }) => id === JAN)?.pozDek).toBe(true);
  expect(declarationStore.declarationStatusItems).toEqual([]);
  declarationForm.setDeclarationToEdit(JAN);
  await declarationForm.openSelection();
  expect(declarationForm.facility?.id).toBe(other?.id);
  expect(new Set(app.requestsTo(STAFF).map(({ query }) => query.subAccount))).toEqual(new Set(["true"]));
});

test("a declaration counts as sent when the facility has all of it, whatever answers got lost", async () => {
  await open(JAN);
  app.backend.faults.add({ path: "/pdf/v1/filler/send", cut: true, afterwards: true });
  app.backend.faults.add({ path: "/Declaration", cut: true, times: 1 });
  expect(await declarationStore.submitDeclaration(declarationForm.papers)).toBe(false);
  expect(app.requestsTo("/pdf/v1/filler/send")).toEqual([]);
  expect(await declarationStore.submitDeclaration(declarationForm.papers)).toBe(true);
  expect([app.requestsTo("/pdf/v1/filler/send").length, declarationStore.declarationStatusItems.length]).toEqual([
    2, 1,
  ]);
});

test("nobody can be declared where they don't work", async () => {
  const { facilitiesStore } = app.stores;
  await open(JAN);
  await select();
  declarationForm.setFacility(facilitiesStore.POZFacilities.value[0]);
  expect(declarationForm).toMatchObject({
    availableDoctor: [],
    doctor: null,
    missingChoiceTx: "declaration.missingDoctor",
  });
  await untilPersonnelCame();

  // Whoever has left since is named by the facility.
  declarationForm.setPersonnel({ id: 1, title: "" }, DOCTOR);
  declarationForm.setDeclarationFacilityAndPersonnel();
  expect(await declarationStore.submitDeclaration(declarationForm.papers)).toBe(false);
  expect(app.shownAlert()).toMatch(/^Wybrana osoba nie przyjmuje już w tej placówce/);
});

test.each([
  ["another facility", 1],
  ["none", undefined],
])("the last facility's staff doesn't arrive late, once %s is chosen", async (_, next) => {
  const { facilitiesStore } = app.stores;
  await open(JAN);
  await select();
  const [first, ...others] = facilitiesStore.POZFacilities.value;
  // Many work at several facilities; this one doesn't.
  const body = { results: [{ id: 1, degree: "lek.", firstName: "Ewa", lastName: "Dawna" }] };
  app.backend.faults.add({ path: `${STAFF}?facilityId=${first.id}`, delayMs: 100, body });
  declarationForm.setFacility(first);
  declarationForm.setFacility(next === undefined ? null : others[next]);
  // What is asked later is answered later.
  await personnelApiNoAuth.getPozPersonnelByRole(first.id, DOCTOR);
  await untilPersonnelCame();
  const { availableDoctor, availableNurse, availableMidwife, doctor, nurse, midwife } = declarationForm;
  const known = [...availableDoctor, ...availableNurse, ...availableMidwife, doctor, nurse, midwife];
  expect(known.map((person) => person?.id)).not.toContain(1);
});

test("nobody is moved unasked from a facility that has closed", async () => {
  for (const part of app.backend.data.declarations) Object.assign(part.facility, { id: 1 });
  await open(JAN);
  await declarationForm.openSelection();
  expect(declarationForm).toMatchObject({ facility: null, missingChoiceTx: "declaration.missingFacility" });
});

test("only the declaration of the account that was asked for is opened", async () => {
  expect(await open(ANNA)).toBe(true);
  expect(declarationForm.setDeclarationToEdit(JAN)).toBe(false);
  expect(app.shownAlert()).toBe(UNKNOWN_ERROR);
});

test.each([
  ["lacks the midwife", MIDWIFE, { person: { id: 0 } }],
  ["names somebody from elsewhere", NURSE, { facility: { id: 1, name: "" } }],
  ["doesn't say why the doctor is changed", DOCTOR, { personnelWhichChange: 3 }],
])("a woman's declaration that %s has to be completed", async (_, role, change) => {
  const part = app.backend.data.declarations.find(({ declarationType }) => declarationType === role);
  Object.assign(part ?? {}, change);
  await open(ANNA);
  expect(declarationForm).toMatchObject({ declarationToEdit: { isMale: false }, isFilled: false });
  expect(await declarationStore.submitDeclaration(declarationForm.papers)).toBe(false);
});
