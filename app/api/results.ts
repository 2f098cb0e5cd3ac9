export type ApiResult<Data> = {
  kind: "ok";
  data: Data;
  status?: number;
  error?: undefined;
};

/** One page of a list; `total` counts all matches. */
export type ApiListResult<Item> = ApiResult<Item[]> & { total: number };

/** A refusal whose text, the server's own, may be shown to the user. */
export type ApiErrorResult = {
  error: true;
  errorMessage: string | null;
  status?: number;
  /** The body as it came, where it was text in place of JSON. */
  text?: string;
};

/** What became of a change that the patient asked for. */
export type ChangeOutcome<Data = unknown> =
  | { kind: "done"; data: Data }
  /**
   * The backend says no. Its words, where it has any, are for the patient. Without a status no answer came, and its
   * records say that nothing has come about.
   */
  | { kind: "refused"; message?: string; status?: number }
  /**
   * No answer, or none that tells: the change may have come about all the same. What a failing server says can be a
   * refusal all the same, or nothing for patients: only the caller knows what it may say.
   */
  | { kind: "unknown"; message?: undefined; serverWords?: string };

/** Of a change whose answer holds nothing. */
export const DONE: ChangeOutcome = { kind: "done", data: undefined };
