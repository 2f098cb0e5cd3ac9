import { findByEmail } from "../data/findAccounts.ts";
import { flag, optional, text } from "../http/checks.ts";
import { Refusal } from "../http/Refusal.ts";
import { openCall } from "../http/route.ts";
import { startSession } from "./session.ts";

// The app compares these two messages word for word.
const WRONG_CREDENTIALS = "Unauthorized";
const INACTIVE_ACCOUNT = "Konto jest nieaktywne, aktywuj konto i spróbuj ponownie.";

export const authCalls = [
  openCall("POST", "/auth/login", ({ backend, body }) => {
    const { username, password, withBiometric } = body({
      username: text,
      password: text,
      withBiometric: optional(flag),
    });
    const account = findByEmail(backend.data, username);
    if (account?.password !== password) throw new Refusal(401, WRONG_CREDENTIALS);
    if (!account.isActive) throw new Refusal(403, INACTIVE_ACCOUNT);
    return startSession(backend, account, withBiometric);
  }),

  openCall("POST", "/auth/biometricLogin", ({ backend, bearer }) => {
    const account = backend.tokens.read("biometric", bearer, backend.data.accounts);
    if (!account) throw new Refusal(401, WRONG_CREDENTIALS);
    return startSession(backend, account);
  }),

  openCall("PUT", "/auth/refresh", ({ backend, bearer }) => {
    const account = backend.tokens.read("refresh", bearer, backend.data.accounts);
    if (!account) throw new Refusal(401, WRONG_CREDENTIALS);
    return {
      accessToken: backend.tokens.issue("access", account, bearer),
      refreshToken: backend.tokens.issue("refresh", account, bearer),
    };
  }),
];
