import { Emitter } from "app/platform/simulated/Emitter";
import { SimulatedTrack } from "app/platform/simulated/SimulatedTrack";

export class SimulatedRoom extends Emitter {
  readonly name = "Wideokonsultacja";
  readonly participants = new Map<string, object>();
  isOpen = true;
  private others: { participant: object; track: SimulatedTrack }[] = [];

  /** Somebody joins with picture and sound. */
  admit(identity: string, streams: MediaStreamTrack[]) {
    const participant = { sid: identity, identity };
    this.others = streams.map((stream) => ({ participant, track: new SimulatedTrack(stream) }));
    for (const { track } of this.others) this.emit("trackSubscribed", track, {}, participant);
  }

  disconnect(error?: Error) {
    if (!this.isOpen) return;
    this.isOpen = false;
    for (const { participant, track } of this.others) {
      track.stop();
      this.emit("trackUnsubscribed", track, {}, participant);
    }
    this.emit("disconnected", this, error);
  }
}
