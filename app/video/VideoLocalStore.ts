import { createRef } from "react";
import { trackEvent } from "app/core/analytics";
import type { Booking } from "app/core/entities/booking";
import { Loadings } from "app/core/enums";
import { consoleDev } from "app/core/helpers/consoleDev";
import { within } from "app/core/helpers/timing";
import { toGenerator } from "app/core/helpers/toGenerator";
import { timing } from "app/core/theme/timing";
import type { TxKey } from "app/core/translate";
import type { RoomReport, TrackReport, VideoRoomHandle } from "app/platform/videoRoomTypes";
import { CallStatus, VideoCallStatus } from "app/video/callAndChat";
import { VideoChatStore } from "app/video/VideoChatStore";
import type { VideoTrackEntry } from "app/video/VideoTrackEntry";
import { videoApi } from "app/video/videoApi";

/** Longer, nobody waits to hear whether a visit is over. */
const PATIENCE = 3000;

/** A video visit, for as long as its screen is there. */
export class VideoLocalStore extends VideoChatStore {
  /** -1 until the visit has been called for. */
  callId = -1;
  status: VideoCallStatus = VideoCallStatus.DISCONNECTED;
  videoTracks: VideoTrackEntry[] = [];
  audioEnabled = true;
  videoEnabled = true;
  twilioRef = createRef<VideoRoomHandle>();
  /** The patient of the visit. */
  #userId?: number;
  /** The screen has gone: what is still under way must neither join the room nor say anything. */
  #hasLeft = false;

  get isConnectedAndNotAlone() {
    return this.status === VideoCallStatus.CONNECTED && this.videoTracks.length > 0;
  }

  setStatus(status: VideoCallStatus) {
    this.status = status;
  }

