/** What every kind of sign-in is answered with. Without an access token it is a refusal. */
export type LoginResponse = {
  accessToken: string;
  refreshToken: string;
  /** Presented by the PIN and the fingerprint instead of a password. */
  biometricToken: string;
  email: string;
  userId: number;
};
