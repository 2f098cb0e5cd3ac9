/** A national e-referral, which the patient may also take elsewhere. */
export type ExternalReferralRecord = {
  id: number;
  /** The account that it belongs to. */
  user: { id?: number };
  accessCode?: string;
  date?: string;
  /** When the visit should take place. */
  visitDateFrom?: string;
  visitDateTo?: string;
  /** The main diagnosis; some doctors leave it out. */
  icd10?: { name: string };
  /** What it is for. */
  name: string;
  /** Where it leads. */
  branchName?: string;
  /** Begins with true when there is a PDF. */
  availableForDownload?: boolean[];
  /** The visit at which it was issued. */
  bookingId?: number;
};

/** One that is carried out in our own facilities, and can be booked in the app. */
export type InternalReferralRecord = {
  id: number;
  /** The account that it belongs to. */
  person: { id?: number };
  date: string;
  /** The last day on which the visit should take place. */
  expDate?: string;
  /** What was ordered. */
  services?: { name: string }[];
  /** Who pays. */
  contract?: { id: number; name: string };
  /** The visit at which it was issued. */
  bookingId?: number;
  /** Nothing when it can't be booked in the app. */
  bookingServiceId?: number;
};
