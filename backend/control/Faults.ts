import { checkRequest, flag, integer, number, optional, text } from "../http/checks.ts";

export type Fault = {
  method?: string;
  path: string;
  status?: number;
  body?: unknown;
  contentType?: string;
  delayMs?: number;
  cut?: boolean;
  times?: number;
};

/** Failures that a test has ordered; the newest that fits a request is used. */
export class Faults {
  private faults: Fault[] = [];

  add(given: unknown) {
    const fault = checkRequest(given, {
      method: optional(text),
      path: text,
      status: optional(integer),
      contentType: optional(text),
      delayMs: optional(number),
      cut: optional(flag),
      times: optional(integer),
    });
    this.faults.unshift({ ...fault, body: (given as Fault).body });
  }

  clear() {
    this.faults = [];
  }

  take(method: string, path: string): Fault | undefined {
    const fault = this.faults.find(
      (candidate) =>
        path.startsWith(candidate.path) &&
        (!candidate.method || candidate.method.toUpperCase() === method) &&
        candidate.times !== 0,
    );
    if (fault?.times) fault.times -= 1;
    return fault;
  }
}
