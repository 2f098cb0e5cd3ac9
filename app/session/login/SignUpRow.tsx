/*
 * Draws the question and its sign-up link, and leaves the press to the caller: LoginNavigation
 * empties its form first, OtherWaysIn just navigates.
 */
import { StyleSheet, View } from "react-native";
import { Text } from "app/components/texts/Text";
import { spacing } from "app/core/theme/spacing";

export const SignUpRow = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.row}>
    <Text preset="small" tx="auth.dontHaveAnAccountYet" />
    <Text preset="linkSmallColored" tx="auth.signUp" style={styles.link} onPress={onPress} />
  </View>
);

/**
 * In a narrow row the link wraps below the question.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", alignItems: "center" },
  link: { lineHeight: 24, paddingVertical: spacing.xs },
});
