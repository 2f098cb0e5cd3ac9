export type Attributes = { cid?: string };
/** A file's content as the service takes it. */
export type Upload = { contentType: string; filename: string; media: Blob };

export type ReceivedFile = {
  contentType?: string;
  name?: string;
  /** Gives an address of the content. It serves for some minutes only. */
  getAddress: () => Promise<string | null>;
};

export type ReceivedMessage = {
  conversationSid: string;
  index: number;
  sid: string;
  author: string;
  body: string;
  date: Date;
  attributes: Attributes;
  file?: ReceivedFile;
};

export type MessagePage = { items: ReceivedMessage[]; hasOlder: boolean; getOlder: () => Promise<MessagePage> };

export type Conversation = {
  /** The newest ones. */
  getMessages: (size: number) => Promise<MessagePage>;
  /** The identities of those who take part. */
  getParticipants: () => Promise<string[]>;
  addParticipant: (identity: string) => Promise<unknown>;
  markAllRead: () => Promise<unknown>;
  send: (content: string | Upload, attributes: Attributes) => Promise<unknown>;
};

export type ChatConnection = "CONNECTING" | "CONNECTED" | "DISCONNECTING" | "DISCONNECTED" | "DENIED" | "ERROR";
export type Visitor = { identity: string; conversationSid: string };

export type ChatReports = {
  onConnection: (state: ChatConnection) => void;
  onMessage: (message: ReceivedMessage) => void;
  onParticipantJoined: (visitor: Visitor) => void;
  onParticipantLeft: (visitor: Visitor) => void;
};

export type ChatClient = {
  getConversation: (sid: string) => Promise<Conversation>;
  shutdown: () => Promise<unknown>;
};
