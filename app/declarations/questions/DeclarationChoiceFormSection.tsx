import { observer } from "mobx-react-lite";
import { useRef, useState } from "react";
import { StyleSheet, type TextInputInstance, View, type ViewInstance } from "react-native";
import { ButtonExpandable } from "app/components/buttons/ButtonExpandable";
import { FormButton } from "app/components/buttons/FormButton";
import { Checkbox, type CheckboxProps } from "app/components/choices/Checkbox";
import { useLeadTo } from "app/components/fields/useShownFault";
import { Announcement } from "app/components/texts/Announcement";
import { Text } from "app/components/texts/Text";
import { CauseOfChangeType, PersonnelType, ReasonForChangeType, WhichChangeType } from "app/core/entities/declaration";
import { palette } from "app/core/theme/palette";
import { rounding } from "app/core/theme/rounding";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { ChoiceFormType, getChangeAnswers, getOpenQuestion } from "app/declarations/changeAnswers";
import { OtherReasonField } from "app/declarations/questions/OtherReasonField";
import { getDeclarationSection } from "app/declarations/sections";

type DeclarationChoiceFormSectionProps = {
  personnelType: PersonnelType;
  choiceFormType: ChoiceFormType;
  /** What the numbers in the questions refer to. */
  infoTxArray: TxKey[];
  onPressSubmit: () => void;
};

const { FIRST_OR_SECOND, THIRD_OR_MORE } = WhichChangeType;
const { FIRST, SECOND } = CauseOfChangeType;
const { ADDRESS_CHANGED, PROVIDER_STOPPED, IS_NOW_ADULT, OTHER_REASON } = ReasonForChangeType;

const PROVIDER_STOPPED_TX = {
  [PersonnelType.DOCTOR]: "declaration.reasonForChange.providerStopped",
  [PersonnelType.NURSE]: "declaration.reasonForChange.providerStoppedNurse",
  [PersonnelType.MIDWIFE]: "declaration.reasonForChange.providerStoppedMidwife",
} as const satisfies Record<PersonnelType, TxKey>;

const getReasons = (type: PersonnelType): [ReasonForChangeType, TxKey][] => [
  [ADDRESS_CHANGED, "declaration.reasonForChange.addressChanged"],
  [PROVIDER_STOPPED, PROVIDER_STOPPED_TX[type]],
  // Only a paediatrician has to be left for coming of age.
  ...(type === PersonnelType.DOCTOR
    ? ([[IS_NOW_ADULT, "declaration.reasonForChange.isNowAdult"]] satisfies [ReasonForChangeType, TxKey][])
    : []),
  [OTHER_REASON, "declaration.reasonForChange.otherReason"],
];

const Option = (props: CheckboxProps) => <Checkbox multiline accessibilityRole="radio" {...props} />;

