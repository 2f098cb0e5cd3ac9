import type {
  CreateLocalTracksOptions,
  LocalAudioTrack,
  LocalVideoTrack,
  RemoteAudioTrack,
  RemoteParticipant,
  RemoteTrack,
  RemoteVideoTrack,
  Room,
  VideoTrack,
} from "twilio-video";
import { loadVideoLibrary, type VideoLibrary } from "app/platform/videoLibraries.web";
import type { TrackReport, VideoRoomProps } from "app/platform/videoRoomTypes";

type Device = LocalAudioTrack | LocalVideoTrack;

/** What there is to see at present, by the names of the tracks. The views look here for their pictures. */
export const pictures = new Map<string, VideoTrack | Promise<VideoTrack | undefined>>();

export const OWN_PICTURE = "own";

const FRONT = { facingMode: "user" };
const BACK = { facingMode: "environment" };

/** Whoever lacks a camera or a microphone, or uses it in another program, can still see the doctor and write. */
const openDevices = async ({ createLocalTracks }: VideoLibrary) => {
  const open = (devices: CreateLocalTracksOptions) => createLocalTracks(devices) as Promise<Device[]>;
  try {
    return await open({ audio: true, video: FRONT });
  } catch {
    const outcomes = await Promise.allSettled([open({ audio: true }), open({ video: FRONT })]);
    return outcomes.flatMap((outcome) => (outcome.status === "fulfilled" ? outcome.value : []));
  }
};

const findCamera = (devices: Device[]) => devices.find((device): device is LocalVideoTrack => device.kind === "video");

const toReport = (track: RemoteVideoTrack | RemoteAudioTrack, { sid, identity }: RemoteParticipant): TrackReport => ({
  participant: { sid, identity },
  track: { trackSid: track.sid },
});

/** One stay in a room, from joining to leaving. */
export class BrowserRoom {
  /** None until they are open. */
  #devices?: Device[];
  #room?: Room;
  /** What the patient has switched, perhaps before the devices were there. */
  #isEnabled = { audio: true, video: true };
  #hasLeft = false;
  #facing = FRONT;

  constructor(private readonly reports: Omit<VideoRoomProps, "ref">) {}

  async join(token: string) {
    const loading = loadVideoLibrary(token);
    const opening = loading.then(openDevices);
    pictures.set(
      OWN_PICTURE,
      opening.then(findCamera, () => undefined),
    );
    try {
      const library = await loading;
      const tracks = await opening;
      this.#devices = tracks;
      for (const device of tracks) device.enable(this.#isEnabled[device.kind]);
      if (!this.#hasLeft) this.#room = await library.connect(token, { tracks });
      if (this.#hasLeft) this.leave();
      else if (this.#room) this.#follow(this.#room);
    } catch (error) {
      if (this.#hasLeft) return;
      this.leave();
      this.reports.onRoomDidFailToConnect({ error });
    }
  }

  leave() {
    this.#hasLeft = true;
    for (const device of this.#devices ?? []) device.stop();
    this.#room?.disconnect();
  }

  async flipCamera() {
    const camera = findCamera(this.#devices ?? []);
    const facing = this.#facing === FRONT ? BACK : FRONT;
    try {
      await camera?.restart(facing);
      this.#facing = facing;
    } catch {
      // Its own picture was given up for the other one.
      await camera?.restart(this.#facing).catch(() => undefined);
    }
    // It may have been turned on again after the patient had left.
    if (this.#hasLeft) camera?.stop();
  }

  /** Gives the state that has come about: what isn't there stays off. */
  setEnabled(kind: Device["kind"], isEnabled: boolean) {
    this.#isEnabled[kind] = isEnabled;
    if (!this.#devices) return isEnabled;
    const device = this.#devices.find((candidate) => candidate.kind === kind);
    device?.enable(isEnabled);
    return isEnabled && device !== undefined;
  }

  #follow(room: Room) {
    room.on("trackSubscribed", (track, _, participant) => this.#add(track, participant));
    room.on("trackUnsubscribed", (track, _, participant) => this.#remove(track, participant));
    room.on("disconnected", ({ name }, error) => {
      this.leave();
      this.reports.onRoomDidDisconnect({ roomName: name, error });
    });
    this.reports.onRoomDidConnect({ roomName: room.name });
    for (const participant of room.participants.values()) {
      for (const { track } of participant.tracks.values()) if (track) this.#add(track, participant);
    }
  }

  #add(track: RemoteTrack, participant: RemoteParticipant) {
    if (track.kind === "video") {
      pictures.set(track.sid, track);
      this.reports.onParticipantAddedVideoTrack(toReport(track, participant));
    } else if (track.kind === "audio") {
      document.body.append(track.attach());
      this.reports.onParticipantAddedAudioTrack(toReport(track, participant));
    }
  }

  #remove(track: RemoteTrack, participant: RemoteParticipant) {
    if (track.kind === "video") {
      pictures.delete(track.sid);
      this.reports.onParticipantRemovedVideoTrack(toReport(track, participant));
    } else if (track.kind === "audio") {
      for (const element of track.detach()) element.remove();
      this.reports.onParticipantRemovedAudioTrack(toReport(track, participant));
    }
  }
}
