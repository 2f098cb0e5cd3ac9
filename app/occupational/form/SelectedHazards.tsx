import { useRef } from "react";
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import { labelWith } from "app/core/helpers/labelWith";
import { withoutCapitals } from "app/core/helpers/texts";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";

type SelectedHazardsProps = { hazards: { id: number; name: string }[]; onRemove: (id: number) => void };

/** What is ticked, also of closed sections. A press takes it away again. */
export const SelectedHazards = ({ hazards, onRemove }: SelectedHazardsProps) => {
  const row = useRef<ScrollViewInstance>(null);
  const isLastGone = useRef(false);
  /** Else an empty end of the row would be left in view. */
  const follow = () => {
    if (isLastGone.current) row.current?.scrollToEnd();
    isLastGone.current = false;
  };
  return (
    <View>
      <Text
        preset="smallBold"
        tx="occupationalMedicine.referralHazards.selectedCountLabel"
        txOptions={{ selectedCount: hazards.length }}
      />
      <ScrollView
        ref={row}
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        style={styles.toEdge}
        contentContainerStyle={styles.row}
        onContentSizeChange={follow}
      >
        {hazards.map(({ id, name }, index) => (
          <Touchable
            key={id}
            accessibilityLabel={labelWith("common.delete", withoutCapitals(name))}
            style={styles.chip}
            onPress={() => {
              isLastGone.current = index === hazards.length - 1;
              onRemove(id);
            }}
          >
            <Text preset="smallWhite" text={withoutCapitals(name)} />
            <Icon icon={Icons.CLOSE} size={10} style={styles.close} />
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  // Of the panel, which shows that the row goes on.
  toEdge: { marginRight: -spacing.s },
  row: { columnGap: spacing.xxs, paddingRight: spacing.s },
  chip: {
    flexDirection: "row",
    alignItems: "center",
    columnGap: spacing.xxs,
    minHeight: 32,
    paddingHorizontal: spacing.xs,
    borderRadius: 16,
    backgroundColor: color.primary,
  },
  close: { tintColor: color.textWhite },
});
