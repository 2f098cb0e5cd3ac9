import { useNavigation } from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";
import { observer } from "mobx-react-lite";
import { Heading } from "app/components/texts/Heading";
import { trackEvent } from "app/core/analytics";
import { PersonnelType } from "app/core/entities/declaration";
import type { DeclarationParams } from "app/core/navigation/RouteParams";
import type { TxKey } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { ChoiceFormType } from "app/declarations/changeAnswers";
import { DeclarationChoiceFormSection } from "app/declarations/questions/DeclarationChoiceFormSection";
import { DeclarationPersonnelSection } from "app/declarations/questions/DeclarationPersonnelSection";
import { DeclarationProviderSection } from "app/declarations/questions/DeclarationProviderSection";
import { getDeclarationSection, getDeclaredRoles } from "app/declarations/sections";
import { DeclarationStep } from "app/declarations/steps/DeclarationStep";
import { DeclarationHeaderStatus } from "app/declarations/steps/HeaderDeclaration";

type RoleStepProps = { type: PersonnelType; form: ChoiceFormType };

const { DOCTOR, NURSE, MIDWIFE } = PersonnelType;
const { PROVIDER, PERSONNEL } = ChoiceFormType;

const LEVELS = {
  [DOCTOR]: DeclarationHeaderStatus.DOCTOR_LEVEL,
  [NURSE]: DeclarationHeaderStatus.NURSE_LEVEL,
  [MIDWIFE]: DeclarationHeaderStatus.MIDWIFE_LEVEL,
};

const PROVIDER_INFOS: TxKey[] = ["declaration.clarifications_details_2", "declaration.clarifications_details_3"];
const PERSONNEL_INFOS: TxKey[] = [...PROVIDER_INFOS, "declaration.clarifications_details_4"];

/** For one role, the choice of the provider or that of the person, and the questions of the law on it. */
const RoleStep = observer(function RoleStep({ type, form }: RoleStepProps) {
  const navigation = useNavigation<NativeStackNavigationProp<DeclarationParams>>();
  const { declarationForm, declarationStore } = useStores().stores;
  const { declarationToEdit } = declarationForm;
  const section = declarationToEdit && getDeclarationSection(declarationToEdit, type);
  const role = type.toLowerCase() as Lowercase<PersonnelType>;

  const goOn = () => {
    const roles = getDeclaredRoles(declarationToEdit ?? { isMale: false });
    const nextRole = roles[roles.indexOf(type) + 1];
    if (form === PROVIDER) {
      navigation.navigate(`${type}Personnel`);
    } else if (nextRole) {
      navigation.navigate(`${nextRole}Provider`);
    } else {
      trackEvent("declaration_filled", { startingRoute: declarationStore.declarationStartingRoute });
      navigation.reset({ index: 1, routes: [{ name: "Management" }, { name: "Submit" }] });
    }
  };
  return (
    <DeclarationStep level={LEVELS[type]}>
      {form === PROVIDER ? (
        <>
          <Heading level={1} preset="regularTighter" tx={`declaration.${role}SectionInfo`} />
          <DeclarationProviderSection facility={declarationToEdit?.facility} />
        </>
      ) : (
        section && (
          <DeclarationPersonnelSection
            personnel={section.personnel}
            personnelDataSectionTitle={`declaration.${role}DataSectionTitle`}
            personnelNameTitle={`declaration.${role}Name`}
          />
        )
      )}
      <DeclarationChoiceFormSection
        personnelType={type}
        choiceFormType={form}
        infoTxArray={form === PROVIDER ? PROVIDER_INFOS : PERSONNEL_INFOS}
        onPressSubmit={goOn}
      />
    </DeclarationStep>
  );
});

export const DoctorProviderScreen = () => <RoleStep type={DOCTOR} form={PROVIDER} />;
export const DoctorPersonnelScreen = () => <RoleStep type={DOCTOR} form={PERSONNEL} />;
export const NurseProviderScreen = () => <RoleStep type={NURSE} form={PROVIDER} />;
export const NursePersonnelScreen = () => <RoleStep type={NURSE} form={PERSONNEL} />;
export const MidwifeProviderScreen = () => <RoleStep type={MIDWIFE} form={PROVIDER} />;
export const MidwifePersonnelScreen = () => <RoleStep type={MIDWIFE} form={PERSONNEL} />;
