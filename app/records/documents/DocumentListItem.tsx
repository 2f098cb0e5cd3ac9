import { StyleSheet, View } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import { DocumentMediaType } from "app/core/entities/document";
import { labelWith } from "app/core/helpers/labelWith";
import { Icons } from "app/core/icons/Icons";
import { spacing } from "app/core/theme/spacing";
import type { PickedAsset } from "app/platform/pickedMedia";

type DocumentListItemProps = { item: PickedAsset; removeSelectedFile: (file: PickedAsset) => unknown };

const assetIcons: Record<string, Icons> = {
  [DocumentMediaType.DOCX]: Icons.ICON_DOCS,
  [DocumentMediaType.PDF]: Icons.ICON_PDF,
  [DocumentMediaType.PNG]: Icons.ICON_IMAGE,
  [DocumentMediaType.IMAGE_JPG]: Icons.ICON_IMAGE,
  [DocumentMediaType.IMAGE_JPEG]: Icons.ICON_IMAGE,
};

/** A file chosen for upload. */
export const DocumentListItem = ({ item, removeSelectedFile }: DocumentListItemProps) => (
  <View style={styles.row}>
    <Icon icon={assetIcons[item.mimeType] ?? Icons.ICON_FILE} size={36} />
    <Text preset="regularTighter" text={item.name} style={styles.name} />
    <Icon
      icon={Icons.TRASH_CAN_RED}
      size={22}
      accessibilityLabel={labelWith("common.delete", item.name)}
      onPress={() => removeSelectedFile(item)}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", columnGap: spacing.xs },
  name: { flex: 1, minWidth: 0 },
});
