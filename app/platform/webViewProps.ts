import type { ReactElement, Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type PageRequest = {
  url: string;
  /** Whether a page has been shown before this one, so that it isn't the one that the app asked for. */
  canGoBack: boolean;
};

export type WebViewHandle = { goBack: () => void };

export type WebViewProps = {
  /** What the page is, for screen readers. */
  name: string;
  /** The page's address, or its text. */
  uri?: string;
  html?: string;
  /** Off for texts of the backend: they are read, and their links open outside. */
  allowScripts?: boolean;
  /** Asked before each address; false keeps the page that is shown. */
  shouldLoad?: (request: PageRequest) => boolean;
  onAddress?: (request: PageRequest) => void;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  /** Shown until the first page is there. */
  renderLoading?: () => ReactElement;
  /** Covers what the system would say of a page that couldn't be loaded. A browser doesn't tell of it. */
  renderError?: (tryAgain: () => void) => ReactElement;
  viewRef?: Ref<WebViewHandle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
