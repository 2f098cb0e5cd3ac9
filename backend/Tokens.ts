import { createHmac, randomBytes, randomUUID, timingSafeEqual } from "node:crypto";
import type { Account } from "./data/accounts.ts";

export type TokenKind = "access" | "refresh" | "biometric";

const DEFAULT_LIFETIMES: Record<TokenKind, number> = {
  access: 15 * 60,
  refresh: 30 * 24 * 3600,
  biometric: 365 * 24 * 3600,
};

const payloadOf = (token: string) => JSON.parse(Buffer.from(token.split(".")[1] ?? "", "base64url").toString());
const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString("base64url");

/** Issues and reads the JSON Web Tokens of all sessions. */
export class Tokens {
  /** Seconds that new tokens live; tests shorten them. */
  lifetimes = { ...DEFAULT_LIFETIMES };
  private key = randomBytes(32);

  reset() {
    this.lifetimes = { ...DEFAULT_LIFETIMES };
  }

  /** A renewed one may repeat when the patient signed in, as widespread libraries let it. */
  issue(kind: TokenKind, account: Account, renewed?: string) {
    const now = Math.floor(Date.now() / 1000);
    const payload = {
      sub: String(account.profile.id),
      kind,
      epoch: account.sessionEpoch,
      iat: renewed ? payloadOf(renewed).iat : now,
      exp: now + this.lifetimes[kind],
      jti: randomUUID(),
    };
    const content = `${encode({ alg: "HS256", typ: "JWT" })}.${encode(payload)}`;
    return `${content}.${this.sign(content)}`;
  }

  /** The account of a token that is genuine, of the right kind, in time and not revoked. */
  read(kind: TokenKind, token: string, accounts: Account[]): Account | undefined {
    const [header = "", body = "", signature = ""] = token.split(".");
    const expected = Buffer.from(this.sign(`${header}.${body}`));
    const given = Buffer.from(signature);
    if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
    const payload = payloadOf(token);
    if (payload.kind !== kind || payload.exp * 1000 <= Date.now()) return undefined;
    return accounts.find(
      ({ profile, sessionEpoch, isActive }) =>
        isActive && String(profile.id) === payload.sub && sessionEpoch === payload.epoch,
    );
  }

  private sign(content: string) {
    return createHmac("sha256", this.key).update(content).digest("base64url");
  }
}
