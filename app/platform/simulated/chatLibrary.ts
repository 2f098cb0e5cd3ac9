import { Emitter } from "app/platform/simulated/Emitter";
import { findConversation } from "app/platform/simulated/SimulatedConversation";
import type { ChatLibrary } from "app/platform/videoLibraries";

const REPORTS = ["messageAdded", "participantJoined", "participantLeft"];

class SimulatedClient extends Emitter {
  constructor(token: string) {
    super();
    for (const name of REPORTS) findConversation(token).on(name, (report) => this.emit(name, report));
    setTimeout(() => this.emit("connectionStateChanged", "connected"));
  }

  async getConversationBySid(sid: string) {
    return findConversation(sid);
  }

  async shutdown() {
    this.emit("connectionStateChanged", "disconnected");
    this.removeAllListeners();
  }
}

export const Client = SimulatedClient as unknown as ChatLibrary["Client"];
