import type { Backend } from "../Backend.ts";
import type { Account } from "../data/accounts.ts";

/** The answer of every way to sign in. */
export const startSession = ({ tokens }: Backend, account: Account, withBiometric = true) => ({
  accessToken: tokens.issue("access", account),
  refreshToken: tokens.issue("refresh", account),
  biometricToken: withBiometric ? tokens.issue("biometric", account) : "",
  email: account.profile.email,
  userId: account.profile.id,
});

/** Tokens issued so far no longer count. */
export const endSessions = (account: Account) => {
  account.sessionEpoch += 1;
};
