import { type Checked, flag, integer, number, optional, text } from "../http/checks.ts";

export const faultShape = {
  method: optional(text),
  path: text,
  status: optional(integer),
  body: (value: unknown) => value,
  contentType: optional(text),
  delayMs: optional(number),
  cut: optional(flag),
  /** The call is carried out first, and only its answer is delayed, lost or replaced. */
  afterwards: optional(flag),
  times: optional(integer),
};

export type Fault = Partial<Checked<typeof faultShape>> & { path: string };

/** Failures that a test has ordered; the newest that fits a request is used. */
export class Faults {
  private faults: Fault[] = [];

  add(fault: Fault) {
    this.faults.unshift({ ...fault });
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
