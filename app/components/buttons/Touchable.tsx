import type { Ref } from "react";
import { StyleSheet, TouchableOpacity, type TouchableOpacityProps, View, type ViewInstance } from "react-native";
import { inSystemWords } from "app/components/buttons/inSystemWords";
import { usePressOnce } from "app/components/buttons/usePressOnce";
import { useNameInCard } from "app/components/texts/useNameInCard";
import { metrics } from "app/core/theme/metrics";
import { pressWithKeys } from "app/platform/pressWithKeys";

export type TouchableProps = Omit<TouchableOpacityProps, "onPress" | "hitSlop"> & {
  ref?: Ref<ViewInstance>;
  /**
   * Return the promise of what it starts: until that has ended, further presses do nothing. Any handler will do,
   * a form's `handleSubmit(save)` too, whatever kind of event it expects.
   */
  onPress?: (event: never) => unknown;
  /** Touch area added around it. */
  hitSlop?: number | { top: number; bottom: number; left: number; right: number };
  /** What it shows, if that alone doesn't tell it from those in other cards. */
  words?: string | null;
};

const ignore = () => {};

/** What every pressable part of the app is made of: it fades while pressed and starts its work only once. */
export const Touchable = ({ onPress, hitSlop, disabled, words, children, ...rest }: TouchableProps) => {
  const { press, isWorking } = usePressOnce(disabled ? ignore : onPress);
  const isBusy = rest["aria-busy"] || isWorking;
  // A browser takes the focus from a disabled button, though its work may fail and be tried again.
  const isOff = disabled && !isBusy;
  const name = useNameInCard(rest.accessibilityLabel, words);
  return (
    <TouchableOpacity
      activeOpacity={metrics.activeOpacity}
      {...pressWithKeys(rest.role ?? rest.accessibilityRole, press)}
      {...inSystemWords({
        accessibilityRole: "button",
        ...rest,
        accessibilityLabel: name,
        "aria-busy": isBusy || undefined,
        "aria-disabled": isOff || undefined,
      })}
      disabled={isOff}
      hitSlop={hitSlop}
      onPress={press}
    >
      {hitSlop !== undefined && <View style={[styles.area, outside(hitSlop)]} />}
      {children}
    </TouchableOpacity>
  );
};

/** Browsers know no touch margin, but a press on a child counts wherever the child lies. */
const outside = (margin: NonNullable<TouchableProps["hitSlop"]>) => {
  if (typeof margin === "number") return { top: -margin, bottom: -margin, left: -margin, right: -margin };
  const { top, bottom, left, right } = margin;
  return { top: -top, bottom: -bottom, left: -left, right: -right };
};

const styles = StyleSheet.create({ area: { position: "absolute" } });
