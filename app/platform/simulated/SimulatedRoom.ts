import { Emitter } from "app/platform/simulated/Emitter";
import { SimulatedTrack } from "app/platform/simulated/SimulatedTrack";

export class SimulatedRoom extends Emitter {
  readonly name = "Wideokonsultacja";
  readonly participants = new Map<string, object>();
  isOpen = true;
  private tracks: SimulatedTrack[] = [];

  /** Somebody joins with picture and sound. */
  admit(identity: string, streams: MediaStreamTrack[]) {
    this.tracks = streams.map((stream) => new SimulatedTrack(stream));
    for (const track of this.tracks) this.emit("trackSubscribed", track, {}, { sid: identity, identity });
  }

  disconnect(error?: Error) {
    if (!this.isOpen) return;
    this.isOpen = false;
    for (const track of this.tracks) track.stop();
    this.emit("disconnected", this, error);
  }
}
