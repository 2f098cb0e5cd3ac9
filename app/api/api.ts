import { belongsTo } from "app/api/address";
import { type ApiConfig, DEFAULT_API_CONFIG } from "app/api/apiConfig";
import { Cancellation } from "app/api/Cancellation";
import { HttpClient, type OutgoingRequest } from "app/api/HttpClient";
import { bearer, EHttpContentType, EHttpHeaders, ERROR_CODE_UNAUTHORIZED } from "app/api/http";
import type { ProblemClass } from "app/api/problem";
import type { SessionHolder } from "app/api/SessionHolder";
import { SessionRenewal } from "app/api/SessionRenewal";

/** Calls that work without a session: they never renew one, and a 401 to them doesn't end it. */
const TOKEN_EXEMPT_URLS = [
  "/auth/login",
  "/auth/refresh",
  "/auth/biometricLogin",
  "/CheckVersion",
  "/Accounts",
  "/Accounts/Pesel",
  "/Accounts/Phone",
  "/Accounts/Email",
  "/Password",
  "/CheckTestResults",
  "/ForYou/Items",
];

/** Searches, which only a newer search of their kind cancels. */
const NON_CANCELLABLE_URLS = ["/Personnel", "/Localizations", "/Facilities", "/GetScheduler", "/Contracts/Services"];

/** The road to the main and the proxy backend. It brings the session along, keeps it fresh and ends it. */
export class Api {
  readonly mainClient: HttpClient;
  readonly proxyClient: HttpClient;
  /** Its answers are PDF documents, as bytes. */
  readonly pdfClient: HttpClient;
  private readonly renewal: SessionRenewal;
  private readonly logoutCancellation = new Cancellation();
  private session?: SessionHolder;

  constructor(private readonly config: ApiConfig = DEFAULT_API_CONFIG) {
    const { url, apiProxyUrl, timeout } = config;
    const cancellationOf = (path: string) =>
      NON_CANCELLABLE_URLS.some((search) => path.includes(search)) ? undefined : this.logoutCancellation;
    const patientsOwn = { timeout, isPrivate: true };
    const proxy = {
      ...patientsOwn,
      baseUrl: apiProxyUrl,
      cancellationOf,
      onRequest: (request: OutgoingRequest) => this.addFreshBearer(request, apiProxyUrl),
      onResponse: ({ path }: OutgoingRequest, status: number) => !this.isSessionRefused(path, status),
    };
    this.proxyClient = new HttpClient(proxy);
    this.pdfClient = new HttpClient({ ...proxy, accept: EHttpContentType.PDF, reads: "pdf" });
    this.mainClient = new HttpClient({
      ...patientsOwn,
      baseUrl: url,
      cancellationOf,
      onRequest: (request) => this.addFreshBearer(request, url),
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

  /** Before its time, for what will take long. Gives the new token; a failure doesn't end the session. */
  async renewSession() {
    const outcome = this.session && (await this.renewal.renew(this.session));
    return outcome && "token" in outcome ? outcome.token : "";
  }

  cancelPendingRequests() {
    this.logoutCancellation.cancel();
  }

  private handleLogout() {
    this.cancelPendingRequests();
    this.session?.logout(true);
  }

  /** A whole address can lead to another host, which must not get the patient's token. One that has run out stays. */
  private addBearer(request: OutgoingRequest, baseUrl: string) {
    const { token = "" } = this.session ?? {};
    const isWanted = belongsTo(baseUrl, request.path) && !request.headers.has(EHttpHeaders.AUTHORIZATION);
    if (isWanted && this.session?.isTokenValid(token)) request.headers.set(EHttpHeaders.AUTHORIZATION, bearer(token));
  }

  private async addFreshBearer(request: OutgoingRequest, baseUrl: string): Promise<ProblemClass | null> {
    this.addBearer(request, baseUrl);
    const { session } = this;
    request.sessionToken = session?.token;
    if (!session || !this.needsRenewal(request, session, baseUrl)) return null;
    const outcome = await this.renewal.renew(session);
    if ("problem" in outcome) {
      if (outcome.isRefused && session.token) this.handleLogout();
      return outcome.problem;
    }
    request.headers.set(EHttpHeaders.AUTHORIZATION, bearer(outcome.token));
    request.sessionToken = outcome.token;
    return null;
  }

  private needsRenewal({ path, headers }: OutgoingRequest, session: SessionHolder, baseUrl: string) {
    return (
      session.refreshToken !== "" &&
      !session.isGuestAccount &&
      belongsTo(baseUrl, path) &&
      !TOKEN_EXEMPT_URLS.includes(path) &&
      !session.isTokenValid(headers.get(EHttpHeaders.AUTHORIZATION) ?? "")
    );
  }

  /** Patients are told of it by the app; what the server says is no text for them. */
  private isSessionRefused(path: string, status: number) {
    return status === ERROR_CODE_UNAUTHORIZED && !TOKEN_EXEMPT_URLS.includes(path);
  }

  /**
   * A late refusal says nothing about the session that there is now, and without one there is nothing to end. One whose
   * token has run out on the way is renewed by the next call.
   */
  private endRefusedSession(request: OutgoingRequest) {
    const { session } = this;
    const { url } = this.config;
    if (!session || request.sessionToken !== session.token || !belongsTo(url, request.path)) return;
    const isThere = session.token !== "" || session.isGuestAccount;
    if (isThere && !this.needsRenewal(request, session, url)) this.handleLogout();
  }
}

export const api = new Api();
