import type { ChatMessage } from "app/video/ChatMessage";

export const isImage = ({ media }: ChatMessage) => Boolean(media?.mediaType?.includes("image"));

/** Any other file. What no view shows can still be saved. */
export const isDocument = (message: ChatMessage) => Boolean(message.media?.mediaType) && !isImage(message);
