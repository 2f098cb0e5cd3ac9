import { TwilioVideo, TwilioVideoLocalView, TwilioVideoParticipantView } from "@twilio/video-react-native-sdk";
import { type ReactNode, useImperativeHandle, useLayoutEffect, useRef } from "react";
import type { OwnVideoProps, ParticipantVideoProps, VideoRoomProps } from "app/platform/videoRoomTypes";

export const VideoRoom = ({ ref, ...reports }: VideoRoomProps): ReactNode => {
  const view = useRef<TwilioVideo>(null);
  useImperativeHandle(ref, () => ({
    connect: (accessToken) => view.current?.connect({ accessToken }),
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
