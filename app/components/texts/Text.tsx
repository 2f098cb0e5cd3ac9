import type { ReactNode, Ref } from "react";
import { Text as NativeText, type TextProps as NativeTextProps, type TextInstance } from "react-native";
import { usePressOnce } from "app/components/buttons/usePressOnce";
import { presets, type TextPreset } from "app/components/texts/textPresets";
import { useNameInCard } from "app/components/texts/useNameInCard";
import { type TxKey, type TxOptions, translate } from "app/core/translate";
import { isAndroid } from "app/platform/flags";

export type TextProps = NativeTextProps & {
  tx?: TxKey;
  txOptions?: TxOptions;
  text?: string | null;
  preset?: TextPreset;
  children?: ReactNode;
  ref?: Ref<TextInstance>;
};

/** Browsers press a link that is no anchor with the mouse only. */
const pressWithEnter = (press?: (event: never) => void) => ({
  onKeyDown: (event: { key: string; preventDefault: () => void }) => {
    if (event.key !== "Enter") return;
    event.preventDefault();
    press?.(event as never);
  },
});

/** On Android only fingers press a text. This is for switches, keyboards and voices. */
const pressWithAction = (
  press?: () => void,
): Pick<NativeTextProps, "accessibilityActions" | "onAccessibilityAction"> =>
  isAndroid ? { accessibilityActions: [{ name: "activate" }], onAccessibilityAction: () => press?.() } : {};

export const getWords = ({ tx, txOptions, text }: TextProps) => (tx && translate(tx, txOptions)) || text;

const draw = ({ tx, txOptions, text, preset = "regular", style, children, ...rest }: TextProps) => (
  <NativeText {...rest} style={[presets[preset] ?? presets.regular, style]}>
    {getWords({ tx, txOptions, text }) || children}
  </NativeText>
);

const Link = (props: TextProps) => {
  const { press } = usePressOnce(props.onPress);
  const accessibilityLabel = useNameInCard(props.accessibilityLabel, getWords(props));
  const presses = { ...pressWithEnter(press), ...pressWithAction(press) };
  return draw({ accessibilityRole: "link", ...presses, ...props, accessibilityLabel, onPress: press });
};

/** The one text element of the app. With a press handler it is an inline link. */
export const Text = (props: TextProps) => (props.onPress ? <Link {...props} /> : draw(props));
