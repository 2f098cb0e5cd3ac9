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

/** In a frame, iPhones and iPads show the first page alone, and other phones' browsers nothing. */
const isShownWhole = () => {
  const { maxTouchPoints, pdfViewerEnabled, userAgent } = navigator;
  // An iPad passes for a Mac, which has no touch screen.
  const isApplePhone = /iPhone|iPad/.test(userAgent) || (userAgent.includes("Macintosh") && maxTouchPoints > 1);
  return pdfViewerEnabled && !isApplePhone;
};

export const PdfDocumentView: typeof import("./pdfView").PdfDocumentView = ({ uri, style, onError, renderOpener }) => {
  const [address, setAddress] = useState<string>();
  const reportError = useEffectEvent((error: unknown) => onError?.(error));

  useEffect(() => {
    const document = toOwnAddress(uri);
    document.then(setAddress, (error) => reportError(error));
    return () => {
      document.then(URL.revokeObjectURL, () => undefined);
    };
  }, [uri]);

  if (!address) return null;
  // Opened right at the press: a browser lets no page open a tab later.
  if (!isShownWhole()) return renderOpener(() => window.open(address, "_blank"));
  return <PageFrame name={translate("content.documentPage")} address={address} style={style} testID="pdf" />;
};
