import { StyleSheet, View } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import type { ScheduleSlot, Service } from "app/core/entities/search";
import { ConsultationGroupValue, STATIONARY_GROUPS_FOR_DISPLAY_ITEMS } from "app/core/enums";
import { matchIconToServiceMethod } from "app/core/helpers/serviceMethod";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { FacilityInfoRow } from "app/search/slots/FacilityInfoRow";

type ServiceInfoRowProps = { schedule: ScheduleSlot; service: Pick<Partial<Service>, "serviceGroup">; size?: number };

/** How the doctor sees the patient: at a facility, by phone or by video. */
export const ServiceInfoRow = ({ schedule, service: { serviceGroup }, size = 22 }: ServiceInfoRowProps) => {
  const { facility, distance, personnel } = schedule;
  if (!serviceGroup || STATIONARY_GROUPS_FOR_DISPLAY_ITEMS.includes(serviceGroup)) {
    return <FacilityInfoRow facility={facility} distance={distance} />;
  }
  const phoneTx = personnel.isExternalDoctor ? "search.dutyTeleconsultation" : "search.phoneConsultation";
  return (
    <View style={styles.row}>
      <Icon icon={matchIconToServiceMethod(serviceGroup)} size={size} style={styles.icon} />
      {serviceGroup === ConsultationGroupValue.Call && <Text preset="regularBoldTighter" tx={phoneTx} />}
      {serviceGroup === ConsultationGroupValue.VideoCall && (
        <Text preset="regularBoldTighter" tx="search.videoConsultation" />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", columnGap: spacing.xxs },
  icon: { tintColor: color.primary },
});
