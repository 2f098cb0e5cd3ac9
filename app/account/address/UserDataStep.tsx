import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { ProgressBar } from "app/components/screen/ProgressBar";
import { Screen } from "app/components/screen/Screen";
import { goBack } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";

type UserDataStepProps = { part: number; headerText: string; children: ReactNode };

/** The common frame of the last steps before a patient's data are complete. */
export const UserDataStep = ({ part, headerText, children }: UserDataStepProps) => (
  <Screen
    preset="scroll"
    unsafe
    safeAreaEdges={["bottom"]}
    headerOptions={{ headerText, fixed: true, onLeftPress: goBack }}
    childContainerStyle={styles.content}
  >
    <ProgressBar part={part} size={4} />
    {children}
  </Screen>
);

const styles = StyleSheet.create({
  content: {
    width: "100%",
    maxWidth: 600,
    alignSelf: "center",
    gap: spacing.s,
    paddingVertical: spacing.s,
    paddingHorizontal: spacing.xl,
  },
});
