import { TwilioVideo, TwilioVideoLocalView, TwilioVideoParticipantView } from "@twilio/video-react-native-sdk";
import { type ReactNode, useImperativeHandle, useLayoutEffect, useRef } from "react";
import type { OwnVideoProps, ParticipantVideoProps, VideoRoomProps } from "app/platform/videoRoomTypes";

/** Otherwise the camera films in its largest format, which costs the phone its battery and the visit its connection. */
const VIDEO_FORMAT = { width: 1280, height: 720, frameRate: 24 };

export const VideoRoom = ({ ref, ...reports }: VideoRoomProps): ReactNode => {
  const view = useRef<TwilioVideo>(null);
  useImperativeHandle(ref, () => ({
    connect: (accessToken) => view.current?.connect({ accessToken, videoFormat: VIDEO_FORMAT }),
    disconnect: () => view.current?.disconnect(),
    flipCamera: () => view.current?.flipCamera(),
    setLocalAudioEnabled: async (isEnabled) => Boolean(await view.current?.setLocalAudioEnabled(isEnabled)),
    setLocalVideoEnabled: async (isEnabled) => Boolean(await view.current?.setLocalVideoEnabled(isEnabled)),
  }));
  // Its view goes without leaving the room, and by then can't be told to any more.
  useLayoutEffect(() => () => view.current?.disconnect(), []);
  return <TwilioVideo ref={view} {...reports} />;
};

export const ParticipantVideo = (props: ParticipantVideoProps) => (
  <TwilioVideoParticipantView applyZOrder={false} {...props} />
);

export const OwnVideo = ({ isEnabled, style }: OwnVideoProps) => (
  <TwilioVideoLocalView enabled={isEnabled} applyZOrder style={style} />
);
