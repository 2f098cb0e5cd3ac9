import { useIsFocused } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { Animated, StyleSheet, useWindowDimensions, View, type ViewInstance } from "react-native";
import { Button } from "app/components/buttons/Button";
import { noOutline } from "app/components/fields/noOutline";
import { Backdrop } from "app/components/modals/Backdrop";
import { useAnimatedFlag } from "app/components/screen/useAnimatedFlag";
import { useLateEnd } from "app/components/screen/useLateEnd";
import { useAnnouncement } from "app/components/texts/useAnnouncement";
import { trackEvent } from "app/core/analytics";
import { Filters } from "app/core/enums";
import { spacing } from "app/core/theme/spacing";
import { footPanel } from "app/core/theme/surfaces";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { onBackPress } from "app/platform/backButton";
import { holdFocus } from "app/platform/holdFocus";
import { FilterSection } from "app/search/slots/FilterSection";

type FiltersPopupProps = { isOccupationalConsultationStep: boolean };

const MOVE_TIME = 250;

/** While the popup moves out, it still shows what it has shown. */
const useWhileOpen = <Shown extends string>(value: Shown, isOpen: boolean) => {
  const [shown, setShown] = useState(value);
  if (isOpen && shown !== value) setShown(value);
  return shown;
};

/** Changes one kind of filters over the slots. A tap beside it applies the change, as its button does. */
export const FiltersPopup = observer(function FiltersPopup(props: FiltersPopupProps) {
  const { filterStore } = useStores().stores;
  const { filtersPopupContent, isFiltersPopup } = filterStore;
  // The map opens above the popup.
  const isOnTop = useIsFocused();
  const { height } = useWindowDimensions();
  const position = useAnimatedFlag(isFiltersPopup, { duration: MOVE_TIME });
  const isDrawn = useLateEnd(isFiltersPopup, MOVE_TIME);
  const kind = useWhileOpen(filtersPopupContent || Filters.SERVICES, isFiltersPopup);
  const dialog = useRef<ViewInstance>(null);

  const { isOccupationalConsultationStep } = props;
  const submit = () => {
    if (!isOccupationalConsultationStep) trackEvent("filters_book_appointment");
    filterStore.applyPreFilters(props);
  };
  // The examinations below go with what is chosen here already.
  const leave = isOccupationalConsultationStep ? submit : () => filterStore.setFiltersPopup("");

  const closeWithKey = useEffectEvent(leave);
  useEffect(() => (isFiltersPopup ? holdFocus(dialog.current, () => closeWithKey()) : undefined), [isFiltersPopup]);
  useEffect(() => {
    if (!isFiltersPopup || !isOnTop) return;
    return onBackPress(() => {
      closeWithKey();
      return true;
    });
  }, [isFiltersPopup, isOnTop]);
  useEffect(() => () => filterStore.setFiltersPopup(""), [filterStore]);

  return (
    <View
      ref={dialog}
      role={isFiltersPopup ? "dialog" : undefined}
      aria-modal={isFiltersPopup || undefined}
      aria-label={isFiltersPopup ? translate("search.filters") : undefined}
      accessibilityViewIsModal={isFiltersPopup}
      tabIndex={-1}
      style={styles.room}
      onAccessibilityEscape={leave}
    >
      {isFiltersPopup && <Backdrop onPress={submit} />}
      <Animated.View
        style={[
          styles.panel,
          { pointerEvents: isFiltersPopup ? "auto" : "none" },
          { transform: [{ translateY: position.interpolate({ inputRange: [0, 1], outputRange: [height / 2, 0] }) }] },
        ]}
      >
        {isDrawn && (
          <>
            <FilterSection {...props} kind={kind} onLeave={leave} />
            <SubmitButton {...props} onPress={submit} />
          </>
        )}
      </Animated.View>
    </View>
  );
});

type SubmitButtonProps = FiltersPopupProps & { onPress: () => void };

const SubmitButton = observer(function SubmitButton({ isOccupationalConsultationStep, onPress }: SubmitButtonProps) {
  const { examinationStore, filterStore, slotStore } = useStores().stores;
  const isLoading = isOccupationalConsultationStep ? examinationStore.isBusy : slotStore.isPreCounting;
  const hasSlots = slotStore.preScheduleTotal > 0 || slotStore.isPreTotalOutdated;
  const isDisabled = isLoading || (!isOccupationalConsultationStep && !hasSlots);
  const text = useWhileOpen(filterStore.preAvailableAppointmentsText, filterStore.isFiltersPopup);
  // Whoever chooses a filter hears how many visits it leaves.
  const announcement = useAnnouncement(text, { onlyChanges: true });
  return (
    <View collapsable={false} {...announcement}>
      <Button
        preset={isDisabled ? "footerDisabled" : "footer"}
        tx={isOccupationalConsultationStep ? "common.confirm" : undefined}
        text={text}
        disabled={isDisabled}
        isLoading={isLoading}
        onPress={onPress}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  room: {
    ...StyleSheet.absoluteFill,
    ...noOutline,
    overflow: "hidden",
    justifyContent: "flex-end",
    pointerEvents: "box-none",
  },
  panel: {
    ...footPanel,
    width: "100%",
    maxWidth: 900,
    alignSelf: "center",
    paddingTop: spacing.xs,
  },
});
