import type { ApiResponse } from "app/api/HttpClient";
import { ERROR_CODE_REQUEST_TIMEOUT, ERROR_CODE_TOO_MANY_REQUESTS } from "app/api/http";

const SAYING_NOTHING = [ERROR_CODE_REQUEST_TIMEOUT, ERROR_CODE_TOO_MANY_REQUESTS];

/** The backend has looked at what was presented to it and says no. An outage, a crowd or a gateway's page says nothing. */
export const isRefusal = ({ status = 0, text = "" }: Pick<ApiResponse<unknown>, "status" | "text">) =>
  status >= 400 && status < 500 && !SAYING_NOTHING.includes(status) && !text.trimStart().startsWith("<");
