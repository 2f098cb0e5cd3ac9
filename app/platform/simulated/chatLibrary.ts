import { Emitter } from "app/platform/simulated/Emitter";
import { findConversation } from "app/platform/simulated/SimulatedConversation";
import type { ChatLibrary } from "app/platform/videoLibraries";

const REPORTS = ["messageAdded", "participantJoined", "participantLeft"];

class SimulatedClient extends Emitter {
  private isReady = false;

  constructor(token: string) {
    super();
    for (const name of REPORTS) findConversation(token).on(name, (report) => this.emit(name, report));
    setTimeout(() => {
      this.isReady = true;
      this.emit("connectionStateChanged", "connected");
      this.emit("initialized");
    });
  }

  async getConversationBySid(sid: string) {
    if (!this.isReady) throw new Error("There is no connection yet");
    return findConversation(sid);
  }

  async shutdown() {
    this.emit("connectionStateChanged", "disconnected");
    this.removeAllListeners();
  }
}

export const Client = SimulatedClient as unknown as ChatLibrary["Client"];
