import { observer } from "mobx-react-lite";
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View, type ViewInstance } from "react-native";
import { Screen } from "app/components/screen/Screen";
import { Announcement } from "app/components/texts/Announcement";
import { Heading } from "app/components/texts/Heading";
import { hiddenStyles } from "app/components/texts/HiddenText";
import { Text } from "app/components/texts/Text";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { settleFocus } from "app/platform/focusReturn";
import { moveFocus } from "app/platform/moveFocus";
import { OwnPicture } from "app/video/call/OwnPicture";
import { VideoActionBar, type VideoActionBarProps } from "app/video/call/VideoActionBar";
import { VideoHeader } from "app/video/call/VideoHeader";
import { VideoParticipant } from "app/video/call/VideoParticipant";
import { VideoChat } from "app/video/chat/VideoChat";
import type { VideoLocalStore } from "app/video/VideoLocalStore";

type CallViewProps = { video: VideoLocalStore; onPressEnd: () => unknown };

/** The doctor's picture, with the chat under it or, in a large window, beside it. */
export const CallView = observer(function CallView({ video, onPressEnd }: CallViewProps) {
  const { isWebAndIsLargerScreen: isWide } = useStores().stores.layoutStore;
  const { chatEnabled, isConnectedAndNotAlone, videoTracks } = video;
  const chatButton = useRef<ViewInstance>(null);
  const hasChatBeenOpen = useRef(false);
  const [hasDoctorCome, setHasDoctorCome] = useState(isConnectedAndNotAlone);
  useEffect(() => {
    if (isConnectedAndNotAlone) setHasDoctorCome(true);
  }, [isConnectedAndNotAlone]);
  // The doctor's picture goes a moment before the visit has ended, and nobody should hear then that they haven't come yet.
  const Waiting = hasDoctorCome ? Text : Announcement;
  useEffect(() => {
    if (chatEnabled) hasChatBeenOpen.current = true;
    else if (hasChatBeenOpen.current) moveFocus(chatButton.current);
  }, [chatEnabled]);
  useEffect(() => {
    // The call takes the place of a page with the pressed button, and goes with its own.
    settleFocus();
    return settleFocus;
  }, []);
  return (
    <Screen preset="fixed" unsafe backgroundColor={color.darkBackground} isDark>
      <Heading isHidden level={1} tx="video.title" />
      <Announcement numberOfLines={1} text={video.lastHeard} style={hiddenStyles.text} />
      <View style={[styles.call, isWide && styles.sideBySide]}>
        <View style={styles.remote}>
          {isConnectedAndNotAlone ? (
            videoTracks.map((track) => <VideoParticipant key={track.videoTrackSid} trackIdentifier={track} />)
          ) : (
            <Waiting
              preset="sectionWhite"
              tx="video.pending"
              style={[styles.pending, chatEnabled && !isWide && styles.halfWay]}
            />
          )}
          <VideoHeader onPressEnd={onPressEnd} />
          {(!chatEnabled || isWide) && <Controls video={video} chatButton={chatButton} />}
        </View>
        {chatEnabled && (
          <View style={isWide ? styles.chatBeside : styles.chatBelow}>
            <VideoChat
              chatList={video.chatMessages}
              onUserSendMessage={video.sendChatMessage}
              resendMessage={video.resendChatMessage}
              onEndReached={video.getPrevMessagePage}
              setShowChat={video.setChatEnabled}
              setImageIndex={video.openImage}
              setDocument={video.openDocument}
              addMedia={() => video.setImageUploadModalOpen(true)}
            />
          </View>
        )}
      </View>
    </Screen>
  );
});

type ControlsProps = Pick<CallViewProps, "video"> & Pick<VideoActionBarProps, "chatButton">;

const Controls = observer(function Controls({ video, chatButton }: ControlsProps) {
  return (
    <View style={styles.controls}>
      <OwnPicture isEnabled={video.videoEnabled} />
      <VideoActionBar
        isAudioEnabled={video.audioEnabled}
        isVideoEnabled={video.videoEnabled}
        unreadMessagesCount={video.unreadMessagesCount}
        onPressAudio={video.onMuteButtonPress}
        onPressVideo={video.onVideoButtonPress}
        onPressSwitchCamera={video.onFlipButtonPress}
        setShowChat={video.setChatEnabled}
        chatButton={chatButton}
        isChatReady={video.chatConversation !== null}
        isChatShown={video.chatEnabled}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  call: { flex: 1 },
  sideBySide: { flexDirection: "row" },
  remote: { flex: 1 },
  pending: { position: "absolute", top: "25%", width: "75%", alignSelf: "center", textAlign: "center" },
  halfWay: { top: "50%" },
  // A keyboard leaves little to share.
  chatBelow: { flex: 1, minHeight: 240 },
  chatBeside: { width: 400, borderLeftWidth: 1, borderLeftColor: palette.grey4 },
  controls: { position: "absolute", bottom: "3%", width: "95%", alignSelf: "center", rowGap: spacing.xxs },
});
