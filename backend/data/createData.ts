import { type Account, createDemoAccounts } from "./accounts.ts";

/** Everything that calls may change. `POST /control/reset` starts over with a fresh one. */
export const createData = () => ({
  accounts: createDemoAccounts() as Account[],
  nextId: 20000,
  /** Token of the mailed link → account id. */
  activations: new Map<string, number>(),
  passwordResets: new Map<string, { accountId: number; expiresAt: number }>(),
  deviceTokens: new Set<string>(),
});

export type Data = ReturnType<typeof createData>;
