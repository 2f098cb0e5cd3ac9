import { api } from "app/api/api";
import { asIs, change, create, get } from "app/api/calls";
import { parseJson } from "app/core/helpers/json";
import { isWeb } from "app/platform/flags";
import type { LoginResponse } from "app/session/LoginResponse";
import type { RegistrationData } from "app/session/userApi";

const WK_API_ROUTES = {
  authn: "/wk/v1/sso/authn",
  verification: "/wk/v1/sso/verification",
  login: "/wk/v1/sso/login",
  accountVerification: "/wk/v1/sso/account-verification",
};

/** Some servers put also a page into quotation marks, as a JSON text. */
const toPage = (text: string) => {
  const page = parseJson(text);
  return typeof page === "string" ? page : text;
};

export type WkSourcePath = "login" | "register";

/** The national login node, which the app reaches only through the proxy backend. */
export const wkProxyApi = {
  /** The node's start page. Without a source path it is that of extending an account. */
  authenticate: (sourcePath?: WkSourcePath) =>
    get(api.proxyClient, WK_API_ROUTES.authn, toPage, { sourcePath }, { reads: "text" }),
  verifyWkAccountExtension: (firstName: string, lastName: string, pesel: string) =>
    change.post(api.proxyClient, WK_API_ROUTES.verification, {
      firstName: firstName.toUpperCase(),
      lastName: lastName.toUpperCase(),
      pesel,
    }),
  verifySuccessfulLogin: (samlRequestId: string) =>
    change.post(api.proxyClient, WK_API_ROUTES.login, { samlRequestId, withBiometric: !isWeb }, asIs<LoginResponse>),
  accountWkVerification: (samlRequestId: string, entity: RegistrationData) =>
    create(api.proxyClient, WK_API_ROUTES.accountVerification, { samlRequestId, entity }),
};
