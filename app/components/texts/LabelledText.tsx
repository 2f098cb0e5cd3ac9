import { StyleSheet } from "react-native";
import { Text } from "app/components/texts/Text";
import { type TxKey, translate } from "app/core/translate";

type LabelledTextProps = { labelTx: TxKey; text: string; onPress?: () => unknown };

/** A value behind its name, which may bring a colon of its own. One that can be pressed is a link. */
export const LabelledText = ({ labelTx, text, onPress }: LabelledTextProps) => (
  <Text preset="regularTighter">
    <Text preset="regularBoldTighter" text={`${translate(labelTx).replace(/: ?$/, "")}: `} />
    {onPress ? <Text preset="linkColored" text={text} style={styles.link} onPress={onPress} /> : text}
  </Text>
);

// As high as the text around it.
const styles = StyleSheet.create({ link: { lineHeight: 24 } });
