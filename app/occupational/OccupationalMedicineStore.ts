import { autorun } from "mobx";
import { BaseStore } from "app/core/BaseStore";
import type { OccupationalMedicineData, OccupationalVisitOption } from "app/core/entities/occupational";
import { Loadings } from "app/core/enums";
import { LatestCall } from "app/core/LatestCall";
import { occupationalReferralApi } from "app/occupational/occupationalReferralApi";

/** The examination that an employer asks for, from the referral to the chosen visits. */
export class OccupationalMedicineStore extends BaseStore {
  /** The examinations that can be booked for the referral. */
  occupationalVisitSchedule: OccupationalVisitOption[] = [];
  /** The referral that is being scheduled. */
  occupationalReferralId: number | null = null;
  occupationalMedicineData: OccupationalMedicineData = { laboratoryTest: null, occupationalVisit: null };
  private readonly visitSearch = new LatestCall();

  protected onBuilt() {
    const { appStore } = this.rootStore.stores;
    autorun(() => appStore.setLoading(this.visitSearch.isLoading, Loadings.OCCUPATIONAL_MEDICINE));
  }

  setReferralId(id: number | null) {
    this.occupationalReferralId = id;
  }

  setOccupationalVisitSchedule(visits: OccupationalVisitOption[]) {
    this.occupationalVisitSchedule = visits;
  }

  updateOccupationalMedicineField<Field extends keyof OccupationalMedicineData>(
    field: Field,
    value: OccupationalMedicineData[Field],
  ) {
    this.occupationalMedicineData = { ...this.occupationalMedicineData, [field]: value };
  }

  async getOccupationalMedicineSchedule(query: object, onSuccess?: () => void) {
    await this.visitSearch.run(
      () => occupationalReferralApi.getScheduler(query),
      ({ data }) => {
        if (data?.error) {
          this.rootStore.stores.modalStore.handleErrorMessage(data.message);
          return;
        }
        this.setOccupationalVisitSchedule(data?.results ?? []);
        onSuccess?.();
      },
    );
  }
}
