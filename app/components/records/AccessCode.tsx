import { View } from "react-native";
import { Text } from "app/components/texts/Text";
import type { TxKey } from "app/core/translate";

/** What the patient reads out at the pharmacy, or to whoever they are referred to. */
export const AccessCode = ({ tx, code }: { tx: TxKey; code?: string }) => (
  <View>
    <Text preset="smallGray" tx={tx} />
    {Boolean(code) && <Text preset="headerHuge" text={code} />}
  </View>
);
