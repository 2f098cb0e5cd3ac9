import type { HttpClient } from "app/api/HttpClient";
import { bearer, EHttpContentType, EHttpHeaders } from "app/api/http";
import type { ProblemClass } from "app/api/problem";
import type { SessionHolder } from "app/api/SessionHolder";

type Tokens = { accessToken?: string; refreshToken?: string };

/** Without any answer, as in a tunnel, nobody knows: the session stays, and the problem says what was in the way. */
type Outcome = "done" | "refused" | ProblemClass;

/** Exchanges the refresh token for a new session: once, for all who ask for it meanwhile. */
export class SessionRenewal {
  private running?: { refreshToken: string; outcome: Promise<Outcome> };

  constructor(private readonly client: HttpClient) {}

  async renew(session: SessionHolder): Promise<Outcome> {
    const { refreshToken } = session;
    if (this.running?.refreshToken === refreshToken) return this.running.outcome;
    const running = { refreshToken, outcome: this.ask(session) };
    this.running = running;
    const outcome = await running.outcome;
    if (this.running === running) this.running = undefined;
    return outcome;
  }

  private async ask(session: SessionHolder): Promise<Outcome> {
    const { refreshToken } = session;
    const { ok, data, status, problem } = await this.client.send<Tokens>({
      method: "PUT",
      path: "/auth/refresh",
      headers: {
        [EHttpHeaders.AUTHORIZATION]: bearer(refreshToken),
        [EHttpHeaders.CONTENT_TYPE]: EHttpContentType.JSON,
      },
    });
    const isOvertaken = () => session.refreshToken !== refreshToken || session.isGuestAccount;
    if (isOvertaken()) return "CANCEL_ERROR";
    if (ok && data?.accessToken) {
      session.updateUserAccount(data.accessToken, data.refreshToken || refreshToken);
      return "done";
    }
    if (status === undefined) return problem ?? "UNKNOWN_ERROR";
    if (await session.takeNewerSession()) return session.isTokenValid(session.token) ? "done" : this.ask(session);
    return isOvertaken() ? "CANCEL_ERROR" : "refused";
  }
}
