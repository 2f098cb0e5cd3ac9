import { MedicalAssistanceContainer } from "app/benefits/assistance/MedicalAssistanceContainer";
import { MedicalAssistanceType } from "app/benefits/assistance/MedicalAssistanceType";

/** At night, on Sundays and on public holidays. */
export const NightTwMedicalAssistanceScreen = () => <MedicalAssistanceContainer txKey={MedicalAssistanceType.Tw} />;
