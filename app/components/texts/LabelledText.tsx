import { Text } from "app/components/texts/Text";
import { type TxKey, translate } from "app/core/translate";

/** A value behind its name, which may bring a colon of its own. */
export const LabelledText = ({ labelTx, text }: { labelTx: TxKey; text: string }) => (
  <Text preset="regularTighter">
    <Text preset="regularBoldTighter" text={`${translate(labelTx).replace(/:$/, "")}: `} />
    {text}
  </Text>
);
