import type { ReactNode } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { Text } from "app/components/texts/Text";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { translate } from "app/core/translate";
import type { ChatMessage } from "app/video/ChatMessage";
import { ChatMessageStatus } from "app/video/callAndChat";

export type ListItemFileProps = {
  message: ChatMessage;
  isMessageSendByUser: boolean;
  onPress: () => unknown;
};

type FileFrameProps = ListItemFileProps & {
  /** For screen readers. */
  label: string;
  style: ViewStyle;
  children: ReactNode;
};

/** A file of the chat, which shows whether it is on its way or got lost. */
export const FileFrame = ({ message, isMessageSendByUser, onPress, label, style, children }: FileFrameProps) => {
  const isSending = message.status === ChatMessageStatus.SENDING;
  const hasFailed = message.status === ChatMessageStatus.FAILED;
  return (
    <Touchable
      accessibilityLabel={hasFailed ? `${label} ${translate("chat.resendPrompt")}` : label}
      aria-busy={isSending}
      style={[
        styles.frame,
        style,
        isMessageSendByUser && styles.own,
        isSending && styles.sending,
        hasFailed && styles.failed,
      ]}
      onPress={onPress}
    >
      {children}
      {hasFailed && (
        <View style={styles.veil}>
          <Text preset="smallerMinusWhite" tx="chat.resendPrompt" style={styles.prompt} />
        </View>
      )}
    </Touchable>
  );
};

const styles = StyleSheet.create({
  frame: { alignSelf: "flex-start", overflow: "hidden" },
  own: { alignSelf: "flex-end" },
  sending: { opacity: 0.25 },
  failed: { borderWidth: 1, borderColor: color.error },
  veil: { ...StyleSheet.absoluteFill, justifyContent: "center", backgroundColor: palette.almostBlack },
  prompt: { textAlign: "center" },
});
