import { Text } from "app/components/texts/Text";
import type { TextPreset } from "app/components/texts/textPresets";
import type { ScheduleSlot } from "app/core/entities/search";
import { formatFullPersonnelName } from "app/core/helpers/personnelName";

type PersonnelLinkProps = {
  schedule: Pick<ScheduleSlot, "personnel">;
  onPressPersonnel: () => void;
  preset?: TextPreset;
};

/** The doctor, whose profile opens if there is one. */
export const PersonnelLink = ({
  schedule: { personnel },
  onPressPersonnel,
  preset = "linkSectionColored",
}: PersonnelLinkProps) => {
  const { id, degree, firstName, lastName } = personnel;
  const name = formatFullPersonnelName(degree, firstName, lastName);
  return id ? <Text preset={preset} text={name} onPress={onPressPersonnel} /> : <Text preset="section" text={name} />;
};
