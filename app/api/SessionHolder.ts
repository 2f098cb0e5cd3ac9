/** What the clients need of the store that owns the session. */
export interface SessionHolder {
  readonly token: string;
  readonly refreshToken: string;
  readonly isGuestAccount: boolean;
  /** Takes a token or a whole "Authorization" header. */
  isTokenValid(token: string): boolean;
  /** Ends once other tabs can read it. */
  updateUserAccount(accessToken: string, refreshToken: string): Promise<void>;
  /** Goes on with what another tab has renewed, and tells whether there was anything. */
  takeNewerSession(): Promise<boolean>;
  /** Empties the tokens at once; `isSecure` tells the user that it was done for safety. */
  logout(isSecure?: boolean): unknown;
}
