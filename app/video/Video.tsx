import { useIsFocused } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { UploadMediaModal } from "app/components/media/UploadMediaModal";
import { BackButton } from "app/components/screen/BackButton";
import { Page } from "app/components/screen/Page";
import type { Booking } from "app/core/entities/booking";
import { useStores } from "app/core/useStores";
import { isWeb } from "app/platform/flags";
import { keepAwake } from "app/platform/keepAwake";
import { askBeforeReload } from "app/platform/page";
import { isAppCovered } from "app/platform/systemWindow";
import { VideoRoom } from "app/platform/videoRoom";
import { CallView } from "app/video/call/CallView";
import { VideoCallStatus } from "app/video/callAndChat";
import { ChatGallery } from "app/video/chat/ChatGallery";
import { DocumentView } from "app/video/chat/DocumentView";
import { stay } from "app/video/stay";
import { VideoConnecting } from "app/video/VideoConnecting";
import { VideoEnded } from "app/video/VideoEnded";
import { VideoLocalStore } from "app/video/VideoLocalStore";
import { VideoPrepare } from "app/video/VideoPrepare";

export const Video = observer(function Video({ booking }: { booking: Booking }) {
  const rootStore = useStores();
  const { videoCallLoading } = rootStore.stores.appStore;
  const [video] = useState(() => new VideoLocalStore(rootStore).build());
  const isFocused = useIsFocused();
  const isInCall = video.status === VideoCallStatus.PENDING || video.status === VideoCallStatus.CONNECTED;

  useEffect(() => {
    // While the patient prepares.
    video.renewal.ask();
    return () => {
      video.leave();
    };
  }, [video]);

  useEffect(() => (isInCall ? askBeforeReload() : undefined), [isInCall]);

  const isWatched = isInCall || videoCallLoading;
  useEffect(() => (isWatched ? keepAwake() : undefined), [isWatched]);

  return (
    <>
      <VideoRoom
        ref={video.twilioRef}
        onRoomDidConnect={video.onRoomDidConnect}
        onRoomDidDisconnect={video.onRoomDidDisconnect}
        onRoomDidFailToConnect={video.onRoomDidFailToConnect}
        onParticipantAddedVideoTrack={video.onParticipantAddedVideoTrack}
        onParticipantRemovedVideoTrack={video.onParticipantRemovedVideoTrack}
        onParticipantAddedAudioTrack={video.onParticipantAddedAudioTrack}
        onParticipantRemovedAudioTrack={video.onParticipantRemovedAudioTrack}
      />
      {isInCall ? (
        <>
          {isWeb && <BackButton onPress={stay} />}
          <CallView video={video} onPressEnd={video.onEndButtonPress} />
        </>
      ) : (
        <Page endMatters titleTx="video.title">
          {video.status === VideoCallStatus.ENDED ? (
            <VideoEnded isCovered={!isFocused || video.isFileOpen || isAppCovered()} />
          ) : (
            <VideoPrepare startVideoCall={() => video.startVideoCall(booking)} />
          )}
        </Page>
      )}
      <VideoConnecting isInCall={isInCall} />
      <UploadMediaModal
        includeCameraOption
        visible={video.imageUploadModalVisable}
        setIsVisible={video.setImageUploadModalOpen}
        uploadImages={video.uploadImages}
        uploadDocument={video.uploadDocument}
      />
      <ChatGallery video={video} />
      <DocumentView
        document={video.selectedDocument}
        onClose={() => video.setSelectedDocument(null)}
        onSave={video.saveFile}
      />
    </>
  );
});
