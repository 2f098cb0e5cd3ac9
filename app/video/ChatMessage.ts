import { uuid } from "expo";
import { backendNow } from "app/core/helpers/backendTime";
import { consoleDev } from "app/core/helpers/consoleDev";
import type { Attributes, ReceivedFile, ReceivedMessage } from "app/platform/conversationTypes";
import { AuthorType, ChatMessageStatus } from "app/video/callAndChat";

export type ChatMedia = {
  /** Empty where there is no file. That of a received one serves for some minutes only. */
  mediaUri: string;
  mediaType?: string;
  mediaFileName: string;
};

export type ChatMessage = {
  status: ChatMessageStatus;
  /** Its number in the conversation; 0 until the service has it, -1 for a note. */
  index: number;
  /** Unique in the list. */
  id: string;
  author: string;
  authorType: AuthorType;
  /** What was written, or the name of the file. */
  message: string;
  date: Date;
  media?: ChatMedia;
  /** By its `cid` an own message is known again when the service reports it. */
  attributes?: Attributes;
  /** Only of a file that came from the service. */
  file?: ReceivedFile;
};

export const createCid = () => uuid.v4();

export const toOwnMessage = (author: string, message: string, cid: string, media?: ChatMedia): ChatMessage => ({
  status: ChatMessageStatus.SENDING,
  index: 0,
  id: cid,
  author,
  authorType: AuthorType.USER,
  message,
  date: backendNow(),
  attributes: { cid },
  media,
});

export const toSystemNote = (message: string): ChatMessage => ({
  status: ChatMessageStatus.SENT,
  index: -1,
  id: uuid.v4(),
  author: AuthorType.SYSTEM,
  authorType: AuthorType.SYSTEM,
  message,
  date: backendNow(),
  media: { mediaUri: "", mediaFileName: "" },
});

export const toChatMessage = (received: ReceivedMessage, userName: string, mediaUri = ""): ChatMessage => {
  const { index, sid, author, body, date, attributes, file } = received;
  const mediaFileName = file?.name ?? "";
  return {
    status: ChatMessageStatus.SENT,
    index,
    id: sid,
    author,
    authorType: author === userName ? AuthorType.USER : AuthorType.OTHER_USER,
    message: mediaFileName || body,
    date,
    media: { mediaUri, mediaType: file?.contentType, mediaFileName },
    attributes,
    file,
  };
};

/** The empty text where there is no file, or none that can be had. */
export const findAddress = async (file?: ReceivedFile) => {
  try {
    return (await file?.getAddress()) ?? "";
  } catch (error) {
    consoleDev("File of the chat", error);
    return "";
  }
};

const isLater = (one: ChatMessage, other: ChatMessage) =>
  (one.date.getTime() - other.date.getTime() || one.index - other.index) > 0;

/** Newest first. */
export const insertByDate = (messages: ChatMessage[], message: ChatMessage) => {
  const place = messages.findLastIndex((listed) => isLater(listed, message)) + 1;
  return [...messages.slice(0, place), message, ...messages.slice(place)];
};
