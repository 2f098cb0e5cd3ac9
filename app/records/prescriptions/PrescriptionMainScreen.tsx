import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useEffectEvent, useState } from "react";
import { PagedCards } from "app/components/lists/PagedCards";
import { useFreshList } from "app/components/lists/useFreshList";
import { ListItemPrescription } from "app/components/records/ListItemPrescription";
import { useOrderStart } from "app/components/records/useOrderStart";
import { FeatureScreen } from "app/components/screen/FeatureScreen";
import { MODAL_DELAY_LONG } from "app/core/constants";
import type { DrugOrderRecord, PrescriptionRecord } from "app/core/entities/prescription";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { HeaderPrescription } from "app/records/prescriptions/HeaderPrescription";
import { ListItemDrugOrder } from "app/records/prescriptions/ListItemDrugOrder";
import { PrescriptionLocalStore } from "app/records/prescriptions/PrescriptionLocalStore";

/** The prescriptions with their codes, and what became of the orders. */
export const PrescriptionMainScreen = observer(function PrescriptionMainScreen({
  navigation,
  route,
}: ScreenProps<"Prescription">) {
  const { accountStore, modalStore, prescriptionStore } = useStores().stores;
  const [local] = useState(() => new PrescriptionLocalStore());
  const { areOrders, selectedDrugOrderType } = local;

  const prescriptions = prescriptionStore.prescriptions.of(accountStore);
  const load = useCallback(
    () =>
      areOrders
        ? prescriptionStore.getBundledDrugOrders(accountStore, selectedDrugOrderType.type)
        : prescriptions.load({}),
    [accountStore, prescriptionStore, prescriptions, areOrders, selectedDrugOrderType],
  );
  const list = areOrders ? prescriptionStore.drugOrders.of(accountStore) : prescriptions;
  useFreshList(list, load);

  const { start, isStarting, dialog } = useOrderStart(async (accountId) => {
    if (await prescriptionStore.checkBeforeOrder(accountId)) navigation.navigate("PrescriptionOrder", { accountId });
  });
  const reorder = async (prescription: PrescriptionRecord) => {
    const { id } = prescription.user;
    if (!(await prescriptionStore.checkRightToOrder(id))) return;
    const wasSeen = await prescriptionStore.checkLastInPersonVisit("noVisitNoPrescriptionRenewal", id);
    if (wasSeen) navigation.navigate("PrescriptionReorder", { prescription });
  };
  const cancel = async (drugOrder: DrugOrderRecord) => {
    const isDone = await prescriptionStore.deleteBundledDrugOrder(drugOrder);
    if (isDone) modalStore.showNotice({ tx: "drugOrder.deleted" }, MODAL_DELAY_LONG);
    // A doctor may have dealt with it before it could be cancelled.
    load();
  };
  const askToCancel = (drugOrder: DrugOrderRecord) =>
    modalStore.openAlert({
      onlyTitle: true,
      title: translate("drugOrder.areYouSureCancelDrugOrder"),
      buttonsVertical: true,
      buttons: [
        {
          title: translate("drugOrder.confirmCancelDrugOrder"),
          onPress: () => modalStore.hideThen(() => cancel(drugOrder)),
        },
        { title: translate("drugOrder.dontCancel"), preset: "border" },
      ],
    });

  const startAtOnce = useEffectEvent(() => {
    if (route.params?.autoInitializeOrder) start();
  });
  useEffect(() => startAtOnce(), []);

  return (
    <FeatureScreen titleTx="menu.prescriptions">
      <PagedCards<PrescriptionRecord | DrugOrderRecord>
        list={list}
        header={<HeaderPrescription local={local} isOrderStarting={isStarting} onPressOrderPrescription={start} />}
        renderCard={(item) =>
          "status" in item ? (
            <ListItemDrugOrder showUserName item={item} onPressCancelDrugOrder={askToCancel} />
          ) : (
            <ListItemPrescription showUserName item={item} navigateToReorderScreen={reorder} />
          )
        }
        onRefresh={load}
        emptyTx={prescriptionStore.isClosed ? "error.incompletePrescription" : "dashboard.noData"}
      />
      {dialog}
    </FeatureScreen>
  );
});
