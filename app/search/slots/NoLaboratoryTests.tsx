import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { ButtonIconWithSubtitle } from "app/components/buttons/ButtonIconWithSubtitle";
import { Text } from "app/components/texts/Text";
import { goBack } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { countedAppointmentsText } from "app/search/filters/appointmentsText";
import { testsBefore } from "app/search/slots/chooseVisit";

/** In place of free dates at the laboratory on the last working day before an examination. */
export const NoLaboratoryTests = observer(function NoLaboratoryTests() {
  const { occupationalMedicineStore, slotStore } = useStores().stores;
  const { occupationalVisit } = occupationalMedicineStore.occupationalMedicineData;
  const [earlierTotal, setEarlierTotal] = useState(0);

  useEffect(() => {
    let isCurrent = true;
    if (occupationalVisit) {
      slotStore.countWith(testsBefore(occupationalVisit, true)).then((total) => isCurrent && setEarlierTotal(total));
    }
    return () => {
      isCurrent = false;
    };
  }, [occupationalVisit, slotStore]);

  return (
    <View style={styles.content}>
      <Text preset="regularBoldTighter" tx="occupationalMedicine.noLaboratoryTests" role="status" />
      <Text preset="small" tx="search.nothingFree.steps" />
      {occupationalVisit && earlierTotal > 0 && (
        <ButtonIconWithSubtitle
          titleTx="occupationalMedicine.earlierDays"
          subtitle={countedAppointmentsText(earlierTotal)}
          rightIconSize={16}
          onPress={() => slotStore.getSchedule({ filtersOverride: testsBefore(occupationalVisit, true) })}
        />
      )}
      <ButtonIconWithSubtitle titleTx="occupationalMedicine.otherVisit" rightIconSize={16} onPress={goBack} />
    </View>
  );
});

const styles = StyleSheet.create({ content: { gap: spacing.xs, padding: spacing.s } });
