import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { trackEvent } from "app/core/analytics";
import type { TxKey } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { WaysToVisits } from "app/search/components/WaysToVisits";
import { type NextStep, nextStepsFrom } from "app/search/filters/nextSteps";

type NothingFreeProps = {
  /** Why there are no visits to choose from. */
  tx?: TxKey;
  /** Whether other filters may help. */
  hasSteps?: boolean;
  /** Shows the visits that there are then; unless given, they take this one's place. */
  showVisits?: () => unknown;
  /** Says when to go the way that the patient has chosen; unless given, at once. */
  onTake?: (take: () => void) => void;
};

type CountedStep = NextStep & { total: number };

const useNextSteps = (hasSteps: boolean) => {
  const { filterStore, slotStore } = useStores().stores;
  const { choice } = filterStore;
  const isMoved = slotStore.moved !== undefined;
  const [steps, setSteps] = useState<CountedStep[]>();

  useEffect(() => {
    let isCurrent = true;
    const count = async (step: NextStep) => ({ ...step, total: await slotStore.countWith(step.filters) });
    Promise.all(hasSteps ? nextStepsFrom(choice, isMoved).map(count) : []).then((counted) => {
      const found = counted.filter(({ total }) => total > 0);
      const small = found.filter(({ isLast }) => !isLast);
      if (isCurrent) setSteps(small.length > 0 ? small : found);
    });
    return () => {
      isCurrent = false;
    };
  }, [choice, slotStore, hasSteps, isMoved]);
  return steps;
};

/** In place of free visits: what to change to find some, and who helps. */
export const NothingFree = observer(function NothingFree({
  tx = "search.noMatchingAppointments",
  hasSteps = true,
  showVisits,
  onTake = (take) => take(),
}: NothingFreeProps) {
  const { filterStore } = useStores().stores;
  const steps = useNextSteps(hasSteps);

  const take = (step: NextStep) => {
    trackEvent("change_to_any_filter");
    filterStore.replace(step.filters, showVisits ?? filterStore.findSlots);
  };
  const ways = steps?.map((step) => ({ ...step, onPress: () => onTake(() => take(step)) }));
  return <WaysToVisits tx={tx} ways={ways} />;
});
