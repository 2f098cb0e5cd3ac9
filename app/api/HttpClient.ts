import { joinAddress } from "app/api/address";
import type { Cancellation } from "app/api/Cancellation";
import { encodeQuery } from "app/api/encodeQuery";
import { EHttpContentType, EHttpHeaders, ERROR_CODE_UNAUTHORIZED } from "app/api/http";
import { isRefusal } from "app/api/isRefusal";
import { type ProblemClass, problemOfStatus } from "app/api/problem";
import { withoutNulls } from "app/api/withoutNulls";
import { learnBackendTime } from "app/core/helpers/backendTime";
import { consoleDev } from "app/core/helpers/consoleDev";
import { parseJson, parseJsonOutOfError } from "app/core/helpers/json";
import { within } from "app/core/helpers/timing";
import { isWeb } from "app/platform/flags";

type Method = "GET" | "POST" | "PUT" | "PATCH" | "DELETE" | "HEAD" | "OPTIONS";

/** How a success is read. A refusal's body is always read as JSON, or else as text. */
type Reads = "json" | "text" | "pdf";

export type CallExtras = {
  headers?: Record<string, string>;
  query?: object;
  /** Lets the caller end this call together with others of its kind. */
  cancellation?: Cancellation;
  reads?: Reads;
};

export type ApiRequest = CallExtras & { method: Method; path: string; body?: unknown };

export type ApiResponse<Body> = {
  ok: boolean;
  /** Absent when no answer came. */
  status?: number;
  problem: ProblemClass | null;
  /** Absent when the answer had no body, or none that could be read. */
  data?: Body;
  /** The body as it came, where it was text in place of JSON. */
  text?: string;
};

/** A request on its way out, for the hooks to complete. */
export type OutgoingRequest = {
  path: string;
  headers: Headers;
  /** The token that the session held when the request went out. */
  sessionToken?: string;
  /** After a 401: there is none to be had in its place, as it has just been given, or as no other will be. */
  isTokenLast?: boolean;
};

type ClientSettings = {
  baseUrl: string;
  timeout: number;
  accept?: string;
  reads?: Reads;
  /** With records, which must not lie on a browser's disk. */
  isPrivate?: boolean;
  /** The calls that are ended together with this one, whoever sent them. */
  cancellationOf?: (path: string) => Cancellation | undefined;
  /** Completes the request and may hold it back. One with a problem isn't sent, and fails by it. */
  onRequest?: (request: OutgoingRequest) => ProblemClass | null | Promise<ProblemClass | null>;
  /** After a 401: gives the request a newer bearer, with which it is sent once more, if there is one. */
  renewBearer?: (request: OutgoingRequest) => Promise<boolean>;
  /** Answers whether the body is for the caller. */
  onResponse?: (request: OutgoingRequest, status: number) => boolean;
};

/** Calls one backend. A call never rejects: a failure comes back as a response that names its problem. */
export class HttpClient {
  /** Addresses whose answers forbid browsers to keep them. */
  private readonly unkept = new Set<string>();

  constructor(private readonly settings: ClientSettings) {}

  async send<Body>(request: ApiRequest): Promise<ApiResponse<Body>> {
    const { accept = EHttpContentType.JSON, cancellationOf, onResponse } = this.settings;
    const headers = new Headers({ [EHttpHeaders.ACCEPT]: accept });
    for (const [name, value] of Object.entries(request.headers ?? {})) headers.set(name, value);
    const outgoing: OutgoingRequest = { path: request.path, headers };

    const call = new AbortController();
    const cancellations = [request.cancellation, cancellationOf?.(request.path)];
    for (const cancellation of cancellations) cancellation?.join(call);
    const canceled = new Promise<ApiResponse<Body>>((resolve) => {
      call.signal.addEventListener("abort", () => resolve(failure("CANCEL_ERROR")));
    });
    // An error's own text is dropped: it may hold the address, and with it a password.
    const exchange = this.exchange<Body>(request, outgoing, call.signal).catch((fault) => {
      consoleDev("A call couldn't be made", fault);
      return failure("UNKNOWN_ERROR");
    });
    const response = await Promise.race([canceled, exchange]);
    for (const cancellation of cancellations) cancellation?.leave(call);
    call.abort();

    const isForCaller = response.status === undefined || (onResponse?.(outgoing, response.status) ?? true);
    return isForCaller ? response : { ...response, data: undefined, text: undefined };
  }

