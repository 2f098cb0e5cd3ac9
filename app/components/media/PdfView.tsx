import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { Text } from "app/components/texts/Text";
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
    <View accessibilityIgnoresInvertColors collapsable={false} style={styles.area}>
      {failedUrl === url ? (
        <FailedLoad tx="content.fileFailed" onRetry={() => setFailedUrl(undefined)} style={styles.notice} />
      ) : (
        <PdfDocumentView
          uri={url}
          style={styles.document}
          onError={fail}
          renderOpener={(open) => (
            <View style={[styles.notice, styles.opener]}>
              <Text preset="regularTighter" tx="content.opensInTab" style={styles.reason} />
              <Button tx="content.openDocument" onPress={open} />
            </View>
          )}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: "center" },
  notice: { padding: spacing.s },
  opener: { gap: spacing.s, width: "100%", maxWidth: 400 },
  reason: { textAlign: "center" },
  document: { flex: 1, width: SCREEN_WIDTH, height: SCREEN_HEIGHT, maxWidth: "100%", backgroundColor: palette.white },
});
