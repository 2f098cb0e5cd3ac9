import { bookingsApi } from "app/api/bookingsApi";
import { finishChange } from "app/api/finishChange";
import { OnceOnly } from "app/api/OnceOnly";
import { BaseStore } from "app/core/BaseStore";
import { SELF_PAYMENT_ID, SOMETHING_WENT_WRONG } from "app/core/constants";
import type { Booking, NewBookingRequest } from "app/core/entities/booking";
import type {
  ExposureSection,
  OccupationalLaboratoryTest,
  OccupationalReferral,
  OccupationalReferralForm,
  OccupationalVisitOption,
} from "app/core/entities/occupational";
import { Loadings, ServiceMethodsValue, TestGroupValue } from "app/core/enums";
import { areDatesInSameMinute } from "app/core/helpers/dates";
import { LoadedValue } from "app/core/LoadedValue";
import { wholePage } from "app/core/readAll";
import { translate } from "app/core/translate";
import { occupationalReferralApi } from "app/occupational/occupationalReferralApi";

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

/** Another way to take it back is the list of visits. What can't be looked up now counts as there. */
const isStillBooked = async (id: number) => (await bookingsApi.lookUpBooking(id)) !== null;

const isFor = (
  visit: Booking,
  { slotStart, schedules: [{ personnel }] }: OccupationalVisitOption | OccupationalLaboratoryTest,
) =>
  personnel.id !== undefined && visit.personnel.id === personnel.id && areDatesInSameMinute(visit.startTime, slotStart);

type Examination = {
  referralId: number;
  laboratoryTest: OccupationalLaboratoryTest;
  occupationalVisit: OccupationalVisitOption;
};

/** What became of the laboratory's half of an examination, as long as the other one isn't known to be booked. */
type LaboratoryHalf = {
  /** It stands without the other. */
  booked?: { id: number; test: OccupationalLaboratoryTest };
  /** Nobody knew whether it was booked. */
  unclear?: OccupationalLaboratoryTest;
};

/** The examination's date may turn out to be taken. */
type Outcome = "booked" | "gone" | "failed";

/** The referrals of the patient's employers, and the appointments that are booked for them. */
export class OccupationalMedicineStore extends BaseStore {
  /** The patient's referrals. */
  readonly occupationalReferralsData = new LoadedValue<OccupationalReferral[]>(
    [],
    occupationalReferralApi.getReferrals,
  );
  /** What an employer can name as harmful. */
  readonly exposures = new LoadedValue<ExposureSection[]>([], occupationalReferralApi.getExposures);
  /** From the press on "book" until it is known what came of it. */
  isBooking = false;
  /** By referral: what is arranged for one takes nothing back from another. */
  private laboratoryHalves: Record<number, LaboratoryHalf> = {};
  readonly #newReferral = new OnceOnly();
  readonly #newExamination = new OnceOnly();

  /** Gives the referral's id, if the backend has it. */
  async createOccupationalReferral(form: OccupationalReferralForm) {
    let id: number | undefined;
    const create = async () => {
      const outcome = await this.#newReferral.send({
        owner: this.rootStore.stores.authStore.user?.id,
        things: [form],
        post: () => occupationalReferralApi.createReferral(form),
        list: async () => wholePage<{ id: number }>((await occupationalReferralApi.getReferrals()).data),
      });
      if (outcome.kind === "done") id = outcome.data.id;
      return outcome;
    };
    const isDone = await finishChange(this.rootStore, create(), {
      loading: Loadings.APP,
      unconfirmedTx: "occupationalMedicine.referralUnconfirmed",
    });
    return isDone ? id : undefined;
  }

  /**
   * Books both appointments, or neither, and has told the patient why. What is looked at meanwhile changes nothing: only
   * what stood in the summary has been agreed to.
   */
  async bookBoth({ referralId, laboratoryTest, occupationalVisit }: Examination): Promise<Outcome> {
    if (this.isBooking) return "failed";
    this.setBooking(true);
    await this.bookLaboratoryTest(referralId, laboratoryTest);
    const isTestBooked = this.laboratoryHalves[referralId]?.booked?.test === laboratoryTest;
    const outcome = isTestBooked ? await this.bookExamination(referralId, occupationalVisit) : "failed";
    this.setBooking(false);
    return outcome;
  }

  /** Goes on with what an earlier attempt has left behind, or takes it back if it was another test. */
  private async bookLaboratoryTest(referralId: number, test: OccupationalLaboratoryTest) {
    const { authStore, bookingStore, scheduleStore } = this.rootStore.stores;
    const { booked } = this.laboratoryHalves[referralId] ?? {};
    if (booked?.test === test && (await isStillBooked(booked.id))) return;
    if (!(await this.findUnclearTest(referralId, test)) || !(await this.removeLaboratoryTest(referralId))) return;
    const visit = await scheduleStore.bookSchedule(toBooking(test, authStore.user?.phone));
    if (visit) this.setLaboratoryHalf(referralId, { booked: { id: visit.id, test } });
    else this.setLaboratoryHalf(referralId, { unclear: bookingStore.isLastChangeUnclear ? test : undefined });
  }

  /** No test is booked beside one that may be there already. Tells whether that is known now. */
  private async findUnclearTest(referralId: number, wanted: OccupationalLaboratoryTest) {
    const { unclear } = this.laboratoryHalves[referralId] ?? {};
    // The same one is looked for when it is booked again.
    if (!unclear || unclear === wanted) return true;
    const visits = await bookingsApi.getUpcoming().catch(() => undefined);
    if (!visits) {
      this.rootStore.stores.modalStore.handleErrorMessage(translate("schedule.bookingUnconfirmed"));
      return false;
    }
    const found = visits.find((visit) => isFor(visit, unclear));
    this.setLaboratoryHalf(referralId, found && { booked: { id: found.id, test: unclear } });
    return true;
  }

  /** Books the examination, or takes the laboratory's appointment back. */
  private async bookExamination(referralId: number, visit: OccupationalVisitOption): Promise<Outcome> {
    const { authStore, bookingStore, modalStore } = this.rootStore.stores;
    const { uuid } = visit;
    const outcome = await this.#newExamination.send({
      owner: authStore.user?.id,
      things: [visit],
      post: () => occupationalReferralApi.createOccupationalReferralBooking({ referralId, uuid }),
      list: async () => wholePage(await bookingsApi.getUpcoming()),
      isIt: isFor,
    });
    if (outcome.kind === "done") {
      await bookingStore.refreshUpcoming();
      this.setLaboratoryHalf(referralId);
      return "booked";
    }
    if (outcome.kind === "unknown") {
      // If the examination is booked, the tests are needed.
      modalStore.openFailureModal(translate("occupationalMedicine.examinationUnconfirmed"));
      return "failed";
    }
    modalStore.handleErrorMessage(outcome.message);
    await this.removeLaboratoryTest(referralId);
    // Only the backend's own refusal has a status.
    return outcome.status === undefined ? "failed" : "gone";
  }

  /** Tells whether none is left. */
  private async removeLaboratoryTest(referralId: number) {
    const { booked } = this.laboratoryHalves[referralId] ?? {};
    if (!booked) return true;
    const isRemoved = await this.rootStore.stores.bookingStore.deleteBooking(booked.id);
    if (isRemoved) this.setLaboratoryHalf(referralId);
    else this.explainWhatRemains();
    return isRemoved;
  }

  private setBooking(value: boolean) {
    this.isBooking = value;
  }

  private setLaboratoryHalf(referralId: number, half: LaboratoryHalf = {}) {
    this.laboratoryHalves = { ...this.laboratoryHalves, [referralId]: half };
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
