import { type Account, createDemoAccounts } from "./accounts.ts";
import { createAuthorizedPersons } from "./authorizedPersons.ts";
import type { BenefitCode } from "./benefits.ts";
import type { Booking } from "./bookings.ts";
import { createDeclarations } from "./declarations.ts";
import { createDemoBookings } from "./demoBookings.ts";
import type { NodeRequest } from "./nodeRequests.ts";
import { createOccupationalReferrals } from "./occupational.ts";
import type { Invoice, Payment } from "./payments.ts";
import { createRecords } from "./records/createRecords.ts";
import type { Signing } from "./signings.ts";
import { placeOf, takeSlot } from "./takenSlots.ts";
import type { VideoCall } from "./videoCalls.ts";

export type PasswordReset = { accountId: number; verifyToken: string; appAddress: string; expiresAt: number };

/** Everything that calls may change. `POST /control/reset` starts over with a fresh one. */
export const createData = () => {
  const bookings: Booking[] = createDemoBookings();
  /** Slots that nobody else may book, by name, each until a moment. */
  const takenSlots = new Map<string, number>();
  for (const booking of bookings) takeSlot({ takenSlots }, placeOf(booking));
  const accounts: Account[] = createDemoAccounts();
  return {
    accounts,
    authorizedPersons: createAuthorizedPersons(),
    bookings,
    takenSlots,
    ...createRecords(accounts, bookings),
    declarations: createDeclarations(accounts),
    occupationalReferrals: createOccupationalReferrals(),
    /** By the number that the app gets of them. */
    signings: new Map<string, Signing>(),
    /** Photos of the skin that were sent in, by person. */
    skinPhotos: new Map<number, number>(),
    benefitCodes: [] as BenefitCode[],
    nextId: 20000,
    /** By the number in the address of the payment operator's page. */
    payments: new Map<string, Payment>(),
    videoCalls: [] as VideoCall[],
    /** What patients want on their invoices, by booking. */
    invoices: new Map<number, Invoice>(),
    /** What patients have answered, by kind of survey and booking, as in "rating/700100". */
    surveyAnswers: new Map<string, { id: number; answers: Record<string, string | undefined> }>(),
    /** Bookings to come whose slot somebody else takes a moment earlier. */
    rivals: 0,
    /** Bookings to come that cost their full price, as the contract covers less by then. */
    lapses: 0,
    /** Token of the mailed link → what it activates, and where the person signed up. */
    activations: new Map<string, { accountId: number; appAddress: string }>(),
    passwordResets: new Map<string, PasswordReset>(),
    nodeRequests: new Map<string, NodeRequest>(),
    deviceTokens: new Set<string>(),
    /** Who takes part in the health programme. */
    programMembers: new Set<number>(),
  };
};

export type Data = ReturnType<typeof createData>;
