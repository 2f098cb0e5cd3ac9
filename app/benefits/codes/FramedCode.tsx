import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Text } from "app/components/texts/Text";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";

type FramedCodeProps = {
  code: string;
  /** Stands beside the code, or under it where there is no room. */
  children?: ReactNode;
};

/** To be read out or copied. */
export const FramedCode = ({ code, children }: FramedCodeProps) => (
  <View style={styles.frame}>
    <Text preset="bigBold" text={code} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  frame: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignContent: "center",
    alignItems: "center",
    justifyContent: "center",
    columnGap: spacing.s,
    minWidth: 223,
    minHeight: 56,
    paddingHorizontal: spacing.s,
    paddingVertical: spacing.xxs,
    borderWidth: 1,
    borderRadius: 9,
    borderColor: color.primary,
  },
});
