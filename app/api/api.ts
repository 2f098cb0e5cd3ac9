import { when } from "mobx";
import { belongsTo } from "app/api/address";
import { type ApiConfig, DEFAULT_API_CONFIG } from "app/api/apiConfig";
import { Cancellation } from "app/api/Cancellation";
import { type ApiRequest, HttpClient, type OutgoingRequest } from "app/api/HttpClient";
import { bearer, EHttpContentType, EHttpHeaders, ERROR_CODE_UNAUTHORIZED } from "app/api/http";
import type { ProblemClass } from "app/api/problem";
import type { SessionHolder } from "app/api/SessionHolder";
import { SessionRenewal } from "app/api/SessionRenewal";
import { whileHere } from "app/core/helpers/whileHere";
import { isAppCovered } from "app/platform/systemWindow";

/** Also asked for guests, to whom it is always refused: it never renews a session, and a 401 to it doesn't end one. */
const ASKED_FOR_ALL = "/ForYou/Items";

/** Searches, which only a newer search of their kind cancels. */
const NON_CANCELLABLE_URLS = ["/Personnel", "/Localizations", "/Facilities", "/GetScheduler", "/Contracts/Services"];

/** Once the patient has signed out, no call answers. */
class SessionClient extends HttpClient {
  send<Body>(request: ApiRequest) {
    return whileHere(super.send<Body>(request));
  }
}

/**
 * The road to the main and the proxy backend for whoever is signed in. It brings the session along, keeps it fresh, ends
 * it, and ends with it. What has to be done or told all the same takes `apiNoAuth`.
 */
export class Api {
  readonly mainClient: HttpClient;
  readonly proxyClient: HttpClient;
  /** Its answers are PDF documents, as bytes. */
  readonly pdfClient: HttpClient;
  private readonly renewal: SessionRenewal;
  private readonly logoutCancellation = new Cancellation();
  private session?: SessionHolder;

  constructor(config: ApiConfig = DEFAULT_API_CONFIG) {
    const { url, apiProxyUrl, timeout } = config;
    const cancellationOf = (path: string) =>
      NON_CANCELLABLE_URLS.some((search) => path.includes(search)) ? undefined : this.logoutCancellation;
    const patientsOwn = { timeout, isPrivate: true };
    const proxy = {
      ...patientsOwn,
      baseUrl: apiProxyUrl,
      cancellationOf,
      onRequest: (request: OutgoingRequest) => this.addFreshBearer(request, apiProxyUrl),
      renewBearer: (request: OutgoingRequest) => this.renewBearer(request),
      // Without a session it speaks of what was asked for, such as a new account.
      onResponse: ({ path, sessionToken }: OutgoingRequest, status: number) =>
        !sessionToken || !this.isSessionRefused(path, status),
    };
    this.proxyClient = new SessionClient(proxy);
    this.pdfClient = new SessionClient({ ...proxy, accept: EHttpContentType.PDF, reads: "pdf" });
    this.mainClient = new SessionClient({
      ...patientsOwn,
      baseUrl: url,
      cancellationOf,
      onRequest: (request) => this.addFreshBearer(request, url),
      renewBearer: (request) => this.renewBearer(request),
      onResponse: (request, status) => {
        const isRefused = this.isSessionRefused(request.path, status);
        if (isRefused) this.endRefusedSession(request);
        return !isRefused;
      },
    });
    this.renewal = new SessionRenewal(new HttpClient({ ...patientsOwn, baseUrl: url }));
  }

  setAuthStore(session: SessionHolder) {
    this.session = session;
  }

  /** Before its time, for what will take long. Gives the new token, undefined if it is refused; the session doesn't end. */
  async renewSession() {
    const outcome = this.session && (await this.renewal.renew(this.session));
    if (outcome && "token" in outcome) return outcome.token;
    return outcome?.isRefused ? undefined : "";
  }

  cancelPendingRequests() {
    this.logoutCancellation.cancel();
  }

  /** The screens go with the session, and their windows with them, which an iPhone can't always close. */
  private handleLogout(session: SessionHolder) {
    this.cancelPendingRequests();
    const { token } = session;
    when(
      () => !isAppCovered(),
      () => {
        if (session.token === token) session.logout(true);
      },
    );
  }

  /** A whole address can lead to another host, which must not get the patient's. One that has run out is never sent. */
  private async addFreshBearer(request: OutgoingRequest, baseUrl: string): Promise<ProblemClass | null> {
    const { session } = this;
    const { headers, path } = request;
    if (!session || !belongsTo(baseUrl, path)) return null;
    request.sessionToken = session.token;
    if (!this.needsRenewal(path, session)) {
      if (session.isTokenValid(session.token)) headers.set(EHttpHeaders.AUTHORIZATION, bearer(session.token));
      return null;
    }
    const outcome = await this.renewFor(session, request);
    if ("token" in outcome) return null;
    if (outcome.isRefused && session.token) this.handleLogout(session);
    return outcome.problem;
  }

  /**
   * A token may run out on the way, or seem good for hours by a phone's clock that is wrong. That the session itself is
   * refused shows only with a new one.
   */
  private async renewBearer(request: OutgoingRequest) {
    const { session } = this;
    if (!session || !this.isRenewable(session) || request.isTokenLast || request.path === ASKED_FOR_ALL) return false;
    if (session.token === request.sessionToken) {
      const outcome = await this.renewFor(session, request);
      request.isTokenLast = "token" in outcome ? outcome.isNew : outcome.isRefused;
      return "token" in outcome;
    }
    // Another call has renewed it meanwhile.
    const isOurs = this.renewal.hasReplaced(request.sessionToken, session);
    if (isOurs) this.setBearer(request, session.token);
    return isOurs;
  }

  private async renewFor(session: SessionHolder, request: OutgoingRequest) {
    const outcome = await this.renewal.renew(session);
    if ("token" in outcome) this.setBearer(request, outcome.token);
    return outcome;
  }

  private setBearer(request: OutgoingRequest, token: string) {
    request.sessionToken = token;
    request.headers.set(EHttpHeaders.AUTHORIZATION, bearer(token));
  }

  private needsRenewal(path: string, session: SessionHolder) {
    return this.isRenewable(session) && path !== ASKED_FOR_ALL && !session.isTokenValid(session.token);
  }

  private isRenewable({ refreshToken, isGuestAccount }: SessionHolder) {
    return refreshToken !== "" && !isGuestAccount;
  }

  /** Patients are told of it by the app; what the server says is no text for them. */
  private isSessionRefused(path: string, status: number) {
    return status === ERROR_CODE_UNAUTHORIZED && path !== ASKED_FOR_ALL;
  }

  /**
   * A late refusal says nothing about the session that there is now, and without one there is nothing to end. Nor does
   * that of a token in whose place a new one may still come: the next call asks for it again.
   */
  private endRefusedSession({ sessionToken, isTokenLast }: OutgoingRequest) {
    const { session } = this;
    if (!session || sessionToken !== session.token) return;
    const isThere = session.token !== "" || session.isGuestAccount;
    if (isThere && (isTokenLast || !this.isRenewable(session))) this.handleLogout(session);
  }
}

export const api = new Api();
