import { api } from "app/api/api";
import { asIs, change, orMessage, raw } from "app/api/calls";
import { bearer, EHttpHeaders } from "app/api/http";
import { isWeb } from "app/platform/flags";
import type { LoginResponse } from "app/session/LoginResponse";

export type NewPassword = {
  email: string;
  password: string;
  password_confirmation: string;
  resetToken?: string;
  verifyToken?: string;
};

/** These calls present another token than the session's. */
export const withBearer = (token: string) => ({
  headers: { [EHttpHeaders.AUTHORIZATION]: bearer(token) },
});

export const authApi = {
  login: (username: string, password: string) =>
    orMessage.post(api.mainClient, "/auth/login", { username, password, withBiometric: !isWeb }, asIs<LoginResponse>),
  biometricLogin: (biometricToken: string) =>
    raw.post(
      api.mainClient,
      "/auth/biometricLogin",
      undefined,
      asIs<Partial<LoginResponse>>,
      withBearer(biometricToken),
    ),
  resetPassword: (newPassword: NewPassword) =>
    change.post(api.mainClient, "/Password", newPassword, asIs<{ message?: string }>),
};
