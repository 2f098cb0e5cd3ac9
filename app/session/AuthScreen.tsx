import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Screen } from "app/components/screen/Screen";
import { spacing } from "app/core/theme/spacing";

type AuthScreenProps = {
  children: ReactNode;
  /** Puts the content in the middle of the window's height instead of at its top. */
  isCentered?: boolean;
  /** Of the column that holds the content. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The frame of the screens before the sign-in: one calm column that scrolls when the window is too small for it. */
export const AuthScreen = ({ children, isCentered, style, testID }: AuthScreenProps) => (
  <Screen
    endMatters
    preset="scroll"
    style={[styles.page, isCentered && styles.centered]}
    childContainerStyle={[styles.column, style]}
    testID={testID}
  >
    {children}
  </Screen>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: spacing.l, paddingVertical: spacing.l },
  centered: { justifyContent: "center" },
  column: { width: "100%", maxWidth: 440, alignSelf: "center" },
});
