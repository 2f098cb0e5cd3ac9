/** What the clients need of the store that owns the session. */
export interface SessionHolder {
  readonly token: string;
  readonly refreshToken: string;
  readonly isGuestAccount: boolean;
  /** Takes a token or a whole "Authorization" header. */
  isTokenValid(token: string): boolean;
  updateUserAccount(accessToken: string, refreshToken: string): void;
  /** After a refusal. Tells whether there was another session of the same user to go on with. */
  takeNewerSession(): Promise<boolean>;
  /** Empties the tokens at once; `isSecure` tells the user that it was done for safety. */
  logout(isSecure?: boolean): unknown;
}
