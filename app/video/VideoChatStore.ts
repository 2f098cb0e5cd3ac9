import { trackEvent } from "app/core/analytics";
import { BaseStore } from "app/core/BaseStore";
import { type DocumentFile, DocumentMediaType } from "app/core/entities/document";
import { Loadings } from "app/core/enums";
import { consoleDev } from "app/core/helpers/consoleDev";
import { within } from "app/core/helpers/timing";
import { type TxKey, translate } from "app/core/translate";
import { createChatClient } from "app/platform/conversation";
import type {
  ChatClient,
  Conversation,
  MessagePage,
  ReceivedMessage,
  Upload,
  Visitor,
} from "app/platform/conversationTypes";
import type { PickedAsset, PickedMedia } from "app/platform/pickedMedia";
import { showSystemAlert } from "app/platform/systemAlert";
import {
  type ChatMedia,
  type ChatMessage,
  createCid,
  findAddress,
  insertByDate,
  toChatMessage,
  toOwnMessage,
  toSystemNote,
} from "app/video/ChatMessage";
import { AuthorType, ChatMessageStatus, ChatStatus } from "app/video/callAndChat";
import { isImage } from "app/video/chat/fileKind";
import { getDocumentUploadFromUri, getImageUploadFromUri } from "app/video/uploads";

const PAGE_SIZE = 15;
/** In bytes. */
const LARGEST_FILE = 10_000_000;
const DOCUMENT_TYPES: string[] = [DocumentMediaType.PDF, DocumentMediaType.DOCX];
/** Longer, no patient waits for a service that doesn't answer. */
const PATIENCE = 2000;

/** Tells the patient of a file that the chat doesn't take. */
const refuses = ({ size, mimeType }: PickedAsset, types = [mimeType]) => {
  const isTooLarge = size > LARGEST_FILE;
  const isRefused = isTooLarge || !types.includes(mimeType);
  if (isRefused) showSystemAlert(translate(isTooLarge ? "error.fileTooLarge" : "error.unsupportedFileType"));
  return isRefused;
};

/** The chat of a video visit. */
export abstract class VideoChatStore extends BaseStore {
  chatStatus: ChatStatus = ChatStatus.DISCONNECTED;
  chatClient: ChatClient | null = null;
  chatConversation: Conversation | null = null;
  /** Newest first. */
  chatMessages: ChatMessage[] = [];
  chatMessagePaginator: MessagePage | null = null;
  chatEnabled = false;
  unreadMessagesCount = 0;
  imageUploadModalVisable = false;
  /** The number of the picture that the gallery shows; -1 for none. */
  selectedImageIndex = -1;
  selectedDocument: DocumentFile | null = null;
  /** The patient's own name in the room and in the chat. */
  userChatName = "";
  chatConversationSID = "";

  /** Somebody has gone from the chat, which may be the end of the visit. */
  protected abstract onParticipantLeft(identity: string): void;

  /** Oldest first. */
  get imageMessages() {
    return this.chatMessages.filter(isImage).sort((a, b) => a.date.getTime() - b.date.getTime());
  }

  /** The last message of others, which screen readers say whether or not the chat is open. */
  get lastHeard() {
    const last = this.chatMessages.find(({ authorType }) => authorType !== AuthorType.USER);
    if (!last) return "";
    const words = isImage(last) ? translate("chat.picture") : last.message;
    // The same words twice are two messages, but no change that a browser or a phone would tell of.
    const end = last.index % 2 === 0 ? "" : "\u00a0";
    return (last.authorType === AuthorType.SYSTEM ? words : `${last.author}: ${words}`) + end;
  }

  get selectedImageUrl() {
    return this.chatMessages.find(({ index }) => index === this.selectedImageIndex)?.media?.mediaUri;
  }

  get isGalleryOpen() {
    return Boolean(this.selectedImageUrl);
  }

  get isFileOpen() {
    return this.isGalleryOpen || this.selectedDocument !== null;
  }

  setImageUploadModalOpen(isOpen: boolean) {
    this.imageUploadModalVisable = isOpen;
  }

  setSelectedImageIndex(index: number) {
    this.selectedImageIndex = index;
  }

  setSelectedDocument(document: DocumentFile | null) {
    this.selectedDocument = document;
  }

  setChatStatus(status: ChatStatus) {
    this.chatStatus = status;
  }

  /** The panel opens only once there is a conversation. */
  setChatEnabled(isOpen: boolean) {
    if (!this.chatConversation) return;
    if (isOpen) {
      this.chatConversation.markAllRead().catch((error) => consoleDev("Marking the chat as read", error));
      this.unreadMessagesCount = 0;
      this.renewPictures();
    }
    this.chatEnabled = isOpen;
  }

