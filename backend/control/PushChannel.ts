import type { ServerResponse } from "node:http";

/** The wire to the simulated devices: each holds one event stream open. */
export class PushChannel {
  private devices = new Set<ServerResponse>();

  listen(device: ServerResponse) {
    device.writeHead(200, { "Content-Type": "text/event-stream", "Cache-Control": "no-store" });
    device.write(": connected\n\n");
    this.devices.add(device);
    device.on("close", () => this.devices.delete(device));
  }

  /** Answers how many devices were listening. */
  send(data: unknown) {
    for (const device of this.devices) device.write(`data: ${JSON.stringify(data)}\n\n`);
    return this.devices.size;
  }

  close() {
    for (const device of this.devices) device.end();
  }
}
