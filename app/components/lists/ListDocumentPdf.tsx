import { StyleSheet, View } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { Text } from "app/components/texts/Text";
import type { DocumentFile } from "app/core/entities/document";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";

type ListDocumentPdfProps = {
  documentFiles: Pick<DocumentFile, "fileId">[];
  onPressItem: (fileId: string) => unknown;
};

/** A record's PDF files as links. */
export const ListDocumentPdf = ({ documentFiles, onPressItem }: ListDocumentPdfProps) => (
  <View>
    {documentFiles.map(({ fileId }, index) => (
      <Touchable
        key={fileId}
        accessibilityRole="link"
        style={[styles.item, index > 0 && styles.rule]}
        onPress={() => onPressItem(fileId)}
      >
        <Text preset="linkColored" text={fileId} />
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  item: { paddingVertical: spacing.xxs },
  rule: { borderTopWidth: 1, borderTopColor: palette.lightPink },
});
