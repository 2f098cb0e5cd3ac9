import { uuid } from "expo";
import { type ReactElement, type ReactNode, useEffect, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import Pdf from "react-native-pdf";
import { translate } from "app/core/translate";
import { COPIES, removeCopy } from "app/platform/fileCopies";
import { isAndroid } from "app/platform/flags";
import { openTextLink } from "app/platform/openTextLink";

export type PdfDocumentViewProps = {
  uri: string;
  style?: StyleProp<ViewStyle>;
  onError?: (error: unknown) => void;
  /** Stands in the document's place in browsers that show all of it only in a tab of its own. */
  renderOpener: (open: () => void) => ReactElement;
};

export function PdfDocumentView({ uri, style, onError }: PdfDocumentViewProps): ReactNode {
  // The library copies what it shows, and leaves it.
  const [copy] = useState(() => `${COPIES}/${uuid.v4()}.pdf`);
  useEffect(
    () => () => {
      removeCopy(copy);
    },
    [copy],
  );
  const room = [{ flex: 1 }, style];
  const document = (
    <Pdf
      source={{ uri, cacheFileName: copy }}
      trustAllCerts={false}
      style={room}
      onError={onError}
      onPressLink={openTextLink}
    />
  );
  if (!isAndroid) return document;
  // There it is drawn as pictures, without a word. Whoever feels for the text finds this wherever they touch.
  return (
    <View accessible accessibilityLabel={translate("content.notReadAloud")} style={room}>
      {document}
    </View>
  );
}
