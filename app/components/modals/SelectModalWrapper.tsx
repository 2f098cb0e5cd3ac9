import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from "react-native";
import { ModalCard } from "app/components/modals/ModalCard";
import { Heading } from "app/components/texts/Heading";
import { color } from "app/core/theme/color";
import { $selectModalWrapperShadow } from "app/core/theme/shadows";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";

export type SelectModalWrapperProps = {
  show: boolean;
  titleTx: TxKey;
  onPressClose?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The frame of a choice dialog. */
export const SelectModalWrapper = ({ show, titleTx, onPressClose, style, children }: SelectModalWrapperProps) => {
  const { width } = useWindowDimensions();
  return (
    <ModalCard
      visible={show}
      label={translate(titleTx)}
      backdropColor={color.shadow}
      style={[styles.card, { width: width - 2 * spacing.l }, style]}
      onRequestClose={onPressClose}
    >
      <Heading level={1} preset="section" tx={titleTx} style={styles.title} />
      {children}
    </ModalCard>
  );
};

const styles = StyleSheet.create({
  card: { ...$selectModalWrapperShadow, padding: spacing.l },
  title: { marginBottom: spacing.s },
});
