/** Ends all calls of one kind at once. Calls that begin afterwards are not concerned. */
export class Cancellation {
  private readonly running = new Set<AbortController>();

  join(call: AbortController) {
    this.running.add(call);
  }

  leave(call: AbortController) {
    this.running.delete(call);
  }

  cancel() {
    const calls = [...this.running];
    this.running.clear();
    for (const call of calls) call.abort();
  }
}
