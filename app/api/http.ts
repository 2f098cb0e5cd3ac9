export const EHttpHeaders = {
  ACCEPT: "Accept",
  AUTHORIZATION: "Authorization",
  CONTENT_TYPE: "Content-Type",
} as const;

export const EHttpContentType = {
  JSON: "application/json",
  PDF: "application/pdf",
} as const;

export const ERROR_CODE_BAD_REQUEST = 400;
export const ERROR_CODE_UNAUTHORIZED = 401;
export const ERROR_CODE_FORBIDDEN = 403;
export const ERROR_CODE_NOT_FOUND = 404;
export const ERROR_CODE_REQUEST_TIMEOUT = 408;
export const ERROR_CODE_CONFLICT = 409;
export const ERROR_CODE_TOO_MANY_REQUESTS = 429;
export const ERROR_CODE_INTERNAL_SERVER_ERROR = 500;
export const ERROR_CODE_SERVICE_UNAVAILABLE = 503;

export const bearer = (token: string) => `Bearer ${token}`;
