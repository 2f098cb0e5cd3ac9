import type { Backend } from "./Backend.ts";
import { Answer, json, nothing } from "./http/answers.ts";
import { givenParts } from "./http/givenParts.ts";
import { loosen } from "./http/loosen.ts";
import { Refusal } from "./http/Refusal.ts";
import { type Call, matchPath, type Route } from "./http/route.ts";
import { routes } from "./routes.ts";

export type GivenRequest = {
  method: string;
  url: URL;
  headers: { authorization?: string; origin?: string; referer?: string };
  /** The body as it was read, nothing when there was none. */
  content: unknown;
};

/** Finds the call that a request means, checks who asks, and lets it answer. */
export const answerCall = async (
  backend: Backend,
  { method, url, headers, content }: GivenRequest,
): Promise<Answer> => {
  try {
    const { route, params } = findRoute(method, url.pathname);
    const bearer = headers.authorization?.replace(/^Bearer /, "") ?? "";
    const user = identify(backend, route, bearer);
    const { query, body, refuseUnread } = givenParts(url.searchParams, content);
    const call: Call = {
      backend,
      user,
      bearer,
      origin: headers.origin ?? "",
      cameFrom: headers.referer ? new URL(headers.referer).origin : "",
      params,
      query,
      body,
    };
    const plainResult = await route.handle(call as Call<never>);
    refuseUnread();
    const result = backend.isPlain ? plainResult : loosen(url.pathname, plainResult);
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
