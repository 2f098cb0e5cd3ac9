import {
  ERROR_CODE_BAD_REQUEST,
  ERROR_CODE_CONFLICT,
  ERROR_CODE_FORBIDDEN,
  ERROR_CODE_NOT_FOUND,
  ERROR_CODE_TOO_MANY_REQUESTS,
  ERROR_CODE_UNAUTHORIZED,
} from "app/api/http";

/** What went wrong with a call, as the client sees it. */
export type ProblemClass =
  | "CLIENT_ERROR"
  | "SERVER_ERROR"
  | "TIMEOUT_ERROR"
  | "NETWORK_ERROR"
  | "CANCEL_ERROR"
  | "UNKNOWN_ERROR"
  /** A success status with a body that can't be read as promised. */
  | "DATA_ERROR";

/** The messages of the errors that API objects throw; stores compare them. */
export type ApiProblemKind =
  | "cannot-connect"
  | "timeout"
  | "server"
  | "unknown"
  | "bad-request"
  | "unauthorized"
  | "forbidden"
  | "not-found"
  | "conflict"
  | "too-many-requests"
  | "rejected"
  | "canceled"
  | "bad-data";

export type ApiProblem = { kind: ApiProblemKind; temporary?: true };

const REFUSALS: Record<number, ApiProblemKind> = {
  [ERROR_CODE_BAD_REQUEST]: "bad-request",
  [ERROR_CODE_UNAUTHORIZED]: "unauthorized",
  [ERROR_CODE_FORBIDDEN]: "forbidden",
  [ERROR_CODE_NOT_FOUND]: "not-found",
  [ERROR_CODE_CONFLICT]: "conflict",
  [ERROR_CODE_TOO_MANY_REQUESTS]: "too-many-requests",
};

const PROBLEMS: Record<Exclude<ProblemClass, "CLIENT_ERROR">, ApiProblem> = {
  NETWORK_ERROR: { kind: "cannot-connect", temporary: true },
  TIMEOUT_ERROR: { kind: "timeout", temporary: true },
  SERVER_ERROR: { kind: "server" },
  UNKNOWN_ERROR: { kind: "unknown", temporary: true },
  CANCEL_ERROR: { kind: "canceled" },
  DATA_ERROR: { kind: "bad-data" },
};

export const getGeneralApiProblem = (response: {
  problem: ProblemClass | null;
  status?: number;
}): ApiProblem | null => {
  if (response.problem === null) return null;
  if (response.problem === "CLIENT_ERROR") return { kind: REFUSALS[response.status ?? 0] ?? "rejected" };
  return PROBLEMS[response.problem];
};

export const problemOfStatus = (status: number): ProblemClass | null => {
  if (status >= 200 && status < 300) return null;
  if (status >= 400 && status < 500) return "CLIENT_ERROR";
  if (status >= 500 && status < 600) return "SERVER_ERROR";
  return "UNKNOWN_ERROR";
};
