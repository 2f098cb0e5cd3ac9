import {
  type BenefitConfiguration,
  MyBenefitsSectionContainer,
} from "app/benefits/partners/MyBenefitsSectionContainer";

const fitRytm: BenefitConfiguration = {
  sectionHeaderText: "myBenefits.fitRytm.title",
  entitlement: "fitRytmMedicalAssistance",
  beneficiaryLabel: "myBenefits.fitRytm.authorizationBeneficiary",
  benefitDetails: [
    [{ tx: "myBenefits.fitRytm.benefitDetails" }],
    [
      { tx: "myBenefits.fitRytm.discountCode40.code", isBold: true },
      { tx: "myBenefits.fitRytm.discountCode40.codeDescription" },
    ],
    [
      { tx: "myBenefits.fitRytm.discountCode20.code", isBold: true },
      { tx: "myBenefits.fitRytm.discountCode20.codeDescription" },
    ],
  ],
  benefitCodeType: "fitrytm",
  codes: [
    {
      discount: 40,
      txButton: "myBenefits.fitRytm.getCodeForty",
      txCode: "myBenefits.fitRytm.authorizationCode40",
    },
    {
      discount: 20,
      txButton: "myBenefits.fitRytm.getCodeTwenty",
      txCode: "myBenefits.fitRytm.authorizationCode20",
    },
  ],
  instructions: [
    { tx: "myBenefits.fitRytm.instruction.intro" },
    { tx: "myBenefits.fitRytm.instruction.link", isAddress: true },
    { tx: "myBenefits.fitRytm.instruction.details" },
  ],
};

/** Plans of diet and training. */
export const FitRytmScreen = () => <MyBenefitsSectionContainer benefitConfiguration={fitRytm} />;
