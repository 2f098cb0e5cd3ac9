import type { ValueOf } from "app/core/enums";

export const CallStatus = { FINISHED: "FINISHED", INCOMING: "INCOMING", STARTED: "STARTED" } as const;
export type CallStatus = ValueOf<typeof CallStatus>;

export const VideoCallStatus = {
  CONNECTED: "CONNECTED",
  DISCONNECTED: "DISCONNECTED",
  ENDED: "ENDED",
  PENDING: "PENDING",
} as const;
export type VideoCallStatus = ValueOf<typeof VideoCallStatus>;

export const ChatStatus = {
  CONNECTED: "CONNECTED",
  CONNECTING: "CONNECTING",
  DENIED: "DENIED",
  DISCONNECTED: "DISCONNECTED",
  DISCONNECTING: "DISCONNECTING",
  ERROR: "ERROR",
} as const;
export type ChatStatus = ValueOf<typeof ChatStatus>;

export const ChatMessageStatus = { FAILED: "FAILED", SENDING: "SENDING", SENT: "SENT" } as const;
export type ChatMessageStatus = ValueOf<typeof ChatMessageStatus>;

export const AuthorType = { OTHER_USER: "OTHER_USER", SYSTEM: "SYSTEM", USER: "USER" } as const;
export type AuthorType = ValueOf<typeof AuthorType>;
