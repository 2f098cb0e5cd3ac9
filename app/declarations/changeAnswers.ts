import { MAX_TEXT_LENGTH } from "app/core/constants";
import {
  CauseOfChangeType,
  type DeclarationSection,
  ReasonForChangeType,
  WhichChangeType,
} from "app/core/entities/declaration";
import type { ValueOf } from "app/core/enums";

export const ChoiceFormType = { PERSONNEL: "personnel", PROVIDER: "provider" } as const;
export type ChoiceFormType = ValueOf<typeof ChoiceFormType>;

export const SHORTEST_DESCRIPTION = 2;

/** What the patient says of one choice: how often it was changed this year, and why. */
export type ChangeAnswers = Pick<
  DeclarationSection,
  "whichChange" | "causeOfChange" | "reasonForChange" | "description"
>;

/** The law asks the same of the provider and of the person; both sets of answers stand in one section. */
export const getChangeAnswers = (section: DeclarationSection, form: ChoiceFormType): ChangeAnswers =>
  withoutVoidAnswers(
    form === ChoiceFormType.PROVIDER
      ? section
      : {
          whichChange: section.personnelWhichChange,
          causeOfChange: section.causeOfChangePersonnel,
          reasonForChange: section.reasonForChangePersonnel,
          description: section.changePersonnelDescription,
        },
  );

export const setChangeAnswers = (
  section: DeclarationSection,
  form: ChoiceFormType,
  change: Partial<ChangeAnswers>,
): DeclarationSection => {
  const answers = withoutVoidAnswers({ ...getChangeAnswers(section, form), ...change });
  if (form === ChoiceFormType.PROVIDER) return { ...section, ...answers };
  return {
    ...section,
    personnelWhichChange: answers.whichChange,
    causeOfChangePersonnel: answers.causeOfChange,
    reasonForChangePersonnel: answers.reasonForChange,
    changePersonnelDescription: answers.description,
  };
};

/** Each answer opens the next question, so a changed one takes those behind it along: no form may say both. */
const withoutVoidAnswers = ({
  whichChange,
  causeOfChange,
  reasonForChange,
  description,
}: ChangeAnswers): ChangeAnswers => {
  const cause = whichChange === WhichChangeType.THIRD_OR_MORE ? causeOfChange : null;
  const reason = cause === CauseOfChangeType.FIRST ? reasonForChange : null;
  return {
    whichChange,
    causeOfChange: cause,
    reasonForChange: reason,
    description: reason === ReasonForChangeType.OTHER_REASON ? (description ?? "") : "",
  };
};

/** What is wrong with the reason that patients give in their own words. */
export const getDescriptionFault = (description: string) => {
  const { length } = description.trim();
  if (length < SHORTEST_DESCRIPTION) return "tooShort";
  return length > MAX_TEXT_LENGTH ? "tooLong" : undefined;
};

/** The question that still waits for a valid answer. */
export const getOpenQuestion = ({ whichChange, causeOfChange, reasonForChange, description }: ChangeAnswers) => {
  if (!whichChange) return "whichChange";
  if (whichChange === WhichChangeType.FIRST_OR_SECOND || causeOfChange === CauseOfChangeType.SECOND) return undefined;
  if (!causeOfChange) return "causeOfChange";
  if (!reasonForChange) return "reasonForChange";
  return reasonForChange === ReasonForChangeType.OTHER_REASON && getDescriptionFault(description)
    ? "description"
    : undefined;
};