  async initChatConnection(token: string) {
    /** What an earlier client tells, or another conversation, is none of this visit's business. */
    const ofThisChat =
      <Report extends { conversationSid: string }>(take: (report: Report) => unknown) =>
      (report: Report) => {
        if (this.chatClient === client && report.conversationSid === this.chatConversationSID) take(report);
      };
    const client = createChatClient(token, {
      onConnection: (state) => {
        if (this.chatClient === client) this.setChatStatus(ChatStatus[state]);
      },
      onMessage: ofThisChat(this.receiveMessage),
      onParticipantJoined: ofThisChat(({ identity }: Visitor) => this.addNote("chat.userJoinMessage", identity)),
      onParticipantLeft: ofThisChat(({ identity }: Visitor) => {
        this.addNote("chat.userLeftMessage", identity);
        this.onParticipantLeft(identity);
      }),
    });
    this.chatClient = client;
    try {
      const conversation = await client.getConversation(this.chatConversationSID);
      if (this.chatClient !== client) return;
      await this.openConversation(conversation);
      const participants = await conversation.getParticipants();
      if (!participants.includes(this.userChatName)) await conversation.addParticipant(this.userChatName);
    } catch (error) {
      consoleDev("Chat", error);
    }
  }

  /**
   * A client that doesn't close is left to itself, as nothing may keep a visit from ending. The messages stay, lest an open
   * file go with them.
   */
  async closeChat() {
    const client = this.chatClient;
    this.chatClient = null;
    this.chatConversation = null;
    this.chatMessagePaginator = null;
    this.chatEnabled = false;
    this.chatStatus = ChatStatus.DISCONNECTED;
    this.imageUploadModalVisable = false;
    this.rootStore.stores.appStore.setLoading(false, Loadings.CHAT);
    try {
      if (client) await within(PATIENCE, client.shutdown());
    } catch (error) {
      consoleDev("Closing the chat", error);
    }
  }

  async getMessages() {
    const conversation = this.chatConversation;
    if (conversation) await this.#loadPage(() => conversation.getMessages(PAGE_SIZE));
  }

  async getPrevMessagePage() {
    const page = this.chatMessagePaginator;
    if (page?.hasOlder) await this.#loadPage(page.getOlder);
  }

  async sendChatMessage(text: string) {
    await this.#sendNew(text, "video_call_send_message", text);
  }

  /** Sends one after another. One that is too large keeps those after it back, too. */
  async uploadImages({ assets }: PickedMedia) {
    for (const image of assets) {
      if (!this.chatConversation || refuses(image)) return;
      const upload = await getImageUploadFromUri(image);
      if (!upload) return;
      const media = { mediaUri: image.uri, mediaType: DocumentMediaType.IMAGE_JPG, mediaFileName: image.name };
      await this.#sendNew(upload, "video_call_upload_image", "", media);
    }
  }

  async uploadDocument(picked: PickedMedia) {
    const [document] = picked.assets;
    if (!this.chatConversation || refuses(document, DOCUMENT_TYPES)) return;
    const upload = await getDocumentUploadFromUri(picked);
    if (!upload) return;
    const media = { mediaUri: document.uri, mediaType: document.mimeType, mediaFileName: document.name };
    await this.#sendNew(upload, "video_call_upload_document", document.name, media);
  }

  async resendChatMessage({ attributes, media, message }: ChatMessage) {
    const cid = attributes?.cid ?? "";
    const position = this.getMessageIndexByCid(cid);
    if (this.chatMessages[position]?.status !== ChatMessageStatus.FAILED) return;
    this.setMessageStatus(position, ChatMessageStatus.SENDING);
    const { mediaUri: uri = "", mediaType: mimeType = "", mediaFileName: name } = media ?? {};
    if (mimeType === DocumentMediaType.IMAGE_JPG) {
      await this.#deliver(cid, await getImageUploadFromUri({ uri }), "video_call_reupload_image");
    } else if (DOCUMENT_TYPES.includes(mimeType)) {
      const upload = await getDocumentUploadFromUri({ assets: [{ uri, mimeType, name }] });
      await this.#deliver(cid, upload, "video_call_reupload_document");
    } else {
      await this.#deliver(cid, message, "video_call_resend_message");
    }
  }

  /** Shows a message before the service has it. */
  addLocalMessageToList(message: string, cid: string, media?: ChatMedia) {
    this.chatMessages = [toOwnMessage(this.userChatName, message, cid, media), ...this.chatMessages];
  }