  private async exchange<Body>(
    request: ApiRequest,
    outgoing: OutgoingRequest,
    signal: AbortSignal,
  ): Promise<ApiResponse<Body>> {
    const { onRequest, renewBearer } = this.settings;
    const problem = await onRequest?.(outgoing);
    if (problem) return failure(problem);
    if (signal.aborted) return failure("CANCEL_ERROR");
    let response = await this.transmit<Body>(request, outgoing, signal);
    while (response.status === ERROR_CODE_UNAUTHORIZED && !signal.aborted && (await renewBearer?.(outgoing))) {
      if (signal.aborted) break;
      response = await this.transmit<Body>(request, outgoing, signal);
    }
    return response;
  }

  private async transmit<Body>(
    request: ApiRequest,
    outgoing: OutgoingRequest,
    signal: AbortSignal,
  ): Promise<ApiResponse<Body>> {
    const { baseUrl, isPrivate, reads } = this.settings;
    const body = encodeBody(request.body, outgoing.headers);
    const query = encodeQuery(request.query ?? {});
    const address = joinAddress(baseUrl, request.path);
    // Forbidden by the page, a browser also forgets each time that the page may call another server, and asks anew.
    const cache = isPrivate && !this.unkept.has(address) ? "no-store" : "default";
    // A phone would keep the backends' cookies and send them with the next patient's calls.
    const credentials = isWeb ? "same-origin" : "omit";
    const sentAt = Date.now();
    const options = { method: request.method, headers: outgoing.headers, body, signal, cache, credentials } as const;
    const answer = fetch(address + (query && `?${query}`), options)
      .then((response) => {
        this.learnWhetherKept(address, response);
        return readAnswer<Body>(response, request.reads ?? reads ?? "json");
      })
      .catch(() => failure("NETWORK_ERROR"));
    const response = (await within(this.settings.timeout, answer)) ?? failure("TIMEOUT_ERROR");
    const { accessToken, refreshToken } = (response.data ?? {}) as { accessToken?: string; refreshToken?: string };
    // Only a session's token is always new: the pass for a video visit may be the one of the first try.
    if (accessToken && refreshToken) learnBackendTime(accessToken, sentAt);
    return response;
  }

  /** An error may come from somebody in between, who doesn't speak for the backend. */
  private learnWhetherKept(address: string, { ok, headers }: Response) {
    if (!ok) return;
    if (headers.get("Cache-Control")?.includes("no-store")) this.unkept.add(address);
    else this.unkept.delete(address);
  }
}

const failure = (problem: ProblemClass, status?: number): ApiResponse<never> => ({ ok: false, problem, status });

const encodeBody = (body: unknown, headers: Headers) => {
  // The platform writes the type of a form itself, with the boundary between its parts.
  if (body === undefined || body instanceof FormData) return body;
  if (!headers.has(EHttpHeaders.CONTENT_TYPE)) headers.set(EHttpHeaders.CONTENT_TYPE, EHttpContentType.JSON);
  return JSON.stringify(body);
};

const readAnswer = async <Body>(answer: Response, reads: Reads): Promise<ApiResponse<Body>> => {
  const { status } = answer;
  const problem = problemOfStatus(status);
  const ok = problem === null;
  const type = answer.headers.get(EHttpHeaders.CONTENT_TYPE) ?? "";
  if (ok && reads === "pdf" && !type.includes("html")) {
    const bytes = await answer.arrayBuffer();
    return { ok, status, problem, data: isPdf(bytes) ? (bytes as Body) : undefined };
  }
  const text = await answer.text();
  if (ok && reads === "text") return { ok, status, problem, data: (text || undefined) as Body | undefined };
  // In place of the backend somebody in between has answered, such as the network of a hotel.
  if (status === ERROR_CODE_UNAUTHORIZED && !isRefusal({ status, text })) return { ...failure("NETWORK_ERROR"), text };
  if (text.trim() === "") return { ok, status, problem };
  const body = parseJson(text);
  // Some servers pass on what the backend has refused as `Error: {"message": …}`, with a status of their own.
  const refusal = type.includes("html") ? null : parseJsonOutOfError(body ?? text);
  if (typeof refusal?.message === "string")
    return { ok: false, status, problem: "CLIENT_ERROR", data: refusal as Body };
  if (body !== undefined) return { ok, status, problem, data: withoutNulls(body) as Body | undefined };
  // Words or a file are an answer to a call that expects none, whatever type they claim; a maintenance page or half a
  // record is not.
  return ok && /^\s*[<{["]/.test(text) ? failure("DATA_ERROR", status) : { ok, status, problem, text };
};

const isPdf = (bytes: ArrayBuffer) => String.fromCharCode(...new Uint8Array(bytes.slice(0, 4))) === "%PDF";
