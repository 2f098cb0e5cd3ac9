import { StyleSheet, View } from "react-native";
import { TapArea } from "app/components/buttons/TapArea";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import type { Booking } from "app/core/entities/booking";
import type { VisitFacility } from "app/core/entities/search";
import { ConsultationGroupValue, ToggleMode } from "app/core/enums";
import { hasPosition } from "app/core/helpers/hasPosition";
import { isRemoteService } from "app/core/helpers/serviceMethod";
import { showPhoneNumber } from "app/core/helpers/texts";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";

export type ButtonExpandableBookingProps = {
  booking: Pick<Booking, "phoneToContact"> & {
    service: Pick<Booking["service"], "serviceGroup">;
    facility?: Pick<VisitFacility, "address" | "parkingAvailable">;
  };
  bottomButtonContent?: { title: string; icon: Icons; details?: string };
  isOpened: boolean;
  toggleIcon: Icons;
  toggleBottomButton: (mode: ToggleMode) => void;
  isArchived?: boolean;
  /** The card stands in a vertical list, not in the home screen's carousel. */
  vertical?: boolean;
  handlePhoneChangeAndNavigate: () => void;
  onPressVideoManual: () => void;
  trackAndNavigateToFacility: () => void;
};

/** The bottom bar of a visit's card: where the visit takes place, or how to be reached for it. */
export const ButtonExpandableBooking = (props: ButtonExpandableBookingProps) => {
  const { booking, bottomButtonContent, isOpened, toggleBottomButton, isArchived, vertical } = props;
  if (!bottomButtonContent) return null;
  const { serviceGroup } = booking.service;
  const isCall = serviceGroup === ConsultationGroupValue.Call;
  const isVideoCall = serviceGroup === ConsultationGroupValue.VideoCall;
  const isRemote = isRemoteService(booking.service);
  const isGrey = Boolean(isArchived && !vertical);
  const content = (
    <>
      <View style={styles.line}>
        <Icon icon={bottomButtonContent.icon} size={14} style={styles.white} containerStyle={styles.icon} />
        <View style={styles.texts}>
          <Text preset="smallWhite" text={bottomButtonContent.title} />
          {Boolean(bottomButtonContent.details) && <Text preset="smallWhite" text={bottomButtonContent.details} />}
        </View>
        {isRemote ? <FoldMark {...props} isGrey={isGrey} /> : <FacilityMarks {...props} isGrey={isGrey} />}
      </View>
      {isOpened && isCall && <PhoneInstruction {...props} />}
      {isOpened && isVideoCall && <VideoInstruction {...props} />}
    </>
  );
  const look = { testID: "buttonExpandableBookingTestId", style: [styles.bar, isGrey && styles.greyBar] };
  return isRemote ? (
    <TapArea {...look} onPress={() => toggleBottomButton(ToggleMode.TOGGLE)}>
      {content}
    </TapArea>
  ) : (
    <View {...look}>{content}</View>
  );
};

type PartProps = ButtonExpandableBookingProps & { isGrey: boolean };

const FoldMark = ({ toggleIcon, toggleBottomButton, isOpened, isGrey }: PartProps) => (
  <Icon
    icon={toggleIcon}
    size={14}
    style={isGrey ? styles.greyFoldMark : styles.foldMark}
    containerStyle={styles.foldMarkArea}
    accessibilityLabel={translate(isOpened ? "common.showLess" : "common.showMore")}
    aria-expanded={isOpened}
    onPress={() => toggleBottomButton(ToggleMode.TOGGLE)}
  />
);

const FacilityMarks = ({ booking: { facility }, trackAndNavigateToFacility, isGrey }: PartProps) => (
  <View style={styles.marks}>
    {facility?.parkingAvailable && (
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={translate("details.parkingAvailableOnFacility")}
        style={[styles.parking, isGrey && styles.greyParking]}
      >
        <Text
          allowFontScaling={false}
          preset="smallWhite"
          text="P"
          style={[styles.parkingLetter, isGrey && styles.greyParkingLetter]}
        />
      </View>
    )}
    {hasPosition(facility?.address) && (
      <Icon icon={Icons.MAP} size={20} style={styles.white} onPress={trackAndNavigateToFacility} />
    )}
  </View>
);

const PhoneInstruction = ({
  booking: { phoneToContact },
  isArchived,
  handlePhoneChangeAndNavigate,
}: ButtonExpandableBookingProps) => (
  <Text preset="smallWhite" style={styles.phone}>
    {phoneToContact
      ? `${translate("bookings.contactNumber")} ${showPhoneNumber(phoneToContact)} `
      : `${translate("bookings.phoneMissing")} `}
    {!isArchived && (
      <Text preset="smallWhite" tx="common.edit" style={styles.link} onPress={handlePhoneChangeAndNavigate} />
    )}
  </Text>
);

const VideoInstruction = ({ isArchived, onPressVideoManual }: ButtonExpandableBookingProps) => (
  <View style={styles.video}>
    <Text preset="smallWhite" tx="bookings.videoCallInstruction" />
    <Text
      preset="smallWhite"
      tx="bookings.howToConnect"
      style={[styles.link, isArchived && styles.pastLink]}
      onPress={onPressVideoManual}
    />
  </View>
);

const styles = StyleSheet.create({
  bar: { marginTop: spacing.xxs, padding: spacing.xs, borderRadius: 8, backgroundColor: color.primary },
  greyBar: { backgroundColor: palette.lightGrey },
  line: { flexDirection: "row", alignItems: "center" },
  icon: { marginRight: spacing.xs },
  white: { tintColor: color.textWhite },
  texts: { flex: 1 },
  foldMark: { tintColor: palette.tan },
  greyFoldMark: { tintColor: palette.lighterGrey4 },
  foldMarkArea: { marginLeft: spacing.xxs },
  marks: { flexDirection: "row", alignItems: "center", columnGap: 6, marginLeft: spacing.xxs },
  parking: { width: 18, height: 18, borderRadius: 3, alignItems: "center", backgroundColor: palette.tan },
  greyParking: { backgroundColor: palette.lighterGrey4 },
  parkingLetter: { color: color.primary, lineHeight: 18 },
  greyParkingLetter: { color: palette.lightGrey },
  phone: { marginTop: spacing.xs },
  video: { flexDirection: "row", flexWrap: "wrap", marginTop: spacing.xxxs },
  link: { textDecorationLine: "underline", color: palette.almostWhite },
  pastLink: { color: color.textWhite },
});
