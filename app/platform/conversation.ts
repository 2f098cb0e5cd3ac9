import type { Client, Conversation, Message, Paginator, Participant } from "@twilio/conversations";
import type * as Chat from "app/platform/conversationTypes";
import { loadChatLibrary } from "app/platform/videoLibraries";

/** Shorter than the service lets an address live. With every new one, the phone would fetch the whole file again. */
const ADDRESS_LIFE = 2 * 60_000;

const keepForAWhile = (ask: () => Promise<string | null>) => {
  let known = { until: 0, address: null as string | null };
  return async () => {
    if (Date.now() >= known.until) known = { until: Date.now() + ADDRESS_LIFE, address: await ask() };
    return known.address;
  };
};

const toMessage = (message: Message): Chat.ReceivedMessage => {
  const file = message.attachedMedia?.[0];
  return {
    conversationSid: message.conversation.sid,
    index: message.index,
    sid: message.sid,
    author: message.author ?? "",
    body: message.body ?? "",
    date: message.dateCreated ?? new Date(),
    attributes: (message.attributes ?? {}) as Chat.Attributes,
    file: file && {
      contentType: file.contentType,
      name: file.filename ?? "",
      getAddress: keepForAWhile(() => file.getContentTemporaryUrl()),
    },
  };
};

const toPage = (page: Paginator<Message>): Chat.MessagePage => ({
  items: page.items.map(toMessage),
  hasOlder: page.hasPrevPage,
  getOlder: async () => toPage(await page.prevPage()),
});

const toVisitor = ({ identity, conversation }: Participant): Chat.Visitor => ({
  identity: identity ?? "",
  conversationSid: conversation.sid,
});

const toConversation = (conversation: Conversation): Chat.Conversation => ({
  getMessages: async (size) => toPage(await conversation.getMessages(size)),
  getParticipants: async () => (await conversation.getParticipants()).map(({ identity }) => identity ?? ""),
  addParticipant: (identity) => conversation.add(identity),
  markAllRead: () => conversation.setAllMessagesRead(),
  send: (content, attributes) => {
    const message = conversation.prepareMessage().setAttributes(attributes);
    return (typeof content === "string" ? message.setBody(content) : message.addMedia(content)).build().send();
  },
});

const CONNECTIONS: Partial<Record<Client["connectionState"], Chat.ChatConnection>> = {
  connecting: "CONNECTING",
  connected: "CONNECTED",
  disconnecting: "DISCONNECTING",
  disconnected: "DISCONNECTED",
  denied: "DENIED",
};

/** Answers at once; the library loads and connects meanwhile. */
export const createChatClient = (token: string, reports: Chat.ChatReports): Chat.ChatClient => {
  const connect = async () => {
    const { Client } = await loadChatLibrary(token);
    const client = new Client(token);
    client.on("connectionStateChanged", (state) => {
      const connection = CONNECTIONS[state];
      if (connection) reports.onConnection(connection);
    });
    client.on("initFailed", () => reports.onConnection("ERROR"));
    client.on("messageAdded", (message) => reports.onMessage(toMessage(message)));
    client.on("participantJoined", (participant) => reports.onParticipantJoined(toVisitor(participant)));
    client.on("participantLeft", (participant) => reports.onParticipantLeft(toVisitor(participant)));
    // Asked any earlier, the library gives up for good when its first attempt to connect fails, though it tries again.
    const isReady = new Promise<void>((resolve) => client.on("initialized", resolve));
    return { client, isReady };
  };
  const connecting = connect();
  return {
    getConversation: async (sid) => {
      const { client, isReady } = await connecting;
      await isReady;
      return toConversation(await client.getConversationBySid(sid));
    },
    shutdown: async () => (await connecting).client.shutdown(),
  };
};
