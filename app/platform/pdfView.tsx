import { uuid } from "expo";
import { type ReactElement, type ReactNode, useEffect, useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import Pdf from "react-native-pdf";
import { COPIES, removeCopy } from "app/platform/fileCopies";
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
  return (
    <Pdf
      source={{ uri, cacheFileName: copy }}
      trustAllCerts={false}
      style={[{ flex: 1 }, style]}
      onError={onError}
      onPressLink={openTextLink}
    />
  );
}
