import { StyleSheet, View } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import { type DocumentFile, DocumentMediaType } from "app/core/entities/document";
import { Icons } from "app/core/icons/Icons";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";

type ListDocumentPdfProps<File> = {
  documentFiles: File[];
  onPressItem: (file: File) => unknown;
};

const getIcon = (mediaType?: DocumentMediaType) => {
  if (mediaType?.includes("image")) return Icons.ICON_IMAGE;
  return mediaType === DocumentMediaType.DOCX ? Icons.ICON_DOCS : Icons.ICON_PDF;
};

/** A record's files as links. */
export const ListDocumentPdf = <File extends Pick<DocumentFile, "fileId"> & Partial<DocumentFile>>({
  documentFiles,
  onPressItem,
}: ListDocumentPdfProps<File>) => (
  <View>
    {documentFiles.map((file, index) => (
      <Touchable
        // biome-ignore lint/suspicious/noArrayIndexKey: two files of a record may have the same name
        key={index}
        accessibilityRole="link"
        style={[styles.item, index > 0 && styles.rule]}
        onPress={() => onPressItem(file)}
      >
        <Icon icon={getIcon(file.mediaType)} size={28} />
        <Text preset="linkColored" text={file.fileId} style={styles.name} />
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  item: { flexDirection: "row", alignItems: "center", columnGap: spacing.xxs, paddingVertical: spacing.xxs },
  rule: { borderTopWidth: 1, borderTopColor: palette.lightPink },
  name: { flex: 1, minWidth: 0, lineHeight: 24 },
});