/** The questions of the law on one choice: how often it was changed this year and, from the third time on, why. */
export const DeclarationChoiceFormSection = observer(function DeclarationChoiceFormSection({
  personnelType,
  choiceFormType,
  infoTxArray,
  onPressSubmit,
}: DeclarationChoiceFormSectionProps) {
  const { declarationForm } = useStores().stores;
  const { declarationToEdit } = declarationForm;
  const [isErrorShown, setIsErrorShown] = useState(false);
  const firstAnswers = {
    whichChange: useRef<ViewInstance>(null),
    causeOfChange: useRef<ViewInstance>(null),
    reasonForChange: useRef<ViewInstance>(null),
  };
  const ownWords = useRef<TextInputInstance>(null);
  const leadTo = useLeadTo();
  const section = declarationToEdit && getDeclarationSection(declarationToEdit, personnelType);
  if (!section) return null;

  const { whichChange, causeOfChange, reasonForChange, description } = getChangeAnswers(section, choiceFormType);
  const openQuestion = getOpenQuestion(getChangeAnswers(section, choiceFormType));
  const shownError = isErrorShown ? openQuestion : undefined;
  /** Phones hear it from the answers. */
  const asked = (question: typeof openQuestion) => ({
    "aria-required": true,
    "aria-invalid": shownError === question,
  });
  const choice = [personnelType, choiceFormType] as const;
  const [whichTx, causeTx]: TxKey[] =
    choiceFormType === ChoiceFormType.PROVIDER
      ? ["declaration.currentYearChoice", "declaration.choiceTitle"]
      : ["declaration.currentYearChoice_nextForm", "declaration.choiceTitle_nextForm"];

  const whichOption = (value: WhichChangeType, tx: TxKey) => (
    <Option
      tx={tx}
      value={whichChange === value}
      ref={value === FIRST_OR_SECOND ? firstAnswers.whichChange : undefined}
      isError={shownError === "whichChange"}
      onToggle={() => declarationForm.setDeclarationWhichChange(...choice, value)}
    />
  );
  const causeOption = (value: CauseOfChangeType, tx: TxKey) => (
    <Option
      tx={tx}
      value={causeOfChange === value}
      ref={value === FIRST ? firstAnswers.causeOfChange : undefined}
      isError={shownError === "causeOfChange"}
      onToggle={() => declarationForm.setDeclarationCauseOfChange(...choice, value)}
    />
  );
  const goOn = () => {
    setIsErrorShown(openQuestion !== undefined);
    if (!openQuestion) onPressSubmit();
    else if (openQuestion === "description") ownWords.current?.focus();
    else leadTo(firstAnswers[openQuestion].current);
  };
  return (
    <>
      <View accessibilityRole="radiogroup" accessibilityLabel={translate(whichTx)} {...asked("whichChange")}>
        <Text preset="regularBoldTighter" tx={whichTx} />
        {whichOption(FIRST_OR_SECOND, "declaration.firstOrSecondChange")}
        {whichOption(THIRD_OR_MORE, "declaration.thirdOrMoreChange")}
      </View>
      {whichChange === THIRD_OR_MORE && (
        <View
          accessibilityRole="radiogroup"
          accessibilityLabel={translate(causeTx)}
          {...asked("causeOfChange")}
          style={styles.panel}
        >
          <Text preset="regularBoldTighter" tx={causeTx} />
          {causeOption(FIRST, "declaration.causeOfChange.first")}
          <View
            accessibilityRole="radiogroup"
            accessibilityLabel={translate("declaration.causeOfChange.first")}
            {...asked("reasonForChange")}
            style={[styles.reasons, causeOfChange !== FIRST && styles.disabled]}
          >
            {getReasons(personnelType).map(([value, tx], index) => (
              <Option
                key={value}
                ref={index === 0 ? firstAnswers.reasonForChange : undefined}
                circle
                tx={tx}
                value={reasonForChange === value}
                disabled={causeOfChange !== FIRST}
                isError={shownError === "reasonForChange"}
                onToggle={() => declarationForm.setDeclarationReasonForChange(...choice, value)}
              />
            ))}
            {reasonForChange === OTHER_REASON && (
              <OtherReasonField
                ref={ownWords}
                description={description}
                isRequiredShown={isErrorShown}
                onChange={(text) => declarationForm.setDeclarationDescriptionReason(...choice, text)}
              />
            )}
          </View>
          {causeOption(SECOND, "declaration.causeOfChange.second")}
        </View>
      )}
      {shownError && <Announcement isAlert preset="error" tx="error.errorInForm" />}
      {infoTxArray.length > 0 && <ButtonExpandable titleTx="declaration.clarifications" infoTxArray={infoTxArray} />}
      <FormButton isReady={shownError === undefined} tx="common.next" onPress={goOn} />
    </>
  );
});

const styles = StyleSheet.create({
  panel: { padding: spacing.s, borderRadius: rounding.s, backgroundColor: palette.lighterGrey7 },
  reasons: { marginLeft: spacing.l },
  disabled: { opacity: 0.5 },
});
