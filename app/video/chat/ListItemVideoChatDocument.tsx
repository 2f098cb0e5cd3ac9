import { StyleSheet } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { FileFrame, type ListItemFileProps } from "app/video/chat/FileFrame";

const LONGEST_NAME = 30;

const shorten = (name: string) => (name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME)}...` : name);

export const ListItemVideoChatDocument = (props: ListItemFileProps) => (
  <FileFrame {...props} label={props.message.message} style={styles.bubble}>
    <Icon icon={Icons.FILE} size={18} />
    <Text preset="smallTighter" text={shorten(props.message.message)} style={styles.name} />
  </FileFrame>
);

const styles = StyleSheet.create({
  bubble: {
    flexDirection: "row",
    alignItems: "center",
    columnGap: spacing.xxs,
    minWidth: 240,
    maxWidth: "100%",
    padding: spacing.xs,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: color.text,
  },
  name: { flexShrink: 1 },
});
