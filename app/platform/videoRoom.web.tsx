import { type SyntheticEvent, useEffect, useImperativeHandle, useRef } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { BrowserRoom, OWN_PICTURE, pictures } from "app/platform/browser/BrowserRoom";
import { fetchLibraries } from "app/platform/videoLibraries.web";

type Rooms = typeof import("./videoRoom");

export const VideoRoom: Rooms["VideoRoom"] = ({ ref, ...reports }) => {
  const room = useRef<BrowserRoom>(undefined);
  useImperativeHandle(ref, () => ({
    connect: (accessToken) => {
      room.current = new BrowserRoom(reports);
      room.current.join(accessToken);
    },
    disconnect: () => room.current?.leave(),
    flipCamera: () => room.current?.flipCamera(),
    setLocalAudioEnabled: async (isEnabled) => Boolean(room.current?.setEnabled("audio", isEnabled)),
    setLocalVideoEnabled: async (isEnabled) => Boolean(room.current?.setEnabled("video", isEnabled)),
  }));
  useEffect(() => {
    fetchLibraries();
    const leave = () => room.current?.leave();
    // A closed tab would stay in the room until the service misses it.
    window.addEventListener("pagehide", leave);
    return () => {
      window.removeEventListener("pagehide", leave);
      leave();
    };
  }, []);
  return null;
};

type PictureProps = {
  name: string;
  onLoadedMetadata?: (event: SyntheticEvent<HTMLVideoElement>) => void;
  style?: StyleProp<ViewStyle>;
};

const Picture = ({ name, onLoadedMetadata, style }: PictureProps) => {
  const place = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    const element = place.current;
    const track = Promise.resolve(pictures.get(name));
    track.then((shown) => element && shown?.attach(element));
    return () => {
      track.then((shown) => element && shown?.detach(element));
    };
  }, [name]);
  return (
    <View style={style}>
      <video
        ref={place}
        autoPlay
        playsInline
        muted
        onLoadedMetadata={onLoadedMetadata}
        style={{ width: "100%", height: "100%", objectFit: "cover" }}
      />
    </View>
  );
};

/** People know themselves from mirrors. What the camera at the back shows has to stay readable. */
const mirror = ({ currentTarget }: SyntheticEvent<HTMLVideoElement>) => {
  const [track] = (currentTarget.srcObject as MediaStream).getVideoTracks();
  currentTarget.style.transform = track.getSettings().facingMode === "environment" ? "none" : "scaleX(-1)";
};

export const ParticipantVideo: Rooms["ParticipantVideo"] = ({ trackIdentifier, style }) => (
  <Picture name={trackIdentifier.videoTrackSid} style={style} />
);

export const OwnVideo: Rooms["OwnVideo"] = ({ style }) => (
  <Picture name={OWN_PICTURE} onLoadedMetadata={mirror} style={style} />
);
