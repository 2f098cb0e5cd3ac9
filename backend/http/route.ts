import type { Backend } from "../Backend.ts";
import type { Account } from "../data/accounts.ts";
import type { Checked, Shape } from "./checks.ts";

export type Method = "GET" | "POST" | "PUT" | "PATCH" | "DELETE" | "OPTIONS";

/** Who may make a call: a signed-in patient, also a guest without a token, or anyone whatever token comes along. */
type Access = "patient" | "guest" | "open";

export type Call<User = Account | undefined> = {
  backend: Backend;
  user: User;
  /** The bearer token of the request, empty without one. */
  bearer: string;
  /** Address of the app that asks from a browser; empty for a phone. */
  origin: string;
  /** Address of the site whose page led here; empty when there was none. */
  cameFrom: string;
  params: Record<string, string>;
  query: <S extends Shape>(shape: S) => Checked<S>;
  body: <S extends Shape>(shape: S) => Checked<S>;
};

export type Route = {
  method: Method;
  path: string;
  access: Access;
  handle: (call: Call<never>) => unknown;
};

/** A call that needs a signed-in patient. */
export const patientCall = (method: Method, path: string, handle: (call: Call<Account>) => unknown): Route => ({
  method,
  path,
  access: "patient",
  handle,
});

/** A call that guests make too; a token that comes along must still be valid. */
export const guestCall = (
  method: Method,
  path: string,
  handle: (call: Call<Account | undefined>) => unknown,
): Route => ({ method, path, access: "guest", handle });

/** A call that works without a session and doesn't look at one. */
export const openCall = (method: Method, path: string, handle: (call: Call<undefined>) => unknown): Route => ({
  method,
  path,
  access: "open",
  handle,
});

/** The values of `:name` segments when the path fits the route's, else nothing. */
export const matchPath = (pattern: string, path: string): Record<string, string> | undefined => {
  const expected = pattern.split("/");
  const given = path.split("/");
  if (expected.length !== given.length) return undefined;
  const params: Record<string, string> = {};
  for (const [index, segment] of expected.entries()) {
    const value = given[index] ?? "";
    if (segment.startsWith(":")) params[segment.slice(1)] = value;
    else if (segment !== value) return undefined;
  }
  return params;
};
