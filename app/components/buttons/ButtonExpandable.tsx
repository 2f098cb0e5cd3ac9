import { makeAutoObservable } from "mobx";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";
import { animateNextLayout } from "app/platform/layoutAnimation";

type ButtonExpandableProps = { titleTx: TxKey; infoTxArray: TxKey[]; style?: StyleProp<ViewStyle> };

class ButtonExpandableLocalStore {
  isOpen = false;
  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }
  get toggleIcon() {
    return this.isOpen ? Icons.UP_ARROW : Icons.DOWN_ARROW;
  }
  toggleOpen() {
    animateNextLayout();
    this.isOpen = !this.isOpen;
  }
}

/** A panel that unfolds a list of explanations under its title. */
export const ButtonExpandable = observer(function ButtonExpandable({
  titleTx,
  infoTxArray,
  style,
}: ButtonExpandableProps) {
  const [local] = useState(() => new ButtonExpandableLocalStore());
  return (
    <Touchable aria-expanded={local.isOpen} style={[styles.panel, style]} onPress={local.toggleOpen}>
      <View style={styles.heading}>
        <Text tx={titleTx} style={styles.title} />
        <Icon icon={local.toggleIcon} size={20} style={styles.icon} />
      </View>
      {local.isOpen && (
        <View style={styles.infos}>
          {infoTxArray.map((tx) => (
            <Text key={tx} preset="small" tx={tx} style={styles.info} />
          ))}
        </View>
      )}
    </Touchable>
  );
});

const styles = StyleSheet.create({
  panel: { marginVertical: spacing.xs, padding: spacing.xs, borderRadius: 8, backgroundColor: palette.lighterGrey7 },
  heading: { flexDirection: "row", alignItems: "center" },
  title: { flex: 1, lineHeight: 18 },
  icon: { tintColor: color.border },
  infos: { flexDirection: "row", flexWrap: "wrap", marginTop: spacing.xxs },
  info: { marginVertical: spacing.xxs },
});
