import {
  type BenefitConfiguration,
  MyBenefitsSectionContainer,
} from "app/benefits/partners/MyBenefitsSectionContainer";

const mindoria: BenefitConfiguration = {
  sectionHeaderText: "myBenefits.mindoria.title",
  entitlement: "mindMedicalAssistance",
  beneficiaryLabel: "myBenefits.mindoria.authorizationBeneficiary",
  benefitCodeType: "mind",
  codes: [{}],
  instructions: [
    { tx: "myBenefits.mindoria.instruction.intro" },
    { tx: "myBenefits.mindoria.instruction.link", isAddress: true },
    { tx: "myBenefits.mindoria.instruction.details" },
    { tx: "myBenefits.mindoria.instruction.companyName", isBold: true },
    { tx: "myBenefits.mindoria.instruction.dot" },
  ],
};

/** Psychological support and personal development. */
export const MindoriaScreen = () => <MyBenefitsSectionContainer benefitConfiguration={mindoria} />;
