import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { consoleDev } from "app/core/helpers/consoleDev";
import { SCREEN_HEIGHT, SCREEN_WIDTH } from "app/core/theme/metrics";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import { PdfDocumentView } from "app/platform/pdfView";

type PdfViewProps = { url: string };

export const PdfView = ({ url }: PdfViewProps) => {
  const [failedUrl, setFailedUrl] = useState<string>();
  const fail = (error: unknown) => {
    consoleDev("PdfView Error", error);
    setFailedUrl(url);
  };
  return (
    <View style={styles.area}>
      {failedUrl === url ? (
        <FailedLoad tx="content.fileFailed" onRetry={() => setFailedUrl(undefined)} style={styles.notice} />
      ) : (
        <PdfDocumentView uri={url} style={styles.document} onError={fail} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: "center" },
  notice: { padding: spacing.s },
  document: { flex: 1, width: SCREEN_WIDTH, height: SCREEN_HEIGHT, maxWidth: "100%", backgroundColor: palette.white },
});
