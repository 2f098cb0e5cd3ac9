import { uuid } from "expo";
import { type ReactElement, type ReactNode, useEffect, useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import ReactNativeBlobUtil from "react-native-blob-util";
import Pdf from "react-native-pdf";

export type PdfDocumentViewProps = {
  uri: string;
  style?: StyleProp<ViewStyle>;
  onError?: (error: unknown) => void;
  /** Stands in the document's place in browsers that show all of it only in a tab of its own. */
  renderOpener: (open: () => void) => ReactElement;
};

const { fs } = ReactNativeBlobUtil;

/** In the phone's cache. The library copies there what it shows, and leaves it. */
const FOLDER = "opened";

const remove = (path: string) => fs.unlink(`${fs.dirs.CacheDir}/${path}`).catch(() => undefined);

// The app may have been ended with a document open.
remove(FOLDER);

export function PdfDocumentView({ uri, style, onError }: PdfDocumentViewProps): ReactNode {
  const [copy] = useState(() => `${FOLDER}/${uuid.v4()}.pdf`);
  useEffect(
    () => () => {
      remove(copy);
    },
    [copy],
  );
  return (
    <Pdf source={{ uri, cacheFileName: copy }} trustAllCerts={false} style={[{ flex: 1 }, style]} onError={onError} />
  );
}
