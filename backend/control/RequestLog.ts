export type LoggedRequest = {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  /** Null while the answer is due, and for good when the connection was cut. */
  status: number | null;
};

const MAX_ENTRIES = 2000;

export class RequestLog {
  entries: LoggedRequest[] = [];

  add(entry: LoggedRequest) {
    this.entries.push(entry);
    if (this.entries.length > MAX_ENTRIES) this.entries.shift();
    return entry;
  }

  clear() {
    this.entries = [];
  }
}
