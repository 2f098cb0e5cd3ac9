import { StyleSheet, View } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { Icon } from "app/components/media/Icon";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { rounding } from "app/core/theme/rounding";
import { spacing } from "app/core/theme/spacing";

/** Takes a photo that is there already. */
export const FileUploader = ({ selectFile }: { selectFile: () => unknown }) => (
  <View style={styles.uploader}>
    <Heading preset="bold" tx="kelvoro.instructions.uploadPhoto" />
    <Text preset="small" tx="kelvoro.instructions.fileExtension" style={styles.centred} />
    <Touchable style={styles.area} onPress={selectFile}>
      <Icon icon={Icons.UPLOAD_ARROW} size={58} />
      <Text preset="regularTighter" tx="kelvoro.instructions.selectFile" />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  uploader: { alignItems: "center", gap: spacing.xxs },
  centred: { textAlign: "center" },
  area: {
    width: "100%",
    maxWidth: 350,
    minHeight: 175,
    alignItems: "center",
    justifyContent: "center",
    gap: spacing.xxs,
    borderWidth: 1,
    borderStyle: "dashed",
    borderRadius: rounding.xs,
    borderColor: color.primary,
  },
});
