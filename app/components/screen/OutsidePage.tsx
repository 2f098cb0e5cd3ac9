import { type ReactNode, useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { BackButton } from "app/components/screen/BackButton";
import { Header } from "app/components/screen/Header";
import { Loading } from "app/components/screen/Loading";
import { Screen } from "app/components/screen/Screen";
import { Heading } from "app/components/texts/Heading";
import { Icons } from "app/core/icons/Icons";
import { goBack } from "app/core/navigation/navigationService";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";
import { WebView, type WebViewProps } from "app/platform/webView";

type OutsidePageProps = Pick<
  WebViewProps,
  "uri" | "html" | "shouldLoad" | "onAddress" | "onLoadEnd" | "viewRef" | "testID"
> & {
  titleTx?: TxKey;
  /** What the page is, for screen readers, where the title doesn't say so. */
  nameTx?: TxKey;
  /** A way back of its own. */
  onLeave?: () => void;
  /** Of the page, to which the header then belongs. */
  backgroundColor?: string;
  /** Stands between the header and the page. */
  children?: ReactNode;
};

/** Some pages never say that they are there. */
const LONGEST_LOAD = 3000;

/**
 * A page of somebody else, on which patients do one thing for the app: pay, confirm who they are. Its addresses tell
 * what has come of it, before they are loaded or once they are shown. Without a page yet it shows that one is coming.
 */
export const OutsidePage = ({
  titleTx,
  nameTx = titleTx,
  onLeave,
  backgroundColor,
  children,
  ...page
}: OutsidePageProps) => {
  const [isLoadingNext, setIsLoadingNext] = useState(false);
  const hasPage = useRef(false);

  useEffect(() => {
    if (!isLoadingNext) return;
    const timer = setTimeout(() => setIsLoadingNext(false), LONGEST_LOAD);
    return () => clearTimeout(timer);
  }, [isLoadingNext]);

  return (
    <Screen preset="fixed" backgroundColor={backgroundColor}>
      {onLeave && <BackButton onPress={onLeave} />}
      <Header
        preset="border"
        headerTx={titleTx}
        leftIcon={Icons.BACK}
        leftIconSize={20}
        onLeftPress={onLeave ?? goBack}
        style={styles.header}
        backgroundStyle={backgroundColor !== undefined && { backgroundColor }}
      />
      {!titleTx && <Heading isHidden level={1} tx={nameTx} />}
      {children}
      <View style={styles.page}>
        <Loading isLoading={isLoadingNext} />
        {page.uri || page.html ? (
          <WebView
            {...page}
            name={translate(nameTx)}
            onLoadStart={() => setIsLoadingNext(hasPage.current)}
            onLoadEnd={() => {
              hasPage.current = true;
              setIsLoadingNext(false);
              page.onLoadEnd?.();
            }}
            renderLoading={() => <Loading isLoading />}
            renderError={(tryAgain) => (
              <FailedLoad tx="overlays.loadingFailed" onRetry={tryAgain} style={styles.failure} />
            )}
            style={styles.page}
          />
        ) : (
          <Loading isLoading />
        )}
      </View>
    </Screen>
  );
};

const styles = StyleSheet.create({
  header: { marginHorizontal: spacing.s },
  page: { flex: 1 },
  failure: {
    ...StyleSheet.absoluteFill,
    justifyContent: "center",
    paddingHorizontal: spacing.s,
    backgroundColor: color.background,
  },
});
