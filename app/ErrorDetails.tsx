import type { ErrorInfo } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Screen } from "app/components/screen/Screen";
import { Text } from "app/components/texts/Text";
import { spacing } from "app/core/theme/spacing";
import { isWeb } from "app/platform/flags";

type ErrorDetailsProps = { error: Error; errorInfo: ErrorInfo | null; onReset: () => void };

export const ErrorDetails = ({ error, errorInfo, onReset }: ErrorDetailsProps) => (
  <Screen preset="fixed" style={[styles.content, isWeb && styles.web]}>
    <Text preset="bold" tx="error.somethingWentWrong" style={styles.title} />
    <ScrollView contentContainerStyle={styles.details}>
      <Text preset="bold" text={String(error).trim()} />
      <Text preset="bold" text={errorInfo?.componentStack?.trim() ?? ""} selectable />
    </ScrollView>
    <Button tx="error.reset" onPress={onReset} />
  </Screen>
);

const styles = StyleSheet.create({
  web: { marginTop: spacing.xl },
  content: { flex: 1, padding: spacing.s, gap: spacing.s },
  title: { textAlign: "center" },
  details: { gap: spacing.s },
});
