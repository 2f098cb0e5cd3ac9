/*
 * Describes the requests for signing in and for setting a new password, each pairing a client from
 * apiNoAuth with a path and the type of its answer.
 */
import { apiNoAuth } from "app/api/apiNoAuth";
import { asIs, change, orMessage, raw } from "app/api/calls";
import { isWeb } from "app/platform/flags";
import type { LoginResponse } from "app/session/LoginResponse";

export type NewPassword = {
  email: string;
  password: string;
  password_confirmation: string;
  resetToken?: string;
  verifyToken?: string;
};

export const authApi = {
  login: (username: string, password: string) =>
    orMessage.post(
      apiNoAuth.mainClient,
      "/auth/login",
      { username, password, withBiometric: !isWeb },
      asIs<LoginResponse>,
    ),
  // The token travels in the client, as the body is undefined. Every field of the answer is
  // optional, so check accessToken before storing it, as SignIn does.
  biometricLogin: (biometricToken: string) =>
    raw.post(apiNoAuth.as(biometricToken), "/auth/biometricLogin", undefined, asIs<Partial<LoginResponse>>),
  resetPassword: (newPassword: NewPassword) =>
    change.post(apiNoAuth.mainClient, "/Password", newPassword, asIs<{ message?: string }>),
};
