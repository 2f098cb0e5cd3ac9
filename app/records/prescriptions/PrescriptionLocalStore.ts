import { makeAutoObservable } from "mobx";
import { DrugOrderStatus } from "app/core/entities/prescription";
import { translate } from "app/core/translate";

export const myPrescriptionsTypes = [
  { label: "Moje recepty", value: "My Prescriptions" },
  { label: "Moje zamówienia", value: "Ordered Prescriptions" },
] as const;

export const drugOrderTypes = [
  { id: 1, value: 1, label: translate("prescription.allDrugOrders"), type: DrugOrderStatus.NONE },
  { id: 2, value: 2, label: translate("prescription.orderedDrugOrders"), type: DrugOrderStatus.ORDERED },
  { id: 3, value: 3, label: translate("prescription.readyRejectedDrugOrders"), type: DrugOrderStatus.READY_REJECTED },
  { id: 4, value: 4, label: translate("prescription.canceledDrugOrders"), type: DrugOrderStatus.CANCELED },
  { id: 5, value: 5, label: translate("prescription.rejectedDrugOrders"), type: DrugOrderStatus.REJECTED },
];

/** Which prescriptions or orders are listed. */
export class PrescriptionLocalStore {
  typeIndex = 0;
  selectedDrugOrderType = drugOrderTypes[0];

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get areOrders() {
    return myPrescriptionsTypes[this.typeIndex].value === "Ordered Prescriptions";
  }

  setTypeIndex(index: number) {
    this.typeIndex = index;
  }

  setSelectedDrugOrderType(type: (typeof drugOrderTypes)[number]) {
    this.selectedDrugOrderType = type;
  }
}
