import { type StyleProp, View, type ViewStyle } from "react-native";
import { BULLET, presets } from "app/components/texts/FormattedTextItem";
import { Text } from "app/components/texts/Text";
import type { TextPreset } from "app/components/texts/textPresets";
import type { TxKey } from "app/core/translate";

type FormattedTextItemWebProps = {
  tx?: TxKey;
  text?: string;
  preset?: TextPreset;
  /** Of the bullet only. */
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/** The bullet row of the web version's wide layout. */
export const FormattedTextItemWeb = ({ tx, text, preset = "regular", color, style }: FormattedTextItemWebProps) => (
  <View style={[presets.bulletWeb.bulletItemRow, style]}>
    <Text
      aria-hidden
      preset={preset}
      text={BULLET}
      style={[presets.bulletWeb.bullet, color !== undefined && { color }]}
    />
    <Text preset={preset} tx={tx} text={text} style={presets.bulletWeb.bulletText} />
  </View>
);
