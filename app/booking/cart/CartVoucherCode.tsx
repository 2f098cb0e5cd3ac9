import { useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { TextField } from "app/components/fields/TextField";
import { Icon } from "app/components/media/Icon";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

/** No voucher can be used online yet, so every code is answered as a wrong one. */
export const CartVoucherCode = () => {
  const { modalStore } = useStores().stores;
  const { fontScale } = useWindowDimensions();
  const [voucherCode, setVoucherCode] = useState("");

  const add = () => {
    if (!voucherCode) return;
    modalStore.openSimpleInfoModal("error.voucherCodeIsWrong");
    setVoucherCode("");
  };
  return (
    <View style={styles.row}>
      <TextField
        placeholderTx="schedule.useVoucherCode"
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="done"
        value={voucherCode}
        onChangeText={setVoucherCode}
        onSubmitEditing={add}
        containerStyle={[styles.field, { flexBasis: FIELD_WIDTH * fontScale }]}
      />
      <View style={styles.actions}>
        <Button preset="transparent" tx="common.add" onPress={add} />
        <Icon
          icon={Icons.QUESTION}
          size={20}
          style={styles.icon}
          accessibilityLabel={translate("schedule.aboutVouchers")}
          onPress={() => modalStore.openSimpleInfoModal("schedule.voucherHint")}
        />
      </View>
    </View>
  );
};

/** Fits the label. Where there isn't that much beside the button, the field has a row of its own. */
const FIELD_WIDTH = 170;

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: spacing.xs },
  field: { flexGrow: 1, flexShrink: 1, marginBottom: 0 },
  actions: { flexDirection: "row", alignItems: "center", columnGap: spacing.xs },
  icon: { tintColor: color.primary },
});
