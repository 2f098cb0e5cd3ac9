import { BegunStore } from "app/core/BegunStore";
import type {
  OccupationalMedicineData,
  OccupationalReferralForm,
  OccupationalVisitOption,
} from "app/core/entities/occupational";
import { LatestCall } from "app/core/LatestCall";
import { occupationalReferralApi } from "app/occupational/occupationalReferralApi";

const EMPTY_FORM: OccupationalReferralForm = {
  exposuresIds: [],
  hasSanitaryExaminationReferral: null,
  hasStoolResultsForCarrier: null,
  issueDate: "",
  nip: "",
  type: null,
  workPosition: "",
};

const NOTHING_CHOSEN: OccupationalMedicineData = { laboratoryTest: null, occupationalVisit: null };

/** The examination that is being arranged, from the employer's paper referral to the choice of both appointments. */
export class ExaminationStore extends BegunStore {
  /** The referral that is being typed in. */
  occupationalReferralForm = EMPTY_FORM;
  /** The referral that is being scheduled. */
  occupationalReferralId: number | null = null;
  /** The examinations that can be booked for it. */
  occupationalVisitSchedule: OccupationalVisitOption[] = [];
  /** Nobody knows which there are. */
  hasVisitSearchFailed = false;
  occupationalMedicineData = NOTHING_CHOSEN;
  private readonly visitSearch = new LatestCall();
  #visitQuery: object = {};

  /** The dates are being looked for, or appointments are being booked. */
  get isBusy() {
    return this.visitSearch.isLoading || this.rootStore.stores.occupationalMedicineStore.isBooking;
  }

  setOccupationalReferralFormField<Field extends keyof OccupationalReferralForm>(
    field: Field,
    value: OccupationalReferralForm[Field],
  ) {
    this.occupationalReferralForm = { ...this.occupationalReferralForm, [field]: value };
  }

  /** Answers whether the backend has the referral, which is the one to be scheduled then. */
  async createOccupationalReferral() {
    const { createOccupationalReferral } = this.rootStore.stores.occupationalMedicineStore;
    const id = await createOccupationalReferral(this.occupationalReferralForm);
    if (id !== undefined) this.setReferralId(id);
    return id !== undefined;
  }

  setReferralId(id: number | null) {
    this.occupationalReferralId = id;
  }

  /** The tests belong to the examination that they come before: with another one they are chosen anew. */
  updateOccupationalMedicineField<Field extends keyof OccupationalMedicineData>(
    field: Field,
    value: OccupationalMedicineData[Field],
  ) {
    const kept = field === "occupationalVisit" ? NOTHING_CHOSEN : this.occupationalMedicineData;
    this.occupationalMedicineData = { ...kept, [field]: value };
  }

  /** Answers whether the list of dates has something to say, if only that no answer came. */
  async getOccupationalMedicineSchedule(query: object) {
    this.#visitQuery = query;
    let isListed = false;
    await this.visitSearch.run(
      () => occupationalReferralApi.getScheduler(query),
      (answer) => {
        if (answer.kind === "refused") {
          this.rootStore.stores.modalStore.handleErrorMessage(answer.message);
          return;
        }
        this.hasVisitSearchFailed = answer.kind === "unknown";
        this.occupationalVisitSchedule = answer.kind === "done" ? answer.data : [];
        isListed = true;
      },
    );
    return isListed;
  }

  searchVisitsAgain() {
    return this.getOccupationalMedicineSchedule(this.#visitQuery);
  }

  /** Books both appointments, or neither. If it tells that there are none, the patient knows why. */
  async bookBoth() {
    const { occupationalReferralId: referralId, occupationalMedicineData } = this;
    const { laboratoryTest, occupationalVisit } = occupationalMedicineData;
    if (referralId === null || !laboratoryTest || !occupationalVisit) return false;
    const { bookBoth } = this.rootStore.stores.occupationalMedicineStore;
    const outcome = await bookBoth({ referralId, laboratoryTest, occupationalVisit });
    if (outcome === "booked") this.forgetBooked();
    if (outcome === "gone") this.removeVisit(occupationalVisit.uuid);
    return outcome === "booked";
  }

  private forgetBooked() {
    this.setReferralId(null);
    this.updateOccupationalMedicineField("occupationalVisit", null);
  }

  /** Who goes back to choose another one doesn't find it again. */
  private removeVisit(uuid: string) {
    this.occupationalVisitSchedule = this.occupationalVisitSchedule.filter((visit) => visit.uuid !== uuid);
  }
}
