import { StyleSheet, View } from "react-native";
import { ContactLink } from "app/benefits/facilities/ContactLink";
import { Icon } from "app/components/media/Icon";
import { Separator } from "app/components/screen/Separator";
import { Text } from "app/components/texts/Text";
import type { Facility } from "app/core/entities/search";
import { fullAddressText } from "app/core/helpers/addresses";
import { hasPosition } from "app/core/helpers/hasPosition";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { rounding } from "app/core/theme/rounding";
import { SHADOW_BIG } from "app/core/theme/shadows";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";

type FacilityDetailsProps = {
  facility: Facility;
  /** For where the name isn't said yet, and nobody looks for a phone number. */
  onlyAddress?: boolean;
  onPressMapIcon?: () => void;
};

/** Where a facility is, and how to reach it. */
export const FacilityDetails = ({ facility, onlyAddress = false, onPressMapIcon }: FacilityDetailsProps) => {
  const { name, address, phone, email, parkingAvailable } = facility;
  return (
    <View style={styles.card}>
      <Text preset="regularBoldTighter" text={onlyAddress ? name : translate("details.address")} />
      <View style={styles.row}>
        <Text preset="regularTighter" text={fullAddressText(facility, true)} style={styles.text} />
        {onPressMapIcon && hasPosition(address) && (
          <Icon
            icon={Icons.MAP}
            size={20}
            accessibilityLabel={translate("map.showFacility")}
            style={styles.mapIcon}
            onPress={onPressMapIcon}
          />
        )}
      </View>
      {parkingAvailable && (
        <View style={styles.row}>
          <Icon icon={Icons.INFO} size={20} />
          <Text preset="smallGray" tx="details.parkingAvailableOnFacility" style={styles.text} />
        </View>
      )}
      {!onlyAddress && (phone || email) && (
        <>
          <Separator style={styles.separator} />
          <Text preset="regularBoldTighter" tx="contact.title" />
          <Text preset="regularTighter" tx="contact.appointmentsBookingCenter" />
          {phone && (
            <ContactLink text={phone} address={`tel:${phone}`} event="contact_facility_phone_press" value={name} />
          )}
          {email && (
            <ContactLink text={email} address={`mailto:${email}`} event="contact_facility_mail_press" value={name} />
          )}
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { ...SHADOW_BIG, padding: spacing.s, borderRadius: rounding.xs, backgroundColor: palette.white },
  row: { flexDirection: "row", alignItems: "center", columnGap: spacing.xxs },
  text: { flexShrink: 1 },
  mapIcon: { tintColor: color.primary },
  separator: { marginVertical: spacing.xs },
});
