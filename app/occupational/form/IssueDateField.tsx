import { StyleSheet } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { Icon } from "app/components/media/Icon";
import { CalendarModal } from "app/components/modals/CalendarModal";
import { getToday, toDay } from "app/components/modals/CalendarModalLocalStore";
import { Text } from "app/components/texts/Text";
import { subTimeToDate } from "app/core/helpers/dates";
import { Icons } from "app/core/icons/Icons";
import { palette } from "app/core/theme/palette";
import { rounding } from "app/core/theme/rounding";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";

/** Older referrals are no longer accepted. */
const VALID_MONTHS = 3;

type IssueDateFieldProps = {
  label: string;
  /** As "yyyy-MM-dd"; empty until it is chosen. */
  day: string;
  isOpen: boolean;
  onToggle: () => void;
  onChange: (day: string) => void;
};

/** The date on the referral, which is chosen in a calendar. */
export const IssueDateField = ({ label, day, isOpen, onToggle, onChange }: IssueDateFieldProps) => {
  const text = day || translate("occupationalMedicine.referralDetails.issueDatePlaceholder");
  return (
    <>
      <Touchable accessibilityLabel={`${label}: ${text}`} style={styles.field} onPress={onToggle}>
        <Text text={text} style={!day && styles.placeholder} />
        <Icon icon={Icons.CALENDAR} size={20} />
      </Touchable>
      <CalendarModal
        show={isOpen}
        multiselect={false}
        titleTx="occupationalMedicine.referralDetails.calendarTitle"
        calendarItem={day ? { startDate: day } : null}
        minDate={toDay(subTimeToDate(new Date(), { months: VALID_MONTHS }))}
        maxDate={getToday()}
        onPressCancel={onToggle}
        onPressSubmit={({ startDate }) => {
          onChange(toDay(startDate));
          onToggle();
        }}
      />
    </>
  );
};

const styles = StyleSheet.create({
  field: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: 52,
    paddingHorizontal: spacing.xs,
    borderWidth: 1,
    borderRadius: rounding.xxs,
    borderColor: palette.lightGrey,
  },
  placeholder: { color: palette.grey3 },
});
