import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { navigate } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";
import { SignUpRow } from "app/session/login/SignUpRow";

/** Below a quick sign-in: the other quick one, if there is one, and what always works. */
export const OtherWaysIn = ({ children }: PropsWithChildren) => (
  <View style={styles.ways}>
    {children}
    <Button preset="border" tx="auth.loginByPassword" onPress={() => navigate("Login")} />
    <SignUpRow onPress={() => navigate("RegisterNavigator")} />
  </View>
);

const styles = StyleSheet.create({ ways: { gap: spacing.xs } });
