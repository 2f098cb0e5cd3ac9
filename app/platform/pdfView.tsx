import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import Pdf from "react-native-pdf";

export type PdfDocumentViewProps = { uri: string; style?: StyleProp<ViewStyle>; onError?: (error: unknown) => void };

export function PdfDocumentView({ uri, style, onError }: PdfDocumentViewProps): ReactNode {
  return <Pdf source={{ uri }} trustAllCerts={false} style={[{ flex: 1 }, style]} onError={onError} />;
}
