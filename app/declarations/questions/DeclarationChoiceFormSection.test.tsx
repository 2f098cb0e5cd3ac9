import { fireEvent, render, screen } from "@testing-library/react-native";
import { AccessibilityInfo } from "react-native";
import { DeclarationStatus, PersonnelType } from "app/core/entities/declaration";
import { ChoiceFormType } from "app/declarations/changeAnswers";
import { DeclarationChoiceFormSection } from "app/declarations/questions/DeclarationChoiceFormSection";
import { createEmptyDeclaration } from "app/declarations/sections";
import { startTestApp } from "app/startTestApp";

const app = startTestApp();
const { declarationForm, declarationStore } = app.stores;

const ERROR = "Błąd w formularzu, sprawdź czy wymagane pola wypełniono poprawnie";
const OTHER_REASON = /^z innych przyczyn/;
const NOW_ADULT = "ukończenie 18 lat, gdy wybrany lekarz jest pediatrą";

const ask = async (personnelType: PersonnelType) => {
  declarationStore.setDeclarationsAll(createEmptyDeclaration(1, DeclarationStatus.NONE));
  declarationForm.setDeclarationToEdit(1);
  const onPressSubmit = jest.fn();
  await render(
    <DeclarationChoiceFormSection
      personnelType={personnelType}
      choiceFormType={ChoiceFormType.PERSONNEL}
      infoTxArray={[]}
      onPressSubmit={onPressSubmit}
    />,
  );
  return onPressSubmit;
};
const choose = (name: string | RegExp) => fireEvent.press(screen.getByRole("radio", { name }));
const goOn = () => fireEvent.press(screen.getByRole("button", { name: "Dalej" }));

test("from the third choice of a year on, the form goes on only once it says why", async () => {
  const onPressSubmit = await ask(PersonnelType.DOCTOR);
  const expectToStay = async () => {
    await goOn();
    expect(screen.getByText(ERROR)).toBeTruthy();
    expect(onPressSubmit).not.toHaveBeenCalled();
  };
  await choose(/^po raz trzeci/);
  expect(screen.queryByText(ERROR)).toBeNull();
  await expectToStay();
  // The reasons belong to the cause above them.
  await choose(NOW_ADULT);
  expect(screen.getByRole("radio", { name: NOW_ADULT })).not.toBeChecked();
  await choose(/^Okoliczność/);
  await expectToStay();
  await choose(OTHER_REASON);
  await expectToStay();
  const words = screen.getByDisplayValue("");
  await fireEvent.changeText(words, "A");
  expect(screen.getByText("Min. wymagana długość: 2")).toBeTruthy();
  await fireEvent.changeText(words, "A".repeat(51));
  expect(screen.getByText("Maks. 50 znaków")).toBeTruthy();
  await fireEvent.changeText(words, "Gabinet zamknięto");
  await goOn();
  expect(onPressSubmit).toHaveBeenCalledTimes(1);
});

test("a question without an answer is gone back to, for screen readers too", async () => {
  const lead = jest.mocked(AccessibilityInfo.sendAccessibilityEvent).mockClear();
  await ask(PersonnelType.DOCTOR);
  await choose(/^po raz trzeci/);
  expect(lead).not.toHaveBeenCalled();
  await goOn();
  expect(lead.mock.calls).toEqual([[expect.anything(), "focus"]]);
  const answer = screen.getByRole("radio", { name: /^Okoliczność/ });
  expect(answer).toHaveProp("accessibilityHint", "Wybierz jedną z odpowiedzi");
});

test.each([PersonnelType.NURSE, PersonnelType.MIDWIFE])("nobody leaves their %s for coming of age", async (type) => {
  const onPressSubmit = await ask(type);
  await choose(/^po raz trzeci/);
  expect(screen.queryByText(NOW_ADULT)).toBeNull();
  await choose("Inna okoliczność");
  await goOn();
  expect(onPressSubmit).toHaveBeenCalled();
});
