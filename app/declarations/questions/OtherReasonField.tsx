import type { Ref } from "react";
import type { TextInputInstance } from "react-native";
import { TextField } from "app/components/fields/TextField";
import { translate } from "app/core/translate";
import { getDescriptionFault, SHORTEST_DESCRIPTION } from "app/declarations/changeAnswers";

type OtherReasonFieldProps = {
  ref: Ref<TextInputInstance>;
  description: string;
  onChange: (description: string) => void;
  /** Marks it also while nothing is typed. */
  isRequiredShown: boolean;
};

/** The patient's own words for a reason that the form doesn't list. */
export const OtherReasonField = ({ ref, description, onChange, isRequiredShown }: OtherReasonFieldProps) => {
  const fault = getDescriptionFault(description);
  const messages = {
    tooShort: translate("error.textIsToShort_short", { value: SHORTEST_DESCRIPTION }),
    tooLong: translate("error.textIsToLong_short"),
  };
  const isShown = fault !== undefined && (description !== "" || isRequiredShown);
  return (
    <TextField
      ref={ref}
      isRequired
      accessibilityLabel={translate("declaration.reasonForChange.otherReason")}
      autoCapitalize="sentences"
      returnKeyType="done"
      value={description}
      status={isShown ? "error" : undefined}
      helper={isShown && description !== "" ? messages[fault] : undefined}
      onChangeText={onChange}
    />
  );
};
