import { StyleSheet, View } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { PersonnelImage } from "app/components/media/PersonnelImage";
import { Separator } from "app/components/screen/Separator";
import { StepIndicatorVertical } from "app/components/screen/StepIndicatorVertical";
import { Text } from "app/components/texts/Text";
import { AddressWithDirections } from "app/components/visits/AddressWithDirections";
import type { Booking } from "app/core/entities/booking";
import { ConsultationGroupValue } from "app/core/enums";
import { formatFullPersonnelName } from "app/core/helpers/personnelName";
import { navigate } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";
import { PhoneBooking } from "app/home/visits/PhoneBooking";
import { VideoInstructions } from "app/home/visits/VideoInstructions";

type VisitPlanSectionProps = {
  booking: Booking;
  /** Changes the number that the doctor calls, and tells whether it could. */
  onChangePhone?: (phone: string) => Promise<boolean>;
  isPhoneOpened?: boolean;
  isAfterConsultation?: boolean;
};

/** Who sees the patient, when, for what, and where or how. */
export const VisitPlanSection = (props: VisitPlanSectionProps) => {
  const { person, personnel, services, startTime } = props.booking;
  const doctor = formatFullPersonnelName(personnel.degree, personnel.firstName, personnel.lastName);
  const openDoctor = (personnelId = personnel.id) => {
    if (personnelId !== undefined) navigate("PersonnelDetails", { accountId: person.id, personnelId });
  };
  return (
    <View style={styles.plan}>
      {doctor !== "" && (
        <Touchable accessibilityRole="link" style={styles.doctor} onPress={() => openDoctor()}>
          <PersonnelImage barcodeImage={personnel.photo} size={60} />
          <Text preset="linkColored" text={doctor} style={styles.name} />
        </Touchable>
      )}
      <Separator />
      <StepIndicatorVertical
        data={{ slotStart: startTime, schedules: services }}
        pricePosition="below"
        mainContainer={styles.times}
        onPressPersonnel={openDoctor}
      />
      <Separator />
      <VisitMeans {...props} />
    </View>
  );
};

const VisitMeans = ({ booking, isAfterConsultation, isPhoneOpened, onChangePhone }: VisitPlanSectionProps) => {
  const { consultingRoom, facility, phoneToContact, service } = booking;
  switch (service.serviceGroup) {
    case ConsultationGroupValue.Call:
      return <PhoneBooking phone={phoneToContact} isOpenedAtFirst={isPhoneOpened} onChange={onChangePhone} />;
    case ConsultationGroupValue.VideoCall:
      return isAfterConsultation ? null : <VideoInstructions />;
    default:
      return (
        facility && (
          <View>
            <AddressWithDirections facility={facility} />
            {!isAfterConsultation && <Text preset="smallBold" text={consultingRoom} style={styles.room} />}
          </View>
        )
      );
  }
};

const styles = StyleSheet.create({
  plan: { gap: spacing.s },
  doctor: { flexDirection: "row", alignItems: "center", columnGap: spacing.s },
  name: { flex: 1, lineHeight: 24 },
  // The last row keeps a distance of its own.
  times: { marginBottom: -spacing.xs },
  room: { marginLeft: spacing.l },
});
