import { StyleSheet } from "react-native";
import { FramedCode } from "app/benefits/codes/FramedCode";
import { GivenCode } from "app/benefits/codes/GivenCode";
import { Button } from "app/components/buttons/Button";
import { Touchable } from "app/components/buttons/Touchable";
import { Text } from "app/components/texts/Text";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";
import { isWeb } from "app/platform/flags";

type CodeDisplayProps = {
  code?: string;
  isLoading: boolean;
  txButton?: TxKey;
  txCode?: TxKey;
  onGetCodePress: () => unknown;
  onCopyPress: (code: string) => unknown;
};

/** A partner's code, or the button that gets it. */
export const CodeDisplay = ({
  code,
  isLoading,
  txButton = "myBenefits.getCode",
  txCode = "myBenefits.authorizationCode",
  onGetCodePress,
  onCopyPress,
}: CodeDisplayProps) => {
  if (!code) {
    return (
      <Button
        preset="bookingPrimary"
        tx={txButton}
        disabled={isLoading}
        isLoading={isLoading}
        style={styles.button}
        onPress={onGetCodePress}
      />
    );
  }
  return (
    <GivenCode labelTx={txCode} code={code}>
      {isWeb ? (
        <FramedCode code={code} />
      ) : (
        <Touchable style={styles.code} onPress={() => onCopyPress(code)}>
          <FramedCode code={code} />
          <Text preset="small" tx="myBenefits.copyCodeInstruction" />
        </Touchable>
      )}
    </GivenCode>
  );
};

const styles = StyleSheet.create({
  button: { minWidth: 223, minHeight: 46 },
  code: { alignItems: "center", gap: spacing.xxs },
});
