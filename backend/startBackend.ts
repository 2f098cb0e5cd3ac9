import { createServer, type IncomingMessage, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import { setTimeout as wait } from "node:timers/promises";
import { Backend } from "./Backend.ts";
import type { Fault } from "./control/Faults.ts";
import { maskHeaders, maskSecrets } from "./control/masking.ts";
import { Answer, json, nothing } from "./http/answers.ts";
import { checkRequest } from "./http/checks.ts";
import { parseQuery } from "./http/query.ts";
import { Refusal } from "./http/Refusal.ts";
import { type Call, matchPath, type Route } from "./http/route.ts";
import { routes } from "./routes.ts";

const MAX_BODY_BYTES = 32 * 1024 * 1024;

const CORS_HEADERS = { "Access-Control-Allow-Origin": "*" };

const PREFLIGHT_HEADERS = {
  ...CORS_HEADERS,
  "Access-Control-Allow-Methods": "GET, POST, PUT, PATCH, DELETE, OPTIONS",
  "Access-Control-Allow-Headers": "Authorization, Content-Type, Accept",
  "Access-Control-Max-Age": "600",
};

export type RunningBackend = { address: string; backend: Backend; close: () => Promise<void> };

/** Starts a backend with fresh data on this machine only; port 0 takes a free one. */
export const startBackend = async ({ port = 0 }: { port?: number } = {}): Promise<RunningBackend> => {
  const backend = new Backend();
  const server = createServer((request, response) => {
    serve(backend, request, response).catch((problem) => {
      console.error(problem);
      response.destroy();
    });
  });
  // A browser quietly repeats a request when a connection that it has used before is cut.
  server.maxRequestsPerSocket = 1;
  await new Promise<void>((resolve, reject) => {
    server.once("error", reject);
    server.listen(port, "127.0.0.1", resolve);
  });
  backend.address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  return {
    address: backend.address,
    backend,
    close: () =>
      new Promise((resolve) => {
        backend.push.close();
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
};

const serve = async (backend: Backend, request: IncomingMessage, response: ServerResponse) => {
  const { method = "GET", headers } = request;
  if (method === "OPTIONS" && headers["access-control-request-method"]) {
    response.writeHead(204, PREFLIGHT_HEADERS).end();
    return;
  }
  const url = new URL(request.url ?? "/", backend.address);
  if (method === "GET" && url.pathname === "/control/push") {
    for (const [name, value] of Object.entries(CORS_HEADERS)) response.setHeader(name, value);
    backend.push.listen(response);
    return;
  }

  const rawBody = await readBody(request);
  if (url.pathname.startsWith("/control/")) {
    send(response, await answer(backend, request, url, rawBody));
    return;
  }
  const entry = backend.requests.add(describe(request, url, rawBody));
  const fault = backend.faults.take(method, url.pathname + url.search);
  if (fault?.delayMs) await wait(fault.delayMs);
  if (fault?.cut) {
    response.destroy();
    return;
  }
  const result = (fault && orderedAnswer(fault)) ?? (await answer(backend, request, url, rawBody));
  entry.status = result.status;
  send(response, result);
};

const readBody = async (request: IncomingMessage) => {
  const parts: Buffer[] = [];
  let size = 0;
  for await (const part of request) {
    size += part.length;
    if (size <= MAX_BODY_BYTES) parts.push(part);
  }
  return Buffer.concat(parts);
};

const describe = (request: IncomingMessage, url: URL, rawBody: Buffer) => ({
  method: request.method ?? "GET",
  path: url.pathname,
  query: maskSecrets(Object.fromEntries(url.searchParams)) as Record<string, string>,
  headers: maskHeaders(request.headers as Record<string, string>),
  body: maskSecrets(loggedBody(rawBody)),
  status: null,
});

const loggedBody = (rawBody: Buffer) => {
  if (rawBody.length === 0) return null;
  try {
    return JSON.parse(rawBody.toString());
  } catch {
    return `${rawBody.length} bytes`;
  }
};

const orderedAnswer = ({ status, body, contentType }: Fault) => {
  if (status === undefined && body === undefined) return undefined;
  const text = typeof body === "string" ? body : body === undefined ? "" : JSON.stringify(body);
  return new Answer(status ?? 200, text, contentType ?? "application/json");
};

const answer = async (backend: Backend, request: IncomingMessage, url: URL, rawBody: Buffer): Promise<Answer> => {
  try {
    const { route, params } = findRoute(request.method ?? "GET", url.pathname);
    const bearer = request.headers.authorization?.replace(/^Bearer /, "") ?? "";
    const call: Call = {
      backend,
      user: identify(backend, route, bearer),
      bearer,
      origin: request.headers.origin ?? "",
      params,
      query: (shape) => checkRequest(parseQuery(url.searchParams), shape),
      body: (shape) => checkRequest(parseJson(rawBody), shape),
    };
    const result = await route.handle(call as Call<never>);
    if (result instanceof Answer) return result;
    return result === undefined ? nothing() : json(200, result);
  } catch (problem) {
    if (problem instanceof Refusal) return json(problem.status, problem.body);
    console.error(problem);
    return json(500, { message: "Błąd serwera" });
  }
};

const findRoute = (method: string, path: string): { route: Route; params: Record<string, string> } => {
  let isPathKnown = false;
  for (const route of routes) {
    const params = matchPath(route.path, path);
    if (params && route.method === method) return { route, params };
    isPathKnown ||= params !== undefined;
  }
  throw isPathKnown ? new Refusal(405, "Nieobsługiwana metoda") : new Refusal(404, "Nie ma takiego adresu");
};

const identify = (backend: Backend, { access }: Route, bearer: string) => {
  if (access === "open" || (access === "guest" && !bearer)) return undefined;
  const user = backend.tokens.read("access", bearer, backend.data.accounts);
  if (!user) throw new Refusal(401, "Unauthenticated.");
  return user;
};

const parseJson = (rawBody: Buffer) => {
  try {
    return JSON.parse(rawBody.toString());
  } catch {
    throw new Refusal(400, "Treść żądania nie jest poprawnym JSON-em");
  }
};

const send = (response: ServerResponse, { status, body, contentType, headers }: Answer) => {
  response.writeHead(status, {
    ...CORS_HEADERS,
    ...(contentType && { "Content-Type": contentType }),
    "Cache-Control": "no-store",
    ...headers,
  });
  response.end(body);
};
