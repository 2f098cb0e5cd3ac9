import { Api } from "app/api/api";
import { DEFAULT_API_CONFIG } from "app/api/apiConfig";
import type { SessionHolder } from "app/api/SessionHolder";
import { demoAccounts } from "backend/data/demoAccounts";
import type { RunningBackend } from "backend/startBackend";

const MARGIN_SECONDS = 30;

/** A session as the clients see it, with none of the rest that the app's session store does. */
export class TestSession implements SessionHolder {
  token = "";
  refreshToken = "";
  isGuestAccount = false;
  /** Whether each sign-out was one "for safety". */
  logouts: boolean[] = [];

  isTokenValid(token: string) {
    const [, payload] = token.split(".");
    if (!payload) return false;
    return JSON.parse(atob(payload)).exp - MARGIN_SECONDS > Date.now() / 1000;
  }

  async updateUserAccount(accessToken: string, refreshToken: string) {
    this.token = accessToken;
    this.refreshToken = refreshToken;
  }

  async takeNewerSession() {
    return false;
  }

  logout(isSecure = false) {
    this.updateUserAccount("", "");
    this.logouts.push(isSecure);
  }
}

/** The real clients against a running backend. A test of answers that never come gives its own patience. */
export const connect = ({ address }: RunningBackend, timeout = DEFAULT_API_CONFIG.timeout) => {
  const api = new Api({ ...DEFAULT_API_CONFIG, url: address, apiProxyUrl: address, timeout });
  const session = new TestSession();
  api.setAuthStore(session);
  return { api, session };
};

export const signIn = (
  backend: RunningBackend,
  session: TestSession,
  account: { email: string } = demoAccounts.full,
) => {
  const { accounts } = backend.backend.data;
  const found = accounts.find(({ profile }) => profile.email === account.email);
  if (!found) throw new Error(`No account ${account.email}`);
  const { tokens } = backend.backend;
  session.updateUserAccount(tokens.issue("access", found), tokens.issue("refresh", found));
};
