import { delay } from "app/core/helpers/timing";
import { Emitter } from "app/platform/simulated/Emitter";

type File = { contentType: string; filename?: string; media: BlobPart };
type Content = { body?: string; file?: File; attributes?: object };

/** What the way to the service takes. */
const WAY = 100;

const toMedia = ({ contentType, filename = "", media }: File) => ({
  contentType,
  filename,
  getContentTemporaryUrl: async () => URL.createObjectURL(new Blob([media], { type: contentType })),
});

/** The chat of a visit as the service keeps it, also while nobody is connected. */
export class SimulatedConversation extends Emitter {
  readonly patient: string;
  readonly doctor: string;
  private readonly messages: object[] = [];
  private readonly identities = new Set<string>();

  constructor(readonly sid: string) {
    super();
    [, , this.patient = "", this.doctor = ""] = sid.split("/");
  }

  write(author: string, { body = "", file, attributes = {} }: Content) {
    const index = this.messages.length;
    const message = {
      conversation: this,
      index,
      sid: `${this.sid}/${index}`,
      author,
      body,
      dateCreated: new Date(),
      attributes,
      attachedMedia: file ? [toMedia(file)] : [],
    };
    this.messages.push(message);
    this.emit("messageAdded", message);
    return index;
  }

  prepareMessage() {
    const content: Content = {};
    const builder = {
      setBody: (body: string) => Object.assign(content, { body }) && builder,
      addMedia: (file: File) => Object.assign(content, { file }) && builder,
      setAttributes: (attributes: object) => Object.assign(content, { attributes }) && builder,
      build: () => builder,
      send: async () => {
        await delay(WAY);
        return this.write(this.patient, content);
      },
    };
    return builder;
  }

  async add(identity: string) {
    this.identities.add(identity);
    this.emit("participantJoined", { identity, conversation: this });
  }

  remove(identity: string) {
    if (this.identities.delete(identity)) this.emit("participantLeft", { identity, conversation: this });
  }

  async getParticipants() {
    return [...this.identities].map((identity) => ({ identity, conversation: this }));
  }

  async setAllMessagesRead() {}

  async getMessages(size: number) {
    await delay(WAY);
    return this.pageBefore(this.messages.length, size);
  }

  private pageBefore(end: number, size: number): object {
    const start = Math.max(0, end - size);
    return {
      items: this.messages.slice(start, end),
      hasPrevPage: start > 0,
      prevPage: async () => this.pageBefore(start, size),
    };
  }
}

const conversations = new Map<string, SimulatedConversation>();

export const findConversation = (sid: string) => {
  const conversation = conversations.get(sid) ?? new SimulatedConversation(sid);
  conversations.set(sid, conversation);
  return conversation;
};