  async addMessageToList(message: ReceivedMessage) {
    const client = this.chatClient;
    const mediaUri = await findAddress(message.file);
    if (this.chatClient === client) this.placeMessage(toChatMessage(message, this.userChatName, mediaUri));
  }

  getMessageIndexByCid(cid?: string) {
    return cid ? this.chatMessages.findIndex(({ attributes }) => attributes?.cid === cid) : -1;
  }

  /** Puts the message in the place of the one that it renews, if that is listed. Tells where, or -1. */
  updateMessage(message: ChatMessage) {
    const byCid = this.getMessageIndexByCid(message.attributes?.cid);
    const position = byCid < 0 ? this.chatMessages.findIndex(({ id }) => id === message.id) : byCid;
    if (position >= 0) {
      this.chatMessages = this.chatMessages.map((listed, index) => (index === position ? message : listed));
    }
    return position;
  }

  setMessageStatus(position: number, status: ChatMessageStatus) {
    const message = this.chatMessages[position];
    if (message) this.updateMessage({ ...message, status });
  }

  openImage(index: number) {
    this.selectedImageIndex = index;
    // The gallery shows its neighbours, too.
    this.renewPictures();
  }

  async openDocument(document: DocumentFile) {
    this.setSelectedDocument(await this.withNewAddress(document));
  }

  async saveFile(file: DocumentFile, onSaved?: () => void) {
    const { documentStore } = this.rootStore.stores;
    await documentStore.onPressSaveItem(await this.withNewAddress(file), onSaved);
  }

  private async withNewAddress(file: DocumentFile): Promise<DocumentFile> {
    const received = this.chatMessages.find(({ media }) => media?.mediaUri === file.url)?.file;
    return { ...file, url: (await within(PATIENCE, findAddress(received))) || file.url };
  }

  private renewPictures() {
    return Promise.all(this.imageMessages.map(this.renewAddress));
  }

  /** That of a received file serves for some minutes only. */
  private async renewAddress(message: ChatMessage) {
    const mediaUri = await within(PATIENCE, findAddress(message.file));
    if (mediaUri && message.media) this.updateMessage({ ...message, media: { ...message.media, mediaUri } });
  }

  async #sendNew(content: string | Upload, event: string, message: string, media?: ChatMedia) {
    const cid = createCid();
    this.addLocalMessageToList(message, cid, media);
    await this.#deliver(cid, content, event);
  }

  async #deliver(cid: string, content: string | Upload | undefined, event: string) {
    try {
      if (!content || !this.chatConversation) throw new Error("There is nothing to send, or nowhere to send it");
      await this.chatConversation.send(content, { cid });
      trackEvent(event);
    } catch (error) {
      consoleDev("Sending to the chat", error);
      const position = this.getMessageIndexByCid(cid);
      // The service may have taken it, and only its answer got lost.
      const isOnItsWay = this.chatMessages[position]?.status === ChatMessageStatus.SENDING;
      if (isOnItsWay) this.setMessageStatus(position, ChatMessageStatus.FAILED);
    }
  }

  async #loadPage(getPage: () => Promise<MessagePage>) {
    const { appStore } = this.rootStore.stores;
    const client = this.chatClient;
    if (appStore[Loadings.CHAT]) return;
    appStore.setLoading(true, Loadings.CHAT);
    try {
      const page = await getPage();
      if (this.chatClient !== client) return;
      this.setChatMessagePaginator(page);
      for (const message of page.items) await this.addMessageToList(message);
    } catch (error) {
      consoleDev("Messages of the chat", error);
    } finally {
      if (this.chatClient === client) appStore.setLoading(false, Loadings.CHAT);
    }
  }

  private async receiveMessage(message: ReceivedMessage) {
    await this.addMessageToList(message);
    if (!this.chatEnabled && message.author !== this.userChatName) this.countUnreadMessage();
  }

  private openConversation(conversation: Conversation) {
    this.chatConversation = conversation;
    return this.getMessages();
  }

  private countUnreadMessage() {
    this.unreadMessagesCount += 1;
  }

  private setChatMessagePaginator(page: MessagePage) {
    this.chatMessagePaginator = page;
  }

  private addNote(tx: TxKey, identity: string) {
    this.placeMessage(toSystemNote(`${translate("chat.user")} ${identity} ${translate(tx)}`));
  }

  private placeMessage(message: ChatMessage) {
    if (this.updateMessage(message) < 0) this.chatMessages = insertByDate(this.chatMessages, message);
  }
}
