import { useMemo, useRef } from "react";
import { type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Icon } from "app/components/media/Icon";
import type { Icons } from "app/core/icons/Icons";
import { type TxKey, translate } from "app/core/translate";

type AccessoryOptions = {
  icon: Icons;
  size?: number;
  style?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
  /** What a press does, for screen readers. */
  labelTx?: TxKey;
};

const useSameWhileEqual = <Style,>(style: Style) => {
  const text = JSON.stringify(StyleSheet.flatten(style as object));
  // biome-ignore lint/correctness/useExhaustiveDependencies: two equal styles count as one.
  return useMemo(() => style, [text]);
};

/** An icon for the end of a text field, as a component that stays the same while the field is typed into. */
export const useCreateMemoizedAccessory = ({ icon, size = 20, onPress, labelTx, ...styles }: AccessoryOptions) => {
  const style = useSameWhileEqual(styles.style);
  const containerStyle = useSameWhileEqual(styles.containerStyle);
  const latest = useRef({ onPress, labelTx });
  latest.current = { onPress, labelTx };
  const isPressable = Boolean(onPress);

  return useMemo(
    () =>
      // biome-ignore lint/correctness/noComponentHookFactories: a text field takes a component, and this one lasts.
      function Accessory() {
        const label = latest.current.labelTx;
        return (
          <Icon
            icon={icon}
            size={size}
            style={style}
            containerStyle={containerStyle}
            accessibilityLabel={label && translate(label)}
            onPress={isPressable ? () => latest.current.onPress?.() : undefined}
          />
        );
      },
    [icon, size, style, containerStyle, isPressable],
  );
};
