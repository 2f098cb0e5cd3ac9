import { observer } from "mobx-react-lite";
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from "react-native";
import { Button } from "app/components/buttons/Button";
import { entries, handleNavigationPress } from "app/core/navigation/navigationGate";
import { gradientFooterColors } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { useDrugOrder } from "app/home/useDrugOrder";

/**
 * The web version has no tab bar to book and order from. It floats over the end of the screen, but belongs in front of
 * it: most come for one of its buttons, and none should have to pass all cards on the way there.
 */
export const HomeFooter = observer(function HomeFooter() {
  const { authStore } = useStores().stores;
  const { start, isStarting, dialog } = useDrugOrder();
  const isLow = useWindowDimensions().height < LOW_WINDOW;
  const look = { style: [styles.button, isLow && styles.lowButton], textStyle: isLow && styles.lowLabel };
  return (
    <>
      <View style={[styles.bar, isLow && styles.lowBar]}>
        <Button
          preset="secondary"
          tx="schedule.bookRegistration"
          {...look}
          onPress={() => handleNavigationPress(entries.bookVisit, authStore)}
        />
        <Button
          preset="secondary"
          tx="prescription.orderPrescriptions"
          disabled={isStarting}
          isLoading={isStarting}
          {...look}
          onPress={start}
        />
      </View>
      {dialog}
    </>
  );
});

export const HOME_FOOTER_HEIGHT = 144;
/** A phone that lies on its side, or a page that is enlarged: the buttons leave room for what they float over. */
const LOW_WINDOW = 480;

const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    bottom: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "center",
    alignItems: "flex-end",
    alignContent: "flex-end",
    gap: spacing.s,
    minHeight: HOME_FOOTER_HEIGHT,
    padding: spacing.l,
    pointerEvents: "box-none",
    backgroundImage: `linear-gradient(${gradientFooterColors.join()})`,
  } as ViewStyle,
  lowBar: { minHeight: 0, gap: spacing.xs, padding: spacing.xs },
  // Large letters put one above the other, so that every word stays whole.
  button: { flexGrow: 1, flexBasis: 0, minWidth: "min-content" as "auto", maxWidth: 300 },
  lowButton: { minHeight: 44, paddingVertical: spacing.xxxs, paddingHorizontal: spacing.xxs },
  lowLabel: { paddingHorizontal: 0, lineHeight: 20 },
});
