import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Icon } from "app/components/media/Icon";
import { BackButton } from "app/components/screen/BackButton";
import { Screen } from "app/components/screen/Screen";
import { Icons } from "app/core/icons/Icons";
import { spacing } from "app/core/theme/spacing";

type RatingPageProps = {
  /** Offers to leave without an answer. */
  onClose?: () => void;
  children: ReactNode;
};

/** The common frame of the questions about the app. */
export const RatingPage = ({ onClose, children }: RatingPageProps) => (
  <Screen preset="scroll" style={styles.page} childContainerStyle={styles.content}>
    {onClose && (
      <>
        <BackButton onPress={onClose} />
        <Icon icon={Icons.CLOSE} size={20} containerStyle={styles.close} onPress={onClose} />
      </>
    )}
    <View style={styles.question}>{children}</View>
  </Screen>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  content: { flexGrow: 1, padding: spacing.l },
  close: { alignSelf: "flex-end" },
  question: { flexGrow: 1, justifyContent: "center", gap: spacing.s },
});
