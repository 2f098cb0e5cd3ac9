/**
 * Thrown by a call to answer with an error status; `body` is what the app gets to read. Some have the status of a failing
 * server, as on the real backends: what they say is what counts.
 */
export class Refusal extends Error {
  status: number;
  body: unknown;

  constructor(status: number, reason: string | Record<string, unknown>) {
    super(typeof reason === "string" ? reason : JSON.stringify(reason));
    this.status = status;
    this.body = typeof reason === "string" ? { message: reason } : reason;
  }
}
