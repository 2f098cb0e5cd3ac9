import { Faults } from "./control/Faults.ts";
import { Mailbox } from "./control/Mailbox.ts";
import { PushChannel } from "./control/PushChannel.ts";
import { RequestLog } from "./control/RequestLog.ts";
import { createData } from "./data/createData.ts";
import { Tokens } from "./Tokens.ts";

/** All that one running backend remembers. */
export class Backend {
  /** Own address, such as http://127.0.0.1:7100; known once the server listens. */
  address = "";
  /** For tests that look at the answers themselves. */
  isPlain = false;
  data = createData();
  tokens = new Tokens();
  mailbox = new Mailbox();
  faults = new Faults();
  requests = new RequestLog();
  push = new PushChannel();

  reset() {
    this.data = createData();
    this.tokens.reset();
    this.mailbox.clear();
    this.faults.clear();
    this.requests.clear();
  }
}
