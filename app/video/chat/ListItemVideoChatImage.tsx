import { StyleSheet } from "react-native";
import { Photo } from "app/components/media/Photo";
import { rounding } from "app/core/theme/rounding";
import { translate } from "app/core/translate";
import { FileFrame, type ListItemFileProps } from "app/video/chat/FileFrame";

export const ListItemVideoChatImage = (props: ListItemFileProps) => (
  <FileFrame {...props} label={translate("chat.picture")} style={styles.thumbnail}>
    <Photo source={{ uri: props.message.media?.mediaUri }} resizeMode="cover" style={styles.picture} />
  </FileFrame>
);

const styles = StyleSheet.create({
  thumbnail: { width: 100, height: 100, borderRadius: rounding.xxs },
  picture: { width: "100%", height: "100%" },
});
