import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { goBack } from "app/core/navigation/navigationService";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { WaysToVisits } from "app/search/components/WaysToVisits";
import { testsBefore } from "app/search/slots/chooseVisit";

/** In place of free dates at the laboratory on the last working day before an examination. */
export const NoLaboratoryTests = observer(function NoLaboratoryTests() {
  const { examinationStore, slotStore } = useStores().stores;
  const { occupationalVisit } = examinationStore.occupationalMedicineData;
  const [total, setTotal] = useState<number>();

  useEffect(() => {
    let isCurrent = true;
    if (occupationalVisit) {
      slotStore.countWith(testsBefore(occupationalVisit, true)).then((found) => isCurrent && setTotal(found));
    }
    return () => {
      isCurrent = false;
    };
  }, [occupationalVisit, slotStore]);

  const showEarlierDays = () =>
    occupationalVisit && slotStore.getSchedule({ filtersOverride: testsBefore(occupationalVisit, true) });
  const earlierDays = { title: translate("occupationalMedicine.earlierDays"), total, onPress: showEarlierDays };
  const otherVisit = { title: translate("occupationalMedicine.otherVisit"), onPress: goBack };
  const ways = total ? [earlierDays, otherVisit] : [otherVisit];
  return <WaysToVisits tx="occupationalMedicine.noLaboratoryTests" ways={total === undefined ? undefined : ways} />;
});
