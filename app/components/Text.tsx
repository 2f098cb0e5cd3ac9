import type { ReactNode, Ref } from "react";
import { Text as NativeText, type TextProps as NativeTextProps, type TextInstance } from "react-native";
import { type TextPreset, textPresets } from "app/components/textPresets";
import { type TxKey, type TxOptions, translate } from "app/core/translate";

export type TextProps = NativeTextProps & {
  tx?: TxKey;
  txOptions?: TxOptions;
  text?: string | null;
  preset?: TextPreset;
  children?: ReactNode;
  ref?: Ref<TextInstance>;
};

/** Browsers press a link that is no anchor with the mouse only. */
const pressWithEnter = (press: () => void) => ({
  onKeyDown: (event: { key: string; preventDefault: () => void }) => {
    if (event.key !== "Enter") return;
    event.preventDefault();
    press();
  },
});

/** The one text element of the app. With a press handler it is an inline link. */
export const Text = ({ tx, txOptions, text, preset = "regular", style, children, ...rest }: TextProps) => {
  const words = (tx && translate(tx, txOptions)) || text || children;
  const { onPress } = rest;
  const link = onPress && { accessibilityRole: "link" as const, ...pressWithEnter(onPress as () => void) };
  return (
    <NativeText {...link} {...rest} style={[textPresets[preset] ?? textPresets.regular, style]}>
      {words}
    </NativeText>
  );
};
