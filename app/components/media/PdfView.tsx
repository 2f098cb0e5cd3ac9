import { StyleSheet, View } from "react-native";
import { consoleDev } from "app/core/helpers/consoleDev";
import { SCREEN_HEIGHT, SCREEN_WIDTH } from "app/core/theme/metrics";
import { palette } from "app/core/theme/palette";
import { PdfDocumentView } from "app/platform/pdfView";

type PdfViewProps = { url: string };

const reportError = (error: unknown) => consoleDev("PdfView Error", error);

export const PdfView = ({ url }: PdfViewProps) => (
  <View style={styles.area}>
    <PdfDocumentView uri={url} style={styles.document} onError={reportError} />
  </View>
);

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: "center" },
  document: { flex: 1, width: SCREEN_WIDTH, height: SCREEN_HEIGHT, maxWidth: "100%", backgroundColor: palette.white },
});
