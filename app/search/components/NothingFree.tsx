import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { ButtonIconWithSubtitle } from "app/components/buttons/ButtonIconWithSubtitle";
import { Spinner } from "app/components/screen/Spinner";
import { Text } from "app/components/texts/Text";
import { trackEvent } from "app/core/analytics";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { callReservations } from "app/search/components/callReservations";
import { countedAppointmentsText } from "app/search/filters/appointmentsText";
import { type NextStep, nextStepsFrom, takeStep } from "app/search/filters/nextSteps";

type NothingFreeProps = {
  /** Why there are no visits to choose from. */
  tx?: TxKey;
  /** Whether other filters may help. */
  hasSteps?: boolean;
  isChangeBooking?: boolean;
  /** On the search screen only the number of visits matters. */
  scheduleCountOnly?: boolean;
  /** Says when to go the way that the patient has chosen; unless given, at once. */
  onTake?: (take: () => void) => void;
};

type CountedStep = NextStep & { total: number };

const useNextSteps = (hasSteps: boolean, isChangeBooking: boolean) => {
  const { filterStore, slotStore } = useStores().stores;
  const { choice } = filterStore;
  const [steps, setSteps] = useState<CountedStep[]>();

  useEffect(() => {
    let isCurrent = true;
    const count = async (step: NextStep) => ({
      ...step,
      total: await slotStore.countWith(step.filters, isChangeBooking),
    });
    Promise.all(hasSteps ? nextStepsFrom(choice, isChangeBooking).map(count) : []).then((counted) => {
      const found = counted.filter(({ total }) => total > 0);
      const small = found.filter(({ isLast }) => !isLast);
      if (isCurrent) setSteps(small.length > 0 ? small : found);
    });
    return () => {
      isCurrent = false;
    };
  }, [choice, slotStore, hasSteps, isChangeBooking]);
  return steps;
};

/** In place of free visits: what to change to find some, and who helps. */
export const NothingFree = observer(function NothingFree({
  tx = "search.noMatchingAppointments",
  hasSteps = true,
  isChangeBooking = false,
  scheduleCountOnly,
  onTake = (take) => take(),
}: NothingFreeProps) {
  const { filterStore } = useStores().stores;
  const steps = useNextSteps(hasSteps, isChangeBooking);

  const take = (step: NextStep) => {
    trackEvent("change_to_any_filter");
    takeStep(filterStore, step, { isChangeBooking, scheduleCountOnly });
  };
  return (
    <View style={styles.content}>
      <Text preset="regularBoldTighter" tx={tx} role="status" />
      {steps ? (
        <>
          {steps.length > 0 && <Text preset="small" tx="search.nothingFree.steps" />}
          {steps.map((step) => (
            <ButtonIconWithSubtitle
              key={step.title}
              title={step.title}
              subtitle={countedAppointmentsText(step.total)}
              subtitleStyle={styles.count}
              rightIconSize={16}
              style={styles.step}
              onPress={() => onTake(() => take(step))}
            />
          ))}
        </>
      ) : (
        <Spinner size="small" />
      )}
      <Text preset="small" tx="search.nothingFree.help" style={styles.help} />
      <Button
        preset="border"
        text={translate("search.nothingFree.call", { number: translate("contact.reservationPhoneContact") })}
        onPress={callReservations}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  content: { gap: spacing.xs, padding: spacing.s },
  step: { minHeight: 64 },
  count: { color: color.text },
  help: { marginTop: spacing.xs },
});
