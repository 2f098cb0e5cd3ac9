import { belongsTo } from "app/api/address";
import { type ApiConfig, DEFAULT_API_CONFIG } from "app/api/apiConfig";
import { Cancellation } from "app/api/Cancellation";
import { HttpClient, type OutgoingRequest } from "app/api/HttpClient";
import { bearer, EHttpContentType, EHttpHeaders, ERROR_CODE_UNAUTHORIZED } from "app/api/http";
import type { SessionHolder } from "app/api/SessionHolder";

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

type Tokens = { accessToken?: string; refreshToken?: string };

/** The road to the main and the proxy backend. It brings the session along, keeps it fresh and ends it. */
export class Api {
  readonly mainClient: HttpClient;
  readonly proxyClient: HttpClient;
  /** Its answers are PDF documents, as bytes. */
  readonly pdfClient: HttpClient;
  private readonly renewalClient: HttpClient;
  private readonly logoutCancellation = new Cancellation();
  private session?: SessionHolder;
  private renewal?: { refreshToken: string; end: Promise<void> };

  constructor(private readonly config: ApiConfig = DEFAULT_API_CONFIG) {
    const { url, apiProxyUrl, timeout } = config;
    const cancellationOf = (path: string) =>
      NON_CANCELLABLE_URLS.some((search) => path.includes(search)) ? undefined : this.logoutCancellation;
    const patientsOwn = { timeout, cache: "no-store" } as const;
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
    this.renewalClient = new HttpClient({ ...patientsOwn, baseUrl: url });
  }

  setAuthStore(session: SessionHolder) {
    this.session = session;
  }

  cancelPendingRequests() {
    this.logoutCancellation.cancel();
  }

  private handleLogout() {
    this.cancelPendingRequests();
    this.session?.logout(true);
  }

  /** A whole address can lead to another host, which must not get the patient's token. */
  private addBearer(request: OutgoingRequest, baseUrl: string) {
    const token = this.session?.token;
    if (token && belongsTo(baseUrl, request.path) && !request.headers.has(EHttpHeaders.AUTHORIZATION)) {
      request.headers.set(EHttpHeaders.AUTHORIZATION, bearer(token));
    }
  }

  private async addFreshBearer(request: OutgoingRequest, baseUrl: string) {
    this.addBearer(request, baseUrl);
    const { session } = this;
    if (session && this.needsRenewal(request, session, baseUrl)) {
      await this.renewed(session);
      if (!session.token) return false;
      request.headers.set(EHttpHeaders.AUTHORIZATION, bearer(session.token));
    }
    request.sessionToken = session?.token;
    return true;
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

  /** One call renews the session; those that come meanwhile wait for it. */
  private async renewed(session: SessionHolder) {
    const { refreshToken } = session;
    if (this.renewal?.refreshToken === refreshToken) {
      await this.renewal.end;
      return;
    }
    const renewal = { refreshToken, end: this.renew(session) };
    this.renewal = renewal;
    await renewal.end;
    if (this.renewal === renewal) this.renewal = undefined;
  }

  private async renew(session: SessionHolder): Promise<void> {
    const { refreshToken } = session;
    const { ok, data } = await this.renewalClient.send<Tokens>({
      method: "PUT",
      path: "/auth/refresh",
      headers: {
        [EHttpHeaders.AUTHORIZATION]: bearer(refreshToken),
        [EHttpHeaders.CONTENT_TYPE]: EHttpContentType.JSON,
      },
    });
    const isSameSession = () => session.refreshToken === refreshToken && !session.isGuestAccount;
    if (!isSameSession()) return;
    if (ok && data?.accessToken) session.updateUserAccount(data.accessToken, data.refreshToken || refreshToken);
    else if (await session.takeNewerSession()) {
      if (!session.isTokenValid(session.token)) await this.renew(session);
    } else if (isSameSession()) this.handleLogout();
  }

  /** Patients are told of it by the app; what the server says is no text for them. */
  private isSessionRefused(path: string, status: number) {
    return status === ERROR_CODE_UNAUTHORIZED && !TOKEN_EXEMPT_URLS.includes(path);
  }

  /** A late refusal says nothing about the session that there is now, and without one there is nothing to end. */
  private endRefusedSession({ path, sessionToken }: OutgoingRequest) {
    const { token, isGuestAccount = false } = this.session ?? {};
    const isPresentOne = sessionToken === token && (token || isGuestAccount);
    if (isPresentOne && belongsTo(this.config.url, path)) this.handleLogout();
  }
}

export const api = new Api();
