import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { META_DATA_FOR_WEBVIEW, STYLE_FOR_WEBVIEW } from "app/core/constants";
import { color } from "app/core/theme/color";
import { WebView } from "app/platform/webView";

type HtmlPageProps = {
  html: string;
  fadeInAnimation?: boolean;
  showsVerticalScrollIndicator?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The browser's own margin and black text would tell the page apart from the texts around it. */
const LOOK = `<style>body{margin:0;color:${color.text};overflow-wrap:anywhere}body>:first-child{margin-top:0}a{color:${color.link}}img{max-width:100%}</style>`;
const WITHOUT_SCROLL_BAR = "<style>html{scrollbar-width:none}::-webkit-scrollbar{display:none}</style>";

/** A formatted text from a backend. It runs no scripts. The caller gives it a height, since a page tells none. */
export const HtmlPage = ({ html, fadeInAnimation, showsVerticalScrollIndicator = true, style }: HtmlPageProps) => {
  const head = [META_DATA_FOR_WEBVIEW, STYLE_FOR_WEBVIEW, LOOK, showsVerticalScrollIndicator ? "" : WITHOUT_SCROLL_BAR];
  const body = fadeInAnimation ? `<div class="fade-in-text">${html}</div>` : html;
  return (
    <WebView
      html={`<head>${head.join("")}</head><body>${body}</body>`}
      allowScripts={false}
      style={[styles.page, style]}
    />
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.transparent } });
