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

const sameText = (one: string, other: string) => one.trim().toLowerCase() === other.trim().toLowerCase();

export const findByEmail = ({ data }: Backend, email: string) =>
  data.accounts.find(({ profile }) => sameText(profile.email, email));
