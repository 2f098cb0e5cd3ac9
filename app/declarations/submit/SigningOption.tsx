import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import type { TxKey } from "app/core/translate";

type SigningOptionProps = { title: TxKey; description: TxKey; buttonText: TxKey; onPressSubmit: () => unknown };

/** One way to sign a declaration. */
export const SigningOption = ({ title, description, buttonText, onPressSubmit }: SigningOptionProps) => (
  <View style={styles.option}>
    <Heading level={3} preset="regularBoldTighter" tx={title} />
    <Text preset="description" tx={description} />
    <Button preset="bookingPrimary" tx={buttonText} style={styles.button} onPress={onPressSubmit} />
  </View>
);

const styles = StyleSheet.create({
  option: { alignItems: "flex-start" },
  button: { minWidth: 240, minHeight: 44 },
});
