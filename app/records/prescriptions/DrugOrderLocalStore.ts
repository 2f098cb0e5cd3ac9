import { makeAutoObservable } from "mobx";
import type { RecentDrugRecord } from "app/core/entities/prescription";
import { changePackages, startFromUsual } from "app/records/prescriptions/packages";

/** The drugs that are being chosen, each in a picker of its own. */
export class DrugOrderLocalStore {
  /** With the packages that would be ordered. */
  drugs: RecentDrugRecord[];
  /** The id of each picker's drug; the last picker may still wait for one. */
  pickers: (number | undefined)[] = [undefined];

  constructor(recentDrugs: RecentDrugRecord[]) {
    this.drugs = startFromUsual(recentDrugs);
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get selectedMedications() {
    return this.pickers.flatMap((chosen) => this.drugs.find(({ id }) => id === chosen) ?? []);
  }

  get isSinglePicker() {
    return this.pickers.length === 1;
  }

  get canAddPicker() {
    return !this.pickers.includes(undefined) && this.pickers.length < this.drugs.length;
  }

  /** All but those that are chosen in another picker. */
  getOptions(picker: number) {
    return this.drugs.filter(({ id }) => id === this.pickers[picker] || !this.pickers.includes(id));
  }

  setDrug(picker: number, drugId: number) {
    this.pickers = this.pickers.map((chosen, index) => (index === picker ? drugId : chosen));
  }

  addMedicationPicker() {
    this.pickers = [...this.pickers, undefined];
  }

  removeMedicationPicker(picker: number) {
    this.pickers = this.pickers.filter((_, index) => index !== picker);
  }

  updateLagForMedication(drugId: number, delta: number) {
    this.drugs = changePackages(this.drugs, drugId, delta);
  }
}
