import type { Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type TrackReport = { participant: { sid: string; identity?: string }; track: { trackSid: string } };
/** An error tells that the room was left, or couldn't be joined, against the patient's will. */
export type RoomReport = { roomName?: string; error?: unknown };

/** What the room can be told. Those that switch something answer with the state that has come about. */
export type VideoRoomHandle = {
  /** Joins the room that the token names, with camera, microphone and the others' sound on. */
  connect: (accessToken: string) => void;
  disconnect: () => void;
  flipCamera: () => unknown;
  setLocalAudioEnabled: (isEnabled: boolean) => Promise<boolean>;
  setLocalVideoEnabled: (isEnabled: boolean) => Promise<boolean>;
};

/** Draws nothing. The room is left, and camera and microphone are off, once this goes. */
export type VideoRoomProps = {
  ref?: Ref<VideoRoomHandle>;
  onRoomDidConnect: (report: RoomReport) => void;
  onRoomDidDisconnect: (report: RoomReport) => void;
  onRoomDidFailToConnect: (report: RoomReport) => void;
  onParticipantAddedVideoTrack: (report: TrackReport) => void;
  onParticipantRemovedVideoTrack: (report: TrackReport) => void;
  onParticipantAddedAudioTrack: (report: TrackReport) => void;
  onParticipantRemovedAudioTrack: (report: TrackReport) => void;
};

export type ParticipantVideoProps = {
  trackIdentifier: { participantSid: string; videoTrackSid: string };
  style?: StyleProp<ViewStyle>;
};

export type OwnVideoProps = { isEnabled: boolean; style?: StyleProp<ViewStyle> };
