import type { StyleProp, TextStyle } from "react-native";
import { Text } from "app/components/texts/Text";
import type { TxKey } from "app/core/translate";

export type CustomContentProps = { tx?: TxKey; text?: string; textStyle?: StyleProp<TextStyle> };

/** A button's label. */
export const CustomContent = ({ tx, text, textStyle }: CustomContentProps) => (
  <Text tx={tx} text={text} style={textStyle} />
);
