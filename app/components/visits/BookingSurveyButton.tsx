import { StyleSheet } from "react-native";
import { BookingStrip } from "app/components/visits/BookingStrip";
import { BookingStripButton } from "app/components/visits/BookingStripButton";
import type { Booking } from "app/core/entities/booking";
import { navigate } from "app/core/navigation/navigationService";
import { palette } from "app/core/theme/palette";
import { translate } from "app/core/translate";

/** Leads to the questions about a visit. */
export const BookingSurveyButton = ({ person, survey }: Booking) => {
  if (!survey) return null;
  return (
    <BookingStrip color={palette.lightYellow}>
      <BookingStripButton
        text={survey.buttonName || translate("bookings.survey.fill")}
        style={styles.button}
        onPress={() => navigate("HomeBookingSurvey", { accountId: person.id, source: survey.url })}
      />
    </BookingStrip>
  );
};

const styles = StyleSheet.create({ button: { minWidth: 200 } });
