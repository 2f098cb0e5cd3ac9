import { Text, type TextProps } from "app/components/texts/Text";
import { CALL_CENTER_PHONE_NUMBER } from "app/core/constants";
import { withoutBreaks } from "app/core/helpers/texts";
import { openAddress } from "app/platform/links";

/** Calls the infoline. In a text the number stays in one line. */
export const InfolineNumber = (look: Pick<TextProps, "preset" | "style">) => (
  <Text
    {...look}
    text={withoutBreaks(CALL_CENTER_PHONE_NUMBER)}
    onPress={() => openAddress(`tel:${CALL_CENTER_PHONE_NUMBER}`)}
  />
);
