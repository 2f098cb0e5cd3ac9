import { observer } from "mobx-react-lite";
import { useState } from "react";
import { FormProvider } from "react-hook-form";
import { View } from "react-native";
import { FormButton } from "app/components/buttons/FormButton";
import { PrescribedDrug } from "app/components/records/PrescribedDrug";
import { PrescriptionCard } from "app/components/records/PrescriptionCard";
import { RecordOwner } from "app/components/records/RecordOwner";
import { Page } from "app/components/screen/Page";
import { LOADING_SIZE } from "app/core/constants";
import { useAppForm } from "app/core/helpers/useAppForm";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";
import { DrugOrderApprovals, noApprovals } from "app/records/prescriptions/DrugOrderApprovals";
import { DrugOrderHint } from "app/records/prescriptions/DrugOrderHint";
import { MedicationQuantitySelector } from "app/records/prescriptions/MedicationQuantitySelector";
import { changePackages, startFromUsual } from "app/records/prescriptions/packages";

/** Orders the drugs of a prescription again. */
export const PrescriptionReorderScreen = observer(function PrescriptionReorderScreen({
  navigation,
  route,
}: ScreenProps<"PrescriptionReorder">) {
  const { appStore, prescriptionStore } = useStores().stores;
  const { drugOrderLoading } = appStore;
  const { prescription } = route.params;
  const [drugs, setDrugs] = useState(() => startFromUsual(prescription.drugs));
  const form = useAppForm({ defaultValues: noApprovals });

  const wanted = drugs.filter(({ lag }) => lag > 0);
  const isClosed = wanted.length === 0 || drugOrderLoading;
  const order = () =>
    prescriptionStore.onPressReorderPrescription({ ...prescription, drugs: wanted }, navigation.goBack);
  return (
    <Page endMatters titleTx="drugOrder.order" isSending={drugOrderLoading}>
      <RecordOwner accountId={prescription.user.id} />
      <DrugOrderHint accountId={prescription.user.id} />
      <PrescriptionCard item={prescription}>
        {drugs.map((drug) => (
          <PrescribedDrug key={drug.id} drug={drug}>
            <MedicationQuantitySelector
              drug={drug}
              minQuantityDrugs={0}
              updateLagForMedication={(id, delta) => setDrugs((current) => changePackages(current, id, delta))}
            />
          </PrescribedDrug>
        ))}
      </PrescriptionCard>
      <FormProvider {...form}>
        <View>
          <DrugOrderApprovals />
        </View>
      </FormProvider>
      <FormButton
        isReady={!isClosed}
        tx="common.next"
        isLoading={drugOrderLoading}
        loadingSize={LOADING_SIZE}
        onPress={form.handleSubmit(order)}
      />
    </Page>
  );
});
