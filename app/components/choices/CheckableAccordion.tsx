import { useState } from "react";
import type { FieldPath, FieldValues, UseControllerProps } from "react-hook-form";
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Checkbox, type CheckboxProps } from "app/components/choices/Checkbox";
import { ControlledCheckbox, type ControlledCheckboxProps } from "app/components/fields/ControlledCheckbox";
import { Icon } from "app/components/media/Icon";
import { outOfReach } from "app/components/screen/outOfReach";
import { useAnimatedFlag } from "app/components/screen/useAnimatedFlag";
import { ParsedLabel } from "app/components/texts/ParsedLabel";
import { parseLabel } from "app/components/texts/parseLabel";
import { Text } from "app/components/texts/Text";
import { labelWith } from "app/core/helpers/labelWith";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";

type CheckableAccordionProps<Fields extends FieldValues> = Omit<CheckboxProps, "style"> & {
  /** May hold links, which open without ticking the box. */
  label: string;
  isRequired?: boolean;
  control?: UseControllerProps<Fields>["control"];
  name?: FieldPath<Fields>;
  rules?: UseControllerProps<Fields, FieldPath<Fields>>["rules"];
  controlFieldValue?: ControlledCheckboxProps<Fields>["controlFieldValue"];
  /** Long text that the arrow unfolds. */
  expandedText?: string;
  prependText?: string;
  appendText?: string;
  duration?: number;
  withSeparator?: boolean;
  /** Of the panel that unfolds. */
  style?: StyleProp<ViewStyle>;
};

/** A consent to tick, with the long text behind it. */
export const CheckableAccordion = <Fields extends FieldValues>({
  label,
  isRequired = false,
  control,
  name,
  rules,
  controlFieldValue,
  expandedText,
  prependText,
  appendText,
  duration = 750,
  withSeparator = true,
  style,
  ...rest
}: CheckableAccordionProps<Fields>) => {
  const [isUnfolded, setIsUnfolded] = useState(false);
  const [textHeight, setTextHeight] = useState(0);
  const unfolding = useAnimatedFlag(isUnfolded, { duration, changesLayout: true });

  const checkbox = {
    ...rest,
    accessibilityLabel: toPlainText(label) + (isRequired ? " *" : ""),
    style: styles.checkbox,
  };
  return (
    <View>
      {withSeparator && <View style={styles.separator} />}
      {prependText ? (
        <ParsedLabel preset="secondaryDescription" label={prependText} style={[styles.aside, styles.above]} />
      ) : null}
      <View style={styles.row}>
        <View style={styles.choice}>
          <Text preset="regular" aria-hidden style={styles.marker} text={isRequired ? "*" : " "} />
          {control && name ? (
            <ControlledCheckbox
              {...checkbox}
              control={control}
              name={name}
              rules={{ required: isRequired, ...rules }}
              controlFieldValue={controlFieldValue}
            />
          ) : (
            <Checkbox {...checkbox} />
          )}
          <View style={styles.label}>
            <ParsedLabel onlyLinksAreRead label={label} />
          </View>
        </View>
        {expandedText ? (
          <Animated.View style={{ transform: [{ rotate: unfolding.interpolate(HALF_TURN) }] }}>
            <Icon
              icon={Icons.DOWN_ARROW}
              size={16}
              style={styles.arrow}
              accessibilityLabel={labelWith(isUnfolded ? "common.showLess" : "common.showMore", toPlainText(label))}
              aria-expanded={isUnfolded}
              onPress={() => setIsUnfolded(!isUnfolded)}
            />
          </Animated.View>
        ) : null}
      </View>
      {expandedText ? (
        <Animated.View
          {...outOfReach(!isUnfolded)}
          style={[styles.panel, style, { height: Animated.multiply(unfolding, textHeight) }]}
        >
          <View
            style={styles.longText}
            onLayout={({ nativeEvent }) => setTextHeight(nativeEvent.layout.height + spacing.xs)}
          >
            <ParsedLabel preset="secondaryDescription" label={expandedText} />
          </View>
        </Animated.View>
      ) : null}
      {appendText ? (
        <ParsedLabel preset="secondaryDescription" label={appendText} style={[styles.aside, styles.below]} />
      ) : null}
    </View>
  );
};

const HALF_TURN = { inputRange: [0, 1], outputRange: ["0deg", "-180deg"] };

const toPlainText = (label: string) =>
  parseLabel(label)
    .map((segment) => (segment.kind === "lineBreak" ? " " : segment.text))
    .join("");

const styles = StyleSheet.create({
  separator: { height: 1, backgroundColor: palette.lightPink },
  aside: { marginHorizontal: spacing.s },
  above: { marginTop: spacing.s },
  below: { marginBottom: spacing.s },
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    marginVertical: spacing.xxs,
  },
  choice: { flex: 1, flexDirection: "row", alignItems: "center", gap: 7, minHeight: 40 },
  checkbox: { alignSelf: "center" },
  marker: { minWidth: 7, color: color.error },
  label: { flex: 1 },
  arrow: { tintColor: palette.black },
  panel: { overflow: "hidden", marginHorizontal: spacing.s },
  longText: { position: "absolute", width: "100%" },
});
