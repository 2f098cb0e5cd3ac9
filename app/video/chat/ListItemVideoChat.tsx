import { StyleSheet, View } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { Text } from "app/components/texts/Text";
import { calculateDifferenceInDays, formatDate } from "app/core/helpers/dates";
import { color } from "app/core/theme/color";
import { slanted } from "app/core/theme/slanted";
import { spacing } from "app/core/theme/spacing";
import { typography } from "app/core/theme/typography";
import type { ChatMessage } from "app/video/ChatMessage";
import { AuthorType, ChatMessageStatus } from "app/video/callAndChat";
import { isDocument, isImage } from "app/video/chat/fileKind";
import { ListItemVideoChatDocument } from "app/video/chat/ListItemVideoChatDocument";
import { ListItemVideoChatImage } from "app/video/chat/ListItemVideoChatImage";

type ListItemVideoChatProps = {
  chatMessage: ChatMessage;
  onPressChatMessage: (message: ChatMessage) => unknown;
};

const getTime = (date: Date) =>
  formatDate(date, calculateDifferenceInDays({ dateRight: date }) < 1 ? "kk:mm" : "dd/MM kk:mm");

export const ListItemVideoChat = ({ chatMessage, onPressChatMessage }: ListItemVideoChatProps) => {
  const { author, authorType, date, message } = chatMessage;
  if (authorType === AuthorType.SYSTEM) {
    return (
      <View style={[styles.line, styles.centred]}>
        <Text preset="smallTighter" text={message} style={styles.note} />
        <Time date={date} />
      </View>
    );
  }
  const isOwn = authorType === AuthorType.USER;
  return (
    <View>
      <View style={[styles.line, isOwn && styles.atEnd]}>
        <Text preset="smallBold" text={author} style={styles.author} />
        <Time date={date} />
      </View>
      <Body message={chatMessage} isOwn={isOwn} onPress={() => onPressChatMessage(chatMessage)} />
    </View>
  );
};

const Time = ({ date }: { date: Date }) => <Text preset="smallerMinus" text={getTime(date)} style={styles.time} />;

type BodyProps = { message: ChatMessage; isOwn: boolean; onPress: () => unknown };

const Body = ({ message, isOwn, onPress }: BodyProps) => {
  if (isImage(message))
    return <ListItemVideoChatImage message={message} isMessageSendByUser={isOwn} onPress={onPress} />;
  if (isDocument(message)) {
    return <ListItemVideoChatDocument message={message} isMessageSendByUser={isOwn} onPress={onPress} />;
  }
  if (message.status === ChatMessageStatus.FAILED) {
    return (
      <Touchable style={styles.failed} onPress={onPress}>
        <Text preset="smallTighter" text={message.message} style={[styles.own, styles.error]} />
        <Text preset="smallerMinus" tx="chat.resendPrompt" style={styles.error} />
      </Touchable>
    );
  }
  const isSending = message.status === ChatMessageStatus.SENDING;
  return (
    <Text preset="smallTighter" text={message.message} style={[isOwn && styles.own, isSending && styles.sending]} />
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: spacing.xxs },
  centred: { justifyContent: "center" },
  atEnd: { justifyContent: "flex-end" },
  note: { ...slanted(typography.italic), textAlign: "center" },
  author: { color: color.primary },
  time: { color: color.border },
  own: { textAlign: "right" },
  sending: { color: color.dim },
  failed: { alignItems: "flex-end" },
  error: { color: color.error },
});
