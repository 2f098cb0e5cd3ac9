import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { NamedCard } from "app/components/texts/NamedCard";
import { BookingCurrentUserHeader } from "app/components/visits/BookingCurrentUserHeader";
import { useNamedOwner } from "app/components/visits/useNamedOwner";
import { spacing } from "app/core/theme/spacing";
import { whiteCard } from "app/core/theme/surfaces";

type RecordCardProps = {
  /** The account that the record belongs to; absent where the page says so itself. */
  ownerId?: number;
  children: ReactNode;
} & (
  | { onPress: () => unknown; names?: undefined }
  /** Tells what it is about. One that is pressed as a whole does so by all that it holds. */
  | { onPress?: undefined; names: (string | undefined)[] }
);

/** One entry of the medical record, with the strip that tells whose it is. */
export const RecordCard = observer(function RecordCard({ ownerId, names = [], onPress, children }: RecordCardProps) {
  const owner = useNamedOwner(ownerId);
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
    <View style={styles.card}>
      <NamedCard name={[...names, owner?.name].filter(Boolean).join(", ")}>{content}</NamedCard>
    </View>
  );
});

const styles = StyleSheet.create({
  card: whiteCard,
  content: { borderRadius: 12, overflow: "hidden" },
  body: { gap: spacing.xxs, padding: spacing.s },
});
