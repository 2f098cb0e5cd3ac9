import { useState } from "react";
import { type StyleProp, Text, type TextStyle } from "react-native";
import DateTimePickerModal from "react-native-modal-datetime-picker";
import { formatDate, parseISODate } from "app/core/helpers/dates";
import { translate } from "app/core/translate";

type TimeInputProps = {
  label: string;
  /** On the Polish clock, such as "08:05". */
  time: string;
  onChange: (time: string) => void;
  style?: StyleProp<TextStyle>;
};

/** A time that opens the system's clock when it is pressed. */
export function TimeInput({ label, time, onChange, style }: TimeInputProps) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <Text
        accessibilityRole="button"
        accessibilityLabel={`${label}: ${time}`}
        style={style}
        onPress={() => setIsOpen(true)}
      >
        {time}
      </Text>
      <DateTimePickerModal
        mode="time"
        is24Hour
        locale="pl-PL"
        timeZoneName="Europe/Warsaw"
        confirmTextIOS={translate("common.select")}
        cancelTextIOS={translate("common.cancel")}
        // An iPhone's wheel is narrower than its window, and would stand at the left.
        pickerStyleIOS={{ alignItems: "center" }}
        isVisible={isOpen}
        date={parseISODate(`${formatDate(new Date(), "yyyy-MM-dd")}T${time}`)}
        onCancel={close}
        onConfirm={(date) => {
          close();
          onChange(formatDate(date, "HH:mm"));
        }}
      />
    </>
  );
}
