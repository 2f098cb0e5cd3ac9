import { StyleSheet, View } from "react-native";
import { Button, type ButtonProps } from "app/components/buttons/Button";
import { Icon } from "app/components/media/Icon";
import { LOADING_SIZE } from "app/core/constants";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

type PayButtonProps = Pick<ButtonProps, "tx" | "disabled" | "isLoading" | "onPress"> & {
  /** At least one visit can be paid in this way. */
  isPossible: boolean;
  /** Tells why not, to those who ask. */
  hintTx: TxKey;
};

/** One of the two ways to pay for all that can be paid so. */
export const PayButton = ({ isPossible, hintTx, disabled, ...button }: PayButtonProps) => {
  const { modalStore } = useStores().stores;
  return (
    <View style={styles.row}>
      <Button
        {...button}
        preset={isPossible ? "primary" : "secondaryDisabled"}
        disabled={!isPossible || disabled}
        loadingSize={LOADING_SIZE}
        style={styles.button}
      />
      {!isPossible && (
        <Icon
          icon={Icons.QUESTION}
          size={20}
          style={styles.icon}
          accessibilityLabel={translate("schedule.whyNot")}
          onPress={() => modalStore.openSimpleInfoModal(hintTx)}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", columnGap: spacing.xs },
  button: { flex: 1 },
  icon: { tintColor: color.primary },
});
