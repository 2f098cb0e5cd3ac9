import { createServer, type IncomingMessage, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import { buffer } from "node:stream/consumers";
import { setTimeout as wait } from "node:timers/promises";
import { answerCall } from "./answerCall.ts";
import { Backend } from "./Backend.ts";
import type { Fault } from "./control/Faults.ts";
import { maskHeaders, maskSecrets } from "./control/masking.ts";
import { Answer } from "./http/answers.ts";
import { readContent } from "./http/content.ts";

const CORS_HEADERS = { "Access-Control-Allow-Origin": "*" };

const PREFLIGHT_HEADERS = {
  ...CORS_HEADERS,
  "Access-Control-Allow-Methods": "GET, POST, PUT, PATCH, DELETE, OPTIONS",
  "Access-Control-Allow-Headers": "Authorization, Content-Type, Accept",
  "Access-Control-Max-Age": "7200",
};

export type RunningBackend = { address: string; backend: Backend; close: () => Promise<void> };

/** Starts a backend on this machine only; port 0 takes a free one. A server that listens already keeps its port. */
export const startBackend = async ({
  port = 0,
  backend = new Backend(),
  server = createServer(),
} = {}): Promise<RunningBackend> => {
  server.on("request", (request, response) => {
    serve(backend, request, response).catch((problem) => {
      console.error(problem);
      response.destroy();
    });
  });
  // A browser quietly repeats a request when a connection that it has used before is cut.
  server.maxRequestsPerSocket = 1;
  if (!server.listening) {
    await new Promise<void>((resolve, reject) => {
      server.once("error", reject);
      server.listen(port, "127.0.0.1", resolve);
    });
  }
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

  const content = await readContent(await buffer(request), headers["content-type"]);
  const answer = () => answerCall(backend, { method, url, headers, content });
  if (url.pathname.startsWith("/control/")) {
    send(response, await answer());
    return;
  }
  const entry = backend.requests.add(describe(request, url, content));
  const fault = backend.faults.take(method, url.pathname + url.search);
  const lateAnswer = fault?.afterwards ? await answer() : undefined;
  if (fault?.delayMs) await wait(fault.delayMs);
  if (fault?.cut) {
    response.destroy();
    return;
  }
  const result = (fault && orderedAnswer(fault)) ?? lateAnswer ?? (await answer());
  entry.status = result.status;
  send(response, result);
};

const describe = (request: IncomingMessage, url: URL, content: unknown) => ({
  method: request.method ?? "GET",
  path: url.pathname,
  query: maskSecrets(Object.fromEntries(url.searchParams)) as Record<string, string>,
  headers: maskHeaders(request.headers as Record<string, string>),
  // An unreadable body may hold a secret anywhere.
  body: typeof content === "string" ? `${content.length} characters` : maskSecrets(content ?? null),
  status: null,
});

const orderedAnswer = ({ status, body, contentType }: Fault) => {
  if (status === undefined && body === undefined) return undefined;
  const text = typeof body === "string" ? body : body === undefined ? "" : JSON.stringify(body);
  return new Answer(status ?? 200, text, contentType ?? "application/json");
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
