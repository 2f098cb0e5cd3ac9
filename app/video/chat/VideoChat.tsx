import { observer } from "mobx-react-lite";
import { useEffect, useRef } from "react";
import { Keyboard, StyleSheet, View, type ViewInstance } from "react-native";
import { ControlledTextField } from "app/components/fields/ControlledTextField";
import { requiredRuleBasic } from "app/components/fields/validationRules";
import { Icon } from "app/components/media/Icon";
import { Spinner } from "app/components/screen/Spinner";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import type { DocumentFile } from "app/core/entities/document";
import { useAppForm } from "app/core/helpers/useAppForm";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { isWeb } from "app/platform/flags";
import { moveFocus } from "app/platform/moveFocus";
import type { ChatMessage } from "app/video/ChatMessage";
import { ChatMessageStatus } from "app/video/callAndChat";
import { isDocument, isImage } from "app/video/chat/fileKind";
import { ListItemVideoChat } from "app/video/chat/ListItemVideoChat";
import { MessageList } from "app/video/chat/MessageList";
import { toDocumentFile } from "app/video/chat/toDocumentFile";

type VideoChatProps = {
  /** The newest first. */
  chatList: readonly ChatMessage[];
  onUserSendMessage: (text: string) => unknown;
  resendMessage: (message: ChatMessage) => unknown;
  setImageIndex: (index: number) => unknown;
  setDocument: (document: DocumentFile) => unknown;
  onEndReached: () => unknown;
  setShowChat: (isShown: boolean) => void;
  addMedia: () => void;
};

/** What the patient and the doctor write and send each other during the visit. */
export const VideoChat = observer(function VideoChat({
  chatList,
  onUserSendMessage,
  resendMessage,
  setImageIndex,
  setDocument,
  onEndReached,
  setShowChat,
  addMedia,
}: VideoChatProps) {
  const { chatLoading } = useStores().stores.appStore;
  const { control, handleSubmit, reset, setFocus } = useAppForm({ defaultValues: { message: "" } });

  const closeButton = useRef<ViewInstance>(null);
  // What has opened the chat may be gone.
  useEffect(() => moveFocus(closeButton.current), []);
  const [newest] = chatList;
  const justWritten = newest?.status === ChatMessageStatus.SENDING ? newest.id : undefined;

  const send = handleSubmit(({ message }) => {
    onUserSendMessage(message);
    reset();
    // A browser moves the focus to the pressed button.
    if (isWeb) setFocus("message");
  });
  const close = () => {
    Keyboard.dismiss();
    setShowChat(false);
  };
  const onPressChatMessage = (message: ChatMessage) => {
    if (message.status === ChatMessageStatus.FAILED) return resendMessage(message);
    if (isImage(message)) return setImageIndex(message.index);
    return isDocument(message) ? setDocument(toDocumentFile(message)) : undefined;
  };
  return (
    <View style={styles.panel}>
      <View style={styles.title}>
        <Heading preset="smallSectionBold" tx="video.chat" />
        <Icon
          icon={Icons.CROSS_VIDEOCONSULTATION}
          size={18}
          ref={closeButton}
          accessibilityLabel={translate("chat.close")}
          onPress={close}
        />
      </View>
      <MessageList justWritten={justWritten} isLoading={chatLoading} getOlder={onEndReached}>
        {[...chatList].reverse().map((message) => (
          <ListItemVideoChat key={message.id} chatMessage={message} onPressChatMessage={onPressChatMessage} />
        ))}
        {chatList.length === 0 && !chatLoading && <Text preset="smallGray" tx="chat.empty" style={styles.empty} />}
        {chatLoading && <Spinner size="small" />}
      </MessageList>
      <View style={styles.entry}>
        <Icon icon={Icons.ADD} size={16} accessibilityLabel={translate("content.addFile")} onPress={addMedia} />
        <ControlledTextField
          control={control}
          name="message"
          rules={requiredRuleBasic}
          showError={false}
          placeholderTx="chat.write"
          withFloatingPlaceholder={false}
          autoCorrect
          returnKeyType="done"
          containerStyle={styles.field}
        />
        <Icon
          icon={Icons.SEND}
          size={20}
          accessibilityLabel={translate("chat.send")}
          disabled={chatLoading}
          containerStyle={chatLoading && styles.disabled}
          onPress={send}
        />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: color.background },
  title: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingVertical: spacing.xxs,
    paddingHorizontal: spacing.s,
    borderBottomWidth: 1,
    borderBottomColor: palette.lightPink,
  },
  empty: { textAlign: "center" },
  entry: { flexDirection: "row", alignItems: "center", columnGap: spacing.s, padding: spacing.s, paddingTop: 0 },
  field: { flex: 1, marginBottom: 0 },
  disabled: { opacity: 0.5 },
});
