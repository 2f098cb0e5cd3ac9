import { runInAction } from "mobx";
import { createRef } from "react";
import { trackEvent } from "app/core/analytics";
import { EarlyAnswer } from "app/core/EarlyAnswer";
import type { Booking } from "app/core/entities/booking";
import { Loadings } from "app/core/enums";
import { consoleDev } from "app/core/helpers/consoleDev";
import { within } from "app/core/helpers/timing";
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
  /** A visit takes long. */
  readonly renewal = new EarlyAnswer<void, string>(() => {
    const { refreshToken, signIn } = this.rootStore.stores.authStore;
    return signIn.updateToken(refreshToken);
  });

  get isConnectedAndNotAlone() {
    return this.status === VideoCallStatus.CONNECTED && this.videoTracks.length > 0;
  }

  setStatus(status: VideoCallStatus) {
    this.status = status;
  }

  async startVideoCall({ id, person }: Pick<Booking, "id" | "person">) {
    const { appStore, modalStore } = this.rootStore.stores;
    if (this.#hasLeft) return;
    this.#userId = person?.id;
    appStore.setLoading(true, Loadings.VIDEO);
    appStore.setLoading(false, Loadings.VIDEO_SUCCESS);
    let refusal: TxKey | undefined = "video.startError";
    try {
      refusal = await this.#join(id);
    } catch (error) {
      consoleDev("Start of the video visit", error);
    }
    if (this.#hasLeft) return;
    appStore.setLoading(false, Loadings.VIDEO);
    if (refusal) modalStore.openSimpleInfoModal(refusal);
  }

  async onEndButtonPress() {
    const { appStore } = this.rootStore.stores;
    appStore.setLoading(true, Loadings.APP);
    // The room then reports that it has been left, which leads on to the end screen.
    this.status = VideoCallStatus.DISCONNECTED;
    this.disconnect();
    await this.cleanStore();
    appStore.setLoading(false, Loadings.APP);
    trackEvent("end_video_call_press");
  }

  /** For whenever the screen goes. */
  async leave() {
    const { appStore } = this.rootStore.stores;
    this.#hasLeft = true;
    appStore.setLoading(false, Loadings.VIDEO);
    appStore.setLoading(false, Loadings.VIDEO_SUCCESS);
    this.disconnect();
    await this.cleanStore();
  }

  /** Leaves the room, which also turns camera and microphone off. */
  disconnect() {
    this.twilioRef.current?.disconnect();
  }

  /** Makes ready for another call: no message, picture or switch of the last one stays. */
  async cleanStore() {
    this.videoTracks = [];
    this.audioEnabled = true;
    this.videoEnabled = true;
    this.chatMessages = [];
    await this.closeChat();
  }

  async onMuteButtonPress() {
    this.setAudioEnabled(await this.#switch("setLocalAudioEnabled", this.audioEnabled));
  }

  async onVideoButtonPress() {
    this.setVideoEnabled(await this.#switch("setLocalVideoEnabled", this.videoEnabled));
  }

  onFlipButtonPress() {
    return this.twilioRef.current?.flipCamera();
  }

  onRoomDidConnect() {
    this.status = VideoCallStatus.CONNECTED;
  }

  /** A broken connection isn't the end of the visit, unless the doctor has ended it meanwhile. */
  async onRoomDidDisconnect({ error }: RoomReport) {
    this.disconnect();
    const isOver = !error || (await this.whileLoading(Loadings.APP, this.hasDoctorEnded()));
    if (this.#hasLeft) return;
    if (isOver) await this.endVisit();
    else this.returnToStart();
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
  async #join(bookingId: number): Promise<TxKey | undefined> {
    await this.renewal.get();
    if (this.#hasLeft) return undefined;
    const { data: callId } = await videoApi.createVideoCall(bookingId, this.#userId);
    this.setCallId(callId);
    const { data: details } = await videoApi.getVideoCallDetails(callId, this.#userId);
    if (details.status === CallStatus.FINISHED) return "video.statusEnded";
    const token = await videoApi.postVideoCallTokens(callId, this.#userId);
    if (typeof token === "string") return token;
    await this.cleanStore();
    if (this.#hasLeft) return undefined;
    const room = this.twilioRef.current;
    const { accessToken, chatConversationSid, identity } = token;
    if (!accessToken || !room) return "video.startError";
    runInAction(() => {
      this.userChatName = identity;
      this.chatConversationSID = chatConversationSid;
      this.initChatConnection(accessToken);
      this.status = VideoCallStatus.PENDING;
      room.connect(accessToken);
      trackEvent("start_video_call_press");
      this.showSuccess();
    });
    return undefined;
  }

  private showSuccess() {
    const { appStore } = this.rootStore.stores;
    appStore.setLoading(true, Loadings.VIDEO_SUCCESS);
    setTimeout(() => appStore.setLoading(false, Loadings.VIDEO_SUCCESS), timing.quick);
  }

  private setCallId(id: number) {
    this.callId = id;
  }

  private setAudioEnabled(isEnabled: boolean) {
    this.audioEnabled = isEnabled;
  }

  private setVideoEnabled(isEnabled: boolean) {
    this.videoEnabled = isEnabled;
  }

  private endVisit() {
    this.status = VideoCallStatus.ENDED;
    this.videoTracks = [];
    return this.closeChat();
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
  async #switch(order: "setLocalAudioEnabled" | "setLocalVideoEnabled", isOn: boolean): Promise<boolean> {
    const room = this.twilioRef.current;
    try {
      return room ? await room[order](!isOn) : isOn;
    } catch (error) {
      consoleDev("Camera or microphone", error);
      return isOn;
    }
  }
}
