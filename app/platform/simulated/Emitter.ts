type Listener = (...report: never[]) => void;

/** As much of an event emitter as the app uses of the libraries that are simulated. */
export class Emitter {
  private listeners: [event: string, listener: Listener][] = [];

  on(event: string, listener: Listener) {
    this.listeners.push([event, listener]);
    return this;
  }

  emit(event: string, ...report: unknown[]) {
    for (const [name, listener] of this.listeners) if (name === event) listener(...(report as never[]));
  }

  removeAllListeners() {
    this.listeners = [];
  }
}
