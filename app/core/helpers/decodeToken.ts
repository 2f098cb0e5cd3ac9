import { type JwtPayload, jwtDecode } from "jwt-decode";

/** Reads a token's payload without checking its signature, which serves to tell when it expires. */
export const decodeToken = (token?: string | null): JwtPayload | null => {
  if (!token) return null;
  try {
    return jwtDecode(token);
  } catch {
    return null;
  }
};
