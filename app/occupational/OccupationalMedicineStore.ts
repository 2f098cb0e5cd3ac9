import { autorun } from "mobx";
import { bookingsApi } from "app/api/bookingsApi";
import { BaseStore } from "app/core/BaseStore";
import { SELF_PAYMENT_ID, SOMETHING_WENT_WRONG } from "app/core/constants";
import type { NewBookingRequest } from "app/core/entities/booking";
import type {
  ExposureSection,
  OccupationalLaboratoryTest,
  OccupationalMedicineData,
  OccupationalReferral,
  OccupationalReferralForm,
  OccupationalVisitOption,
} from "app/core/entities/occupational";
import { Loadings, ServiceMethodsValue, TestGroupValue } from "app/core/enums";
import { areDatesInSameMinute } from "app/core/helpers/dates";
import { LatestCall } from "app/core/LatestCall";
import { LoadedValue } from "app/core/LoadedValue";
import { translate } from "app/core/translate";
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

const toBooking = (test: OccupationalLaboratoryTest, phoneToContact?: string): NewBookingRequest => ({
  contractId: SELF_PAYMENT_ID,
  subClinicId: test.subClinicId,
  startTime: test.slotStart,
  endTime: test.slotEnd,
  referral: "",
  phoneToContact,
  serviceId: test.schedules[0].serviceId,
  serviceMethod: ServiceMethodsValue.Tests,
  serviceGroup: TestGroupValue.OtherTests,
  personnelId: test.schedules[0].personnel.id,
});

/** An answer can get lost after the examination was booked. */
const isExaminationBooked = async ({ slotStart, schedules: [{ personnel }] }: OccupationalVisitOption) => {
  const visits = await bookingsApi.getUpcoming().catch(() => []);
  return visits.some(
    (visit) => visit.personnel.id === personnel.id && areDatesInSameMinute(visit.startTime, slotStart),
  );
};

/** The examination that an employer asks for, from the paper referral to both appointments. */
export class OccupationalMedicineStore extends BaseStore {
  /** The patient's referrals. */
  readonly occupationalReferralsData = new LoadedValue<OccupationalReferral[]>(
    [],
    occupationalReferralApi.getReferrals,
  );
  /** What an employer can name as harmful. */
  readonly exposures = new LoadedValue<ExposureSection[]>([], occupationalReferralApi.getExposures);
  /** The referral that is being typed in. */
  occupationalReferralForm = EMPTY_FORM;
  /** The referral that is being scheduled. */
  occupationalReferralId: number | null = null;
  /** The examinations that can be booked for it. */
  occupationalVisitSchedule: OccupationalVisitOption[] = [];
  /** Nobody knows which there are. */
  hasVisitSearchFailed = false;
  occupationalMedicineData = NOTHING_CHOSEN;
  /** The laboratory's half, where it stands without the other: the next attempt goes on with it. */
  private laboratoryBookingId: number | null = null;
  private readonly visitSearch = new LatestCall();
  #visitQuery: object = {};

  protected onBuilt() {
    const { appStore } = this.rootStore.stores;
    autorun(() => appStore.setLoading(this.visitSearch.isLoading, Loadings.OCCUPATIONAL_MEDICINE));
  }

  setOccupationalReferralFormField<Field extends keyof OccupationalReferralForm>(
    field: Field,
    value: OccupationalReferralForm[Field],
  ) {
    this.occupationalReferralForm = { ...this.occupationalReferralForm, [field]: value };
  }

  /** Gives the number of the new referral. */
  createOccupationalReferral() {
    return occupationalReferralApi.createReferral(this.occupationalReferralForm);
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
    this.laboratoryBookingId = null;
  }

  /** The next step follows also when no answer came: the list of dates says so itself. */
  async getOccupationalMedicineSchedule(query: object, onSuccess?: () => void) {
    this.#visitQuery = query;
    await this.visitSearch.run(
      () => occupationalReferralApi.getScheduler(query),
      (answer) => {
        if (answer.kind === "refused") {
          this.rootStore.stores.modalStore.handleErrorMessage(answer.message);
          return;
        }
        this.hasVisitSearchFailed = answer.kind === "unknown";
        this.occupationalVisitSchedule = answer.kind === "done" ? answer.data : [];
        onSuccess?.();
      },
    );
  }

  searchVisitsAgain() {
    return this.getOccupationalMedicineSchedule(this.#visitQuery);
  }

  /** Books both appointments, or neither. If it tells that there are none, the patient knows why. */
  async bookBoth() {
    const { appStore, authStore, scheduleStore } = this.rootStore.stores;
    const { laboratoryTest } = this.occupationalMedicineData;
    if (!laboratoryTest) return false;
    appStore.setLoading(true, Loadings.OCCUPATIONAL_MEDICINE);
    if (this.laboratoryBookingId === null) {
      await scheduleStore.bookSchedule(toBooking(laboratoryTest, authStore.user?.phone), this.setLaboratoryBooking);
    }
    const areBooked = this.laboratoryBookingId !== null && (await this.createOccupationalReferralBooking());
    appStore.setLoading(false, Loadings.OCCUPATIONAL_MEDICINE);
    return areBooked;
  }

  /** Books the examination, or takes the laboratory's appointment back. */
  private async createOccupationalReferralBooking() {
    const { bookingStore, modalStore } = this.rootStore.stores;
    const { laboratoryBookingId, occupationalReferralId: referralId } = this;
    const { occupationalVisit } = this.occupationalMedicineData;
    if (laboratoryBookingId === null || referralId === null || !occupationalVisit) return false;

    const { uuid } = occupationalVisit;
    const outcome = await occupationalReferralApi.createOccupationalReferralBooking({ referralId, uuid });
    if (outcome.kind === "done" || (await isExaminationBooked(occupationalVisit))) {
      await bookingStore.refreshUpcoming();
      this.setReferralId(null);
      this.updateOccupationalMedicineField("occupationalVisit", null);
      return true;
    }
    modalStore.handleErrorMessage(outcome.message);
    if (await bookingStore.deleteBooking(laboratoryBookingId)) this.setLaboratoryBooking(null);
    else this.explainWhatRemains();
    return false;
  }

  private setLaboratoryBooking(id: number | null) {
    this.laboratoryBookingId = id;
  }

  /** Below the reason why it couldn't be removed. */
  private explainWhatRemains() {
    const { modalStore } = this.rootStore.stores;
    modalStore.openAlert({
      ...modalStore.alertModal,
      onlyTitle: false,
      title: modalStore.alertModal?.title ?? SOMETHING_WENT_WRONG,
      description: translate("occupationalMedicine.laboratoryTestRemains"),
    });
  }
}
