import { StyleSheet } from "react-native";
import { Button } from "app/components/buttons/Button";
import { BookingStrip } from "app/components/visits/BookingStrip";
import type { Booking } from "app/core/entities/booking";
import { navigate } from "app/core/navigation/navigationService";
import { color } from "app/core/theme/color";
import { translate } from "app/core/translate";

/** Leads to the questions about a visit. */
export const BookingSurveyButton = ({ bookingSurvey }: { bookingSurvey: Booking["survey"] }) =>
  bookingSurvey && (
    <BookingStrip color={color.secondary}>
      <Button
        preset="bookingSmallWhite"
        text={bookingSurvey.buttonName || translate("bookings.survey.fill")}
        style={styles.button}
        onPress={() => navigate("HomeBookingSurvey", { source: bookingSurvey.url })}
      />
    </BookingStrip>
  );

const styles = StyleSheet.create({ button: { minWidth: 200 } });
