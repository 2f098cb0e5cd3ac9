import { AccountLists } from "app/core/AccountLists";
import { trackEvent } from "app/core/analytics";
import { BaseStore } from "app/core/BaseStore";
import { DATA_LIMIT_MEDIUM } from "app/core/constants";
import type { ExternalReferralRecord, InternalReferralRecord } from "app/core/entities/referral";
import { navigate, openBesides } from "app/core/navigation/navigationService";
import { DocumentType } from "app/records/files/documentsApi";
import { openRecordFile } from "app/records/files/openRecordFile";
import {
  type ExternalReferralsQuery,
  type InternalReferralsQuery,
  referralsApi,
} from "app/records/referrals/referralsApi";

const NONE = { data: [], total: 0 };

/** The referrals of the patient and of those they look after. */
export class ReferralStore extends BaseStore {
  readonly patientExternalReferrals = new AccountLists<ExternalReferralRecord, ExternalReferralsQuery>(
    this.rootStore,
    () => ({
      pageSize: DATA_LIMIT_MEDIUM,
      fetchPage: async (query, range) =>
        this.isClosed ? NONE : referralsApi.getPatientExternalReferrals({ ...query, ...range }),
    }),
  );
  /** Those of the category that was asked for last. */
  readonly patientInternalReferrals = new AccountLists<InternalReferralRecord, InternalReferralsQuery>(
    this.rootStore,
    () => ({
      pageSize: Number.POSITIVE_INFINITY,
      fetchPage: async (query) => (this.isClosed ? NONE : referralsApi.getPatientInternalReferrals(query)),
    }),
  );

  /** They are only for accounts whose owner is known for certain. */
  get isClosed() {
    return !this.rootStore.stores.authStore.isFull(true);
  }

  /** Those that were issued at one visit. */
  fetchReferralForBooking(bookingId: number) {
    return referralsApi.fetchReferralForBooking(bookingId);
  }

  /** Opens the visit search with what was ordered. */
  async onPressScheduleAppointment(referral: InternalReferralRecord) {
    if (await this.rootStore.stores.authStore.profile.needUserData()) this.openSearch(referral);
  }

  private openSearch({ id, person, contract, bookingServiceId }: InternalReferralRecord) {
    const { accountStore, modalStore } = this.rootStore.stores;
    const patient = accountStore.findAccount(person.id);
    if (!patient || !contract || bookingServiceId === undefined) {
      modalStore.openUnknownErrorModal();
      return;
    }
    openBesides("FiltersSearch", {
      fromAddService: false,
      accountId: patient.id,
      serviceId: bookingServiceId,
      payerId: contract.id,
      referralId: id,
    });
  }

  onPressSeeRelatedBooking({ bookingId }: { bookingId?: number }) {
    if (bookingId === undefined) return;
    trackEvent("referral_see_related_booking");
    navigate("HomeBookingArchival", { bookingId });
  }

  onPressSeeReferral({ id }: ExternalReferralRecord) {
    trackEvent("prescription_see_item");
    return openRecordFile(this.rootStore, id, DocumentType.REFERRAL);
  }
}
