import { useEffect, useEffectEvent, useState } from "react";
import { translate } from "app/core/translate";
import { PageFrame } from "app/platform/browser/PageFrame";

/** Browsers show no data address as a page, so the content gets an address of this page's own. */
const toOwnAddress = async (uri: string) => {
  const response = await fetch(uri, { cache: "no-store" });
  if (!response.ok) throw new Error(`The document's server answered ${response.status}`);
  const content = await response.blob();
  if (!content.type.includes("pdf")) throw new Error(`${content.type} is no PDF`);
  return URL.createObjectURL(content);
};

export const PdfDocumentView: typeof import("./pdfView").PdfDocumentView = ({ uri, style, onError }) => {
  const [address, setAddress] = useState<string>();
  const reportError = useEffectEvent((error: unknown) => onError?.(error));

  useEffect(() => {
    const document = toOwnAddress(uri);
    document.then(setAddress, (error) => reportError(error));
    return () => {
      document.then(URL.revokeObjectURL, () => undefined);
    };
  }, [uri]);

  return address ? (
    <PageFrame name={translate("content.documentPage")} address={address} style={style} testID="pdf" />
  ) : null;
};
