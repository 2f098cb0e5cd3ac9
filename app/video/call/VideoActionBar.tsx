import type { Ref } from "react";
import { StyleSheet, useWindowDimensions, View, type ViewInstance } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { Icon } from "app/components/media/Icon";
import { Announcement } from "app/components/texts/Announcement";
import { Text } from "app/components/texts/Text";
import { trackEvent } from "app/core/analytics";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { rounding } from "app/core/theme/rounding";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";

export type VideoActionBarProps = {
  isAudioEnabled: boolean;
  isVideoEnabled: boolean;
  unreadMessagesCount: number;
  onPressAudio: () => unknown;
  onPressVideo: () => unknown;
  onPressSwitchCamera: () => unknown;
  setShowChat: (isShown: boolean) => void;
  chatButton: Ref<ViewInstance>;
  isChatReady: boolean;
  /** Beside the buttons. */
  isChatShown: boolean;
};

/** What the patient can do while seeing the doctor. */
export const VideoActionBar = ({
  isAudioEnabled,
  isVideoEnabled,
  unreadMessagesCount,
  onPressAudio,
  onPressVideo,
  onPressSwitchCamera,
  setShowChat,
  chatButton,
  isChatReady,
  isChatShown,
}: VideoActionBarProps) => {
  const openChat = () => {
    setShowChat(true);
    trackEvent("video_call_open_chat");
  };
  return (
    <View style={styles.bar}>
      {!isAudioEnabled && (
        <View style={styles.notice}>
          <Icon icon={Icons.INFO_WHITE} size={16} />
          <Announcement preset="smallWhite" tx="video.microphoneMuted" style={styles.noticeText} />
        </View>
      )}
      <View style={styles.buttons}>
        <CallButton
          icon={isAudioEnabled ? Icons.MICROPHONE : Icons.MICROPHONE_OFF}
          tx={isAudioEnabled ? "video.muteMicrophone" : "video.unmuteMicrophone"}
          onPress={onPressAudio}
        />
        <CallButton
          icon={isVideoEnabled ? Icons.WEBCAM_VIDEOCONSULTATION : Icons.WEBCAM_VIDEOCONSULTATION_OFF}
          tx={isVideoEnabled ? "video.muteCamera" : "video.unmuteCamera"}
          onPress={onPressVideo}
        />
        <CallButton
          icon={Icons.SWITCH_CAMERA_VIDEOCONSULTATION}
          tx="video.rotateCamera"
          onPress={onPressSwitchCamera}
        />
        {!isChatShown && (
          <CallButton
            ref={chatButton}
            icon={Icons.CHAT_VIDEOCONSULTATION}
            tx="video.chat"
            count={unreadMessagesCount}
            isWaiting={!isChatReady}
            onPress={openChat}
          />
        )}
      </View>
    </View>
  );
};

type CallButtonProps = {
  ref?: Ref<ViewInstance>;
  icon: Icons;
  tx: TxKey;
  count?: number;
  isWaiting?: boolean;
  onPress: () => unknown;
};

/** Of the longest word under a button. */
const WORD_WIDTH = 60;
const BUTTONS = 4;

const CallButton = ({ ref, icon, tx, count = 0, isWaiting = false, onPress }: CallButtonProps) => {
  const { width } = useWindowDimensions();
  const label = translate(tx);
  return (
    <Touchable
      ref={ref}
      accessibilityLabel={count > 0 ? translate("video.unread", { label, count }) : label}
      aria-busy={isWaiting}
      style={[styles.button, isWaiting && styles.waiting]}
      onPress={onPress}
    >
      <Icon icon={icon} size={56} />
      <Text
        preset="smallerMinusWhite"
        text={label}
        // Letters grow as long as a word fits under its button.
        maxFontSizeMultiplier={Math.max(1, width / BUTTONS / WORD_WIDTH)}
        style={styles.label}
      />
      {count > 0 && (
        <View style={styles.badge}>
          <Text preset="tinyExtraWhite" maxFontSizeMultiplier={1.2} text={String(count)} />
        </View>
      )}
    </Touchable>
  );
};

const BADGE = 22;

const styles = StyleSheet.create({
  bar: {
    width: "100%",
    maxWidth: 480,
    alignSelf: "center",
    gap: spacing.xs,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.xxxs,
    borderRadius: rounding.s,
    backgroundColor: color.videoActionBar,
  },
  notice: { flexDirection: "row", alignItems: "center", justifyContent: "center", columnGap: spacing.xxs },
  noticeText: { flexShrink: 1 },
  buttons: { flexDirection: "row", alignItems: "flex-start" },
  button: { flex: 1, alignItems: "center", rowGap: spacing.xxxs },
  waiting: { opacity: 0.4 },
  badge: {
    position: "absolute",
    top: -spacing.xxxs,
    left: "50%",
    marginLeft: spacing.xs,
    minWidth: BADGE,
    minHeight: BADGE,
    paddingHorizontal: spacing.xxxs,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: rounding.xxxl,
    backgroundColor: palette.redDark,
  },
  label: { textAlign: "center" },
});
