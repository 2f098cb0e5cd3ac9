import { useFormContext } from "react-hook-form";
import { ControlledCheckbox } from "app/components/fields/ControlledCheckbox";
import { requiredRuleBasic } from "app/components/fields/validationRules";
import { translate } from "app/core/translate";

export const noApprovals = {
  approvalAcceptTerms: false,
  approvalNoHealthChange: false,
  approvalNotHospitalized: false,
};

const NAMES = Object.keys(noApprovals) as (keyof typeof noApprovals)[];

/** What the patient confirms before every order. The form around it has `noApprovals` among its fields. */
export const DrugOrderApprovals = () => {
  const { control } = useFormContext<typeof noApprovals>();
  const terms = {
    link: translate("drugOrder.approvalAcceptTermsLink"),
    linkText: translate("drugOrder.approvalAcceptTermsLinkText"),
  };
  return NAMES.map((name) => (
    <ControlledCheckbox
      key={name}
      control={control}
      name={name}
      rules={requiredRuleBasic}
      multiline
      tx={`drugOrder.${name}`}
      {...(name === "approvalAcceptTerms" && terms)}
    />
  ));
};
