import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { ButtonMenu } from "app/components/buttons/ButtonMenu";
import type { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { rounding } from "app/core/theme/rounding";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";

type MenuRowProps = { tx: TxKey; icon: Icons; isCurrent?: boolean; onPress: () => void };

export const MenuRow = ({ tx, icon, isCurrent = false, onPress }: MenuRowProps) => {
  const [isUnderPointer, setIsUnderPointer] = useState(false);
  return (
    <View onPointerEnter={() => setIsUnderPointer(true)} onPointerLeave={() => setIsUnderPointer(false)}>
      <ButtonMenu
        tx={tx}
        icon={icon}
        iconSize={24}
        iconStyle={{ tintColor: isCurrent ? color.primary : palette.lightGrey }}
        textStyle={isCurrent && styles.current}
        aria-current={isCurrent ? "page" : undefined}
        style={[styles.row, isUnderPointer && styles.underPointer]}
        onPress={onPress}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: 44, paddingVertical: spacing.xxs, paddingHorizontal: spacing.xs, borderRadius: rounding.xxs },
  underPointer: { backgroundColor: palette.brown05 },
  current: { color: color.primary },
});
