import { StyleSheet, View } from "react-native";
import { ContactLink } from "app/benefits/facilities/ContactLink";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";

/** How to reach the booking centre. */
export const ContactInfo = () => {
  const phone = translate("contact.reservationPhoneContact");
  const email = translate("contact.reservationEmailContact");
  return (
    <View style={styles.info}>
      <Heading preset="section" tx="contact.title" />
      <Text preset="regularBoldTighter" tx="contact.appointmentsBookingCenter" />
      <View>
        <Text preset="regularTighter" tx="contact.contactUsByPhone" />
        <ContactLink text={phone} address={`tel:${phone}`} event="contact_reservation_phone_press" />
      </View>
      <View>
        <Text preset="regularTighter" tx="contact.contactUsByEmail" />
        <ContactLink text={email} address={`mailto:${email}`} event="contact_reservation_mail_press" />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({ info: { gap: spacing.xs } });
