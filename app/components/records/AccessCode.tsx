import { View } from "react-native";
import { Text } from "app/components/texts/Text";

/** What the patient reads out at the pharmacy. */
export const AccessCode = ({ code }: { code?: string }) => (
  <View>
    <Text preset="smallGray" tx="prescription.accessCode" />
    {Boolean(code) && <Text preset="headerHuge" text={code} />}
  </View>
);
