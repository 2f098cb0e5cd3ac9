import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { BookingCurrentUserHeader } from "app/components/visits/BookingCurrentUserHeader";
import { spacing } from "app/core/theme/spacing";
import { whiteCard } from "app/core/theme/surfaces";

type RecordCardProps = {
  /** The account that the record belongs to; absent where the page says so itself. */
  ownerId?: number;
  onPress?: () => unknown;
  children: ReactNode;
};

/** One entry of the medical record, with the strip that tells whose it is. */
export const RecordCard = ({ ownerId, onPress, children }: RecordCardProps) => {
  // Apart from the card, whose shadow it would cut off.
  const content = (
    <View style={styles.content}>
      {ownerId !== undefined && <BookingCurrentUserHeader accountId={ownerId} />}
      <View style={styles.body}>{children}</View>
    </View>
  );
  return onPress ? (
    <Touchable style={styles.card} onPress={onPress}>
      {content}
    </Touchable>
  ) : (
    <View style={styles.card}>{content}</View>
  );
};

const styles = StyleSheet.create({
  card: whiteCard,
  content: { borderRadius: 12, overflow: "hidden" },
  body: { gap: spacing.xxs, padding: spacing.s },
});
