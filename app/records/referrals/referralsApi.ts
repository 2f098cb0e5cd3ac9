import { api } from "app/api/api";
import { getList } from "app/api/calls";
import { withOwner } from "app/api/converters";
import type { ExternalReferralRecord, InternalReferralRecord } from "app/core/entities/referral";
import type { ValueOf } from "app/core/enums";
import type { PageRange } from "app/core/PagedList";

export const InternalReferralType = { APPOINTABLE: "APPOINTABLE", USED: "USED" } as const;
export type InternalReferralType = ValueOf<typeof InternalReferralType>;

/** Without an account the referrals of all are meant. */
type Owner = { userId?: number };
export type InternalReferralsQuery = Owner & { category: InternalReferralType };
export type ExternalReferralsQuery = Owner;

const toInternalReferral = ({ person = {}, ...referral }: InternalReferralRecord): InternalReferralRecord => ({
  ...referral,
  person,
});

export const referralsApi = {
  getPatientExternalReferrals: (query: ExternalReferralsQuery & PageRange) =>
    getList(api.mainClient, "/Referrals", withOwner<ExternalReferralRecord>, query),
  /** All of them at once. */
  getPatientInternalReferrals: (query: InternalReferralsQuery) =>
    getList(api.mainClient, "/ReferralsInternal", toInternalReferral, query),
  fetchReferralForBooking: (bookingId: number) =>
    getList(api.mainClient, "/Referrals", withOwner<ExternalReferralRecord>, { bookingId }),
};
