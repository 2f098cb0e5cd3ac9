import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { deployment } from "app/core/config/deployment";
import { color } from "app/core/theme/color";
import { translate } from "app/core/translate";
import { completeLink } from "app/platform/openTextLink";
import { WebView } from "app/platform/webView";

type HtmlPageProps = {
  html: string;
  fadeInAnimation?: boolean;
  showsVerticalScrollIndicator?: boolean;
  style?: StyleProp<ViewStyle>;
};

const META_DATA =
  '<meta name="viewport" content="width=device-width,height=device-height, initial-scale=1,minimum-scale=1  maximum-scale=1, user-scalable=0">';

const fontFace = (file: string, range: string) =>
  `@font-face{font-family:"Lato";font-style:normal;font-weight:400;font-display:swap;src:url(${file}) format("woff2");unicode-range:${range}}`;

const STYLE = `<style>
${fontFace(
  deployment.pageFonts.latinExtended,
  "U+0100-02AF, U+0304, U+0308, U+0329, U+1E00-1E9F, U+1EF2-1EFF, U+2020, U+20A0-20AB, U+20AD-20CF, U+2113, U+2C60-2C7F, U+A720-A7FF",
)}
${fontFace(
  deployment.pageFonts.latin,
  "U+0000-00FF, U+0131, U+0152-0153, U+02BB-02BC, U+02C6, U+02DA, U+02DC, U+0304, U+0308, U+0329, U+2000-206F, U+2074, U+20AC, U+2122, U+2191, U+2193, U+2212, U+2215, U+FEFF, U+FFFD",
)}
body{font-family:"Lato",sans-serif;line-height:1.5}
@keyframes fadeIn{from{opacity:0}to{opacity:1}}
.fade-in-text{animation:fadeIn 2s;line-height:1.75;padding-bottom:20px}
</style>`;

/** The browser's own margin and black text would tell the page apart from the texts around it. */
const LOOK = `<style>body{margin:0;color:${color.text};overflow-wrap:anywhere}body>:first-child{margin-top:0}a{color:${color.link}}img{max-width:100%}</style>`;
const WITHOUT_SCROLL_BAR = "<style>html{scrollbar-width:none}::-webkit-scrollbar{display:none}</style>";

/** A page without an address of its own follows no link that lacks its beginning. */
const completeLinks = (html: string) =>
  html.replace(/(\bhref=["']?)([^"'\s>]+)/gi, (_, start: string, link: string) => start + completeLink(link));

/** A formatted text from a backend. It runs no scripts. The caller gives it a height, since a page tells none. */
export const HtmlPage = ({ html, fadeInAnimation, showsVerticalScrollIndicator = true, style }: HtmlPageProps) => {
  const head = [META_DATA, STYLE, LOOK, showsVerticalScrollIndicator ? "" : WITHOUT_SCROLL_BAR];
  const text = completeLinks(html);
  const body = fadeInAnimation ? `<div class="fade-in-text">${text}</div>` : text;
  return (
    <WebView
      name={translate("content.textPage")}
      html={`<head>${head.join("")}</head><body>${body}</body>`}
      allowScripts={false}
      style={[styles.page, style]}
    />
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.transparent } });