  *startVideoCall({ id, person }: Pick<Booking, "id" | "person">) {
    const { appStore, modalStore } = this.rootStore.stores;
    if (this.#hasLeft) return;
    this.#userId = person?.id;
    appStore.setLoading(true, Loadings.VIDEO);
    appStore.setLoading(false, Loadings.VIDEO_SUCCESS);
    let refusal: TxKey | undefined = "video.startError";
    try {
      refusal = yield* this.#join(id);
    } catch (error) {
      consoleDev("Start of the video visit", error);
    }
    if (this.#hasLeft) return;
    appStore.setLoading(false, Loadings.VIDEO);
    if (refusal) modalStore.openSimpleInfoModal(refusal);
  }

  *onEndButtonPress() {
    const { appStore } = this.rootStore.stores;
    appStore.setLoading(true, Loadings.APP);
    // The room then reports that it has been left, which leads on to the end screen.
    this.status = VideoCallStatus.DISCONNECTED;
    this.disconnect();
    yield this.cleanStore();
    appStore.setLoading(false, Loadings.APP);
    trackEvent("end_video_call_press");
  }

  /** For whenever the screen goes. */
  *leave() {
    const { appStore } = this.rootStore.stores;
    this.#hasLeft = true;
    appStore.setLoading(false, Loadings.VIDEO);
    appStore.setLoading(false, Loadings.VIDEO_SUCCESS);
    this.disconnect();
    yield this.cleanStore();
  }

  /** Leaves the room, which also turns camera and microphone off. */
  disconnect() {
    this.twilioRef.current?.disconnect();
  }

  /** Makes ready for another call: no message, picture or switch of the last one stays. */
  *cleanStore() {
    this.videoTracks = [];
    this.audioEnabled = true;
    this.videoEnabled = true;
    this.chatMessages = [];
    yield this.closeChat();
  }

  *onMuteButtonPress() {
    this.audioEnabled = yield* this.#switch("setLocalAudioEnabled", this.audioEnabled);
  }

  *onVideoButtonPress() {
    this.videoEnabled = yield* this.#switch("setLocalVideoEnabled", this.videoEnabled);
  }

  onFlipButtonPress() {
    return this.twilioRef.current?.flipCamera();
  }

  onRoomDidConnect() {
    this.status = VideoCallStatus.CONNECTED;
  }

  /** A broken connection isn't the end of the visit, unless the doctor has ended it meanwhile. */
  *onRoomDidDisconnect({ error }: RoomReport) {
    this.disconnect();
    const isOver = !error || (yield* toGenerator(this.whileLoading(Loadings.APP, this.hasDoctorEnded())));
    if (this.#hasLeft) return;
    if (isOver) {
      this.status = VideoCallStatus.ENDED;
      this.videoTracks = [];
      yield this.closeChat();
    } else this.returnToStart();
  }

  onRoomDidFailToConnect() {
    // Whoever has hung up meanwhile needs no explanation.
    if (this.status === VideoCallStatus.PENDING) this.returnToStart();
    else this.status = VideoCallStatus.DISCONNECTED;
  }

  onParticipantAddedVideoTrack(report: TrackReport) {
    const { participant, track } = report;
    const entry = { participantSid: participant.sid, videoTrackSid: track.trackSid, participantProps: report };
    this.videoTracks = [...this.videoTracks, entry];
  }

  onParticipantRemovedVideoTrack({ participant }: TrackReport) {
    this.videoTracks = this.videoTracks.filter(({ participantSid }) => participantSid !== participant.sid);
  }

  /** Sound needs no place on the screen. */
  onParticipantAddedAudioTrack() {}
  onParticipantRemovedAudioTrack() {}

  /** With one other in the room, whoever goes was the last to talk to. */
  protected onParticipantLeft(identity: string) {
    const isPatient = identity === this.userChatName && this.twilioRef.current !== null;
    if (!isPatient && this.videoTracks.length > 1) return;
    this.status = VideoCallStatus.ENDED;
    this.disconnect();
  }

  /** Gives the text that says why the patient can't join. */
  *#join(bookingId: number): Generator<unknown, TxKey | undefined, unknown> {
    const { data: callId } = yield* toGenerator(videoApi.createVideoCall(bookingId, this.#userId));
    this.callId = callId;
    const { data: details } = yield* toGenerator(videoApi.getVideoCallDetails(callId, this.#userId));
    if (details.status === CallStatus.FINISHED) return "video.statusEnded";
    const token = yield* toGenerator(videoApi.postVideoCallTokens(callId, this.#userId));
    if (typeof token === "string") return token;
    yield this.cleanStore();
    if (this.#hasLeft) return undefined;
    const room = this.twilioRef.current;
    if (!token.accessToken || !room) return "video.startError";
    this.userChatName = token.identity;
    this.chatConversationSID = token.chatConversationSid;
    this.initChatConnection(token.accessToken);
    this.status = VideoCallStatus.PENDING;
    room.connect(token.accessToken);
    trackEvent("start_video_call_press");
    this.showSuccess();
    return undefined;
  }

  private showSuccess() {
    const { appStore } = this.rootStore.stores;
    appStore.setLoading(true, Loadings.VIDEO_SUCCESS);
    setTimeout(() => appStore.setLoading(false, Loadings.VIDEO_SUCCESS), timing.quick);
  }

  private returnToStart() {
    if (this.#hasLeft) return;
    this.status = VideoCallStatus.DISCONNECTED;
    this.disconnect();
    this.cleanStore();
    this.rootStore.stores.modalStore.openSimpleInfoModal("video.startError");
  }

  private async hasDoctorEnded() {
    try {
      const answer = await within(PATIENCE, videoApi.getVideoCallDetails(this.callId, this.#userId));
      return answer?.data.status === CallStatus.FINISHED;
    } catch (error) {
      consoleDev("Ask whether the doctor has ended the visit", error);
      return false;
    }
  }

  /** Gives the state that has come about. */
  *#switch(
    order: "setLocalAudioEnabled" | "setLocalVideoEnabled",
    isOn: boolean,
  ): Generator<unknown, boolean, unknown> {
    const room = this.twilioRef.current;
    try {
      return room ? yield* toGenerator(room[order](!isOn)) : isOn;
    } catch (error) {
      consoleDev("Camera or microphone", error);
      return isOn;
    }
  }
}
