import { FormRowTwoColumn, type FormRowTwoColumnProps } from "app/components/fields/FormRowTwoColumn";
import type { peselValidationRules } from "app/components/fields/validationRules";

type PeselRowProps = Partial<FormRowTwoColumnProps> & { rules: typeof peselValidationRules };

/** The field `pesel` of the surrounding form, with a tick once the number keeps the rules. */
export const PeselRow = ({ rules, ...row }: PeselRowProps) => (
  <FormRowTwoColumn
    name="pesel"
    labelTx="auth.pesel"
    placeholderTx="auth.pesel"
    keyboardType="number-pad"
    autoComplete="off"
    maxLength={11}
    iconMode="correctFail"
    correctRuleFunction={(pesel) => Object.values(rules.validate).every((rule) => rule(pesel) === true)}
    rules={rules}
    {...row}
  />
);
