import { CauseOfChangeType, PersonnelType, ReasonForChangeType, WhichChangeType } from "app/core/entities/declaration";
import {
  type ChangeAnswers,
  ChoiceFormType,
  getChangeAnswers,
  getOpenQuestion,
  setChangeAnswers,
} from "app/declarations/changeAnswers";
import { getDefaultSectionData } from "app/declarations/sections";

const { PROVIDER, PERSONNEL } = ChoiceFormType;
const { FIRST, SECOND } = CauseOfChangeType;
const { ADDRESS_CHANGED, OTHER_REASON } = ReasonForChangeType;
const { FIRST_OR_SECOND, THIRD_OR_MORE } = WhichChangeType;

const full: ChangeAnswers = {
  whichChange: THIRD_OR_MORE,
  causeOfChange: FIRST,
  reasonForChange: OTHER_REASON,
  description: "Długie kolejki",
};

test.each<[string, Partial<ChangeAnswers>, Partial<ChangeAnswers>, string | undefined]>([
  ["first choice", { whichChange: FIRST_OR_SECOND }, { causeOfChange: null, reasonForChange: null }, undefined],
  ["another cause", { causeOfChange: SECOND }, { reasonForChange: null }, undefined],
  ["another reason", { reasonForChange: ADDRESS_CHANGED }, {}, undefined],
  ["no reason yet", { reasonForChange: null }, {}, "reasonForChange"],
  ["no words for another reason yet", { description: " A " }, {}, "description"],
  ["the shortest words", { description: "Aż" }, {}, undefined],
  ["as many words as the form holds", { description: "A".repeat(50) }, {}, undefined],
  ["too many words for the form", { description: "A".repeat(51) }, {}, "description"],
  ["no cause yet", { causeOfChange: null }, { reasonForChange: null }, "causeOfChange"],
])("an answer takes along those that it makes void: %s", (_, change, dropped, openQuestion) => {
  for (const [form, other] of [
    [PROVIDER, PERSONNEL],
    [PERSONNEL, PROVIDER],
  ]) {
    const section = setChangeAnswers(
      setChangeAnswers(getDefaultSectionData(PersonnelType.NURSE), form, full),
      other,
      full,
    );
    const changed = setChangeAnswers(section, form, change);
    expect(getChangeAnswers(changed, form)).toEqual({ ...full, description: "", ...change, ...dropped });
    expect(getChangeAnswers(changed, other)).toEqual(full);
    expect(getOpenQuestion(getChangeAnswers(changed, form))).toBe(openQuestion);
  }
});
