import { type Account, createDemoAccounts } from "./accounts.ts";
import { type Booking, createDemoBookings } from "./bookings.ts";
import type { NodeRequest } from "./nodeRequests.ts";

export type PasswordReset = { accountId: number; verifyToken: string; appAddress: string; expiresAt: number };

/** Everything that calls may change. `POST /control/reset` starts over with a fresh one. */
export const createData = () => ({
  accounts: createDemoAccounts() as Account[],
  bookings: createDemoBookings() as Booking[],
  nextId: 20000,
  /** Slots that nobody else may book, by name, each until a moment. */
  takenSlots: new Map<string, number>(),
  /** Token of the mailed link → what it activates, and where the person signed up. */
  activations: new Map<string, { accountId: number; appAddress: string }>(),
  passwordResets: new Map<string, PasswordReset>(),
  nodeRequests: new Map<string, NodeRequest>(),
  deviceTokens: new Set<string>(),
});

export type Data = ReturnType<typeof createData>;
