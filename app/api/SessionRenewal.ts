import type { ApiResponse, HttpClient } from "app/api/HttpClient";
import { bearer, EHttpContentType, EHttpHeaders } from "app/api/http";
import { isRefusal } from "app/api/isRefusal";
import type { ProblemClass } from "app/api/problem";
import type { SessionHolder } from "app/api/SessionHolder";
import { backendNow } from "app/core/helpers/backendTime";
import { decodeToken } from "app/core/helpers/decodeToken";
import { takeTurn } from "app/platform/otherTabs";

type Tokens = { accessToken?: string; refreshToken?: string };

/**
 * The new token, or what was in the way. Only a refusal ends the session: a tunnel or an outage says nothing of it. One
 * that has run out any answer ends, as no later one can bring it back.
 */
type Outcome = Renewed | { problem: ProblemClass; isRefused: boolean };
/** One that another tab has kept may be hours old. */
type Renewed = { token: string; isNew: boolean };

const hasRunOut = (refreshToken: string) => {
  const { exp } = decodeToken(refreshToken) ?? {};
  return exp !== undefined && exp * 1000 <= backendNow().getTime();
};

/** Be it with a gateway's page. */
const hasAnswered = ({ status, text }: ApiResponse<unknown>) => status !== undefined || text !== undefined;

const failure = (problem: ProblemClass, isRefused = false): Outcome => ({ problem, isRefused });

/**
 * Exchanges the refresh token for a new session: once, for all who ask for it meanwhile. It may be good for one exchange
 * only, and all tabs of a browser have the same one.
 */
export class SessionRenewal {
  private running?: { refreshToken: string; outcome: Promise<Outcome> };
  private last?: { replaced: string; token: string };

  constructor(private readonly client: HttpClient) {}

  async renew(session: SessionHolder): Promise<Outcome> {
    const { refreshToken } = session;
    if (this.running?.refreshToken === refreshToken) return this.running.outcome;
    const running = { refreshToken, outcome: takeTurn(() => this.ask(session, refreshToken)) };
    this.running = running;
    try {
      return await running.outcome;
    } finally {
      if (this.running === running) this.running = undefined;
    }
  }

  /** Whether the session's token has come in place of this one, and not with another person. */
  hasReplaced(token: string | undefined, session: SessionHolder) {
    return this.last?.replaced === token && this.last?.token === session.token;
  }

  private async ask(session: SessionHolder, refreshToken: string): Promise<Outcome> {
    const replaced = session.token;
    // Another tab may have had its turn just before.
    if (await session.takeNewerSession()) {
      const { token } = session;
      this.last = { replaced, token };
      return session.isTokenValid(token) ? { token, isNew: false } : this.ask(session, session.refreshToken);
    }
    const isOver = () => session.refreshToken !== refreshToken || session.isGuestAccount;
    if (isOver()) return failure("CANCEL_ERROR");
    const answer = await this.client.send<Tokens>({
      method: "PUT",
      path: "/auth/refresh",
      headers: {
        [EHttpHeaders.AUTHORIZATION]: bearer(refreshToken),
        [EHttpHeaders.CONTENT_TYPE]: EHttpContentType.JSON,
      },
    });
    if (isOver()) return failure("CANCEL_ERROR");
    const { accessToken, refreshToken: next } = (answer.ok && answer.data) || {};
    if (!accessToken) {
      const isRefused = isRefusal(answer) || (hasAnswered(answer) && hasRunOut(refreshToken));
      return isRefused ? failure("CANCEL_ERROR", true) : failure("NETWORK_ERROR");
    }
    this.last = { replaced, token: accessToken };
    await session.updateUserAccount(accessToken, next || refreshToken);
    return { token: accessToken, isNew: true };
  }
}
