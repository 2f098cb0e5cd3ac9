import { MedicalAssistanceContainer } from "app/benefits/assistance/MedicalAssistanceContainer";
import { MedicalAssistanceType } from "app/benefits/assistance/MedicalAssistanceType";

export const NightMedicalAssistanceScreen = () => <MedicalAssistanceContainer txKey={MedicalAssistanceType.Night} />;
