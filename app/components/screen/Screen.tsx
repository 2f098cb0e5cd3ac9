import { type ReactNode, type Ref, useCallback, useImperativeHandle, useLayoutEffect, useRef } from "react";
import {
  KeyboardAvoidingView,
  type KeyboardAvoidingViewProps,
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewInstance,
  type ViewStyle,
} from "react-native";
import { MoreBelow } from "app/components/lists/MoreBelow";
import { Header, type HeaderProps } from "app/components/screen/Header";
import { PullToRefresh } from "app/components/screen/PullToRefresh";
import { column, wideColumn } from "app/components/screen/pageContent";
import { ShowInPage } from "app/components/screen/ShowInPage";
import { SystemBar } from "app/components/screen/SystemBar";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { type SafeAreaEdge, useSafeAreaInsetsStyle } from "app/core/useSafeAreaInsetsStyle";
import { isIOS } from "app/platform/flags";
import { pauseInput } from "app/platform/pauseInput";
import { scrollWithKeys } from "app/platform/scrollWithKeys";

export type HeaderOptions = Pick<
  HeaderProps,
  | "headerText"
  | "headerTx"
  | "fixed"
  | "onLeftPress"
  | "rightIcon"
  | "rightText"
  | "rightButtonHidden"
  | "onRightPress"
  | "customRightComponent"
  | "numberOfLines"
> & { headerPreset?: HeaderProps["preset"]; hideBackIcon?: boolean; headerStyle?: HeaderProps["style"] };

export type ScreenProps = Pick<ScrollViewProps, "keyboardShouldPersistTaps" | "nestedScrollEnabled" | "onScroll"> & {
  preset?: "fixed" | "scroll";
  headerOptions?: HeaderOptions;
  /** In a wide window, what it shows stands side by side. */
  isWide?: boolean;
  /** Of the whole frame. Phones draw apps under their navigation bar, where nothing can be pressed. */
  safeAreaEdges?: SafeAreaEdge[];
  /** The header takes the top inset, so the content need not. */
  unsafe?: boolean;
  backgroundColor?: string;
  /** The background is dark, so the signs of the system's bar are light. */
  isDark?: boolean;
  behavior?: KeyboardAvoidingViewProps["behavior"];
  keyboardOffset?: number;
  /** False lets the keyboard lie over the content. */
  avoidsKeyboard?: boolean;
  style?: StyleProp<ViewStyle>;
  scrollRef?: Ref<ScrollViewInstance>;
  onRefresh?: () => unknown;
  refreshing?: boolean;
  childContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  /** Stays below the content, in reach however long that is. */
  footer?: ReactNode;
  /** Most come for it, so it follows the title at once and not all that can be read or chosen. It stands where it does. */
  isFooterFirst?: boolean;
  /** Of what a browser's page has floating over its end, so that it covers neither the last lines nor what has the focus. */
  floatingHeight?: number;
  /** The page must be read to its end, such as to a button there: an arrow tells that it goes on. */
  endMatters?: boolean;
  /** What the page holds is on its way, so nothing on it can be changed. */
  isSending?: boolean;
  children?: ReactNode;
};

const presets = {
  fixed: StyleSheet.create({
    // It gives way to a footer.
    inner: { height: "100%", flexShrink: 1, width: "100%", justifyContent: "flex-start", alignItems: "stretch" },
  }),
  scroll: StyleSheet.create({
    outer: { flex: 1, height: "100%", backgroundColor: color.background },
    inner: { justifyContent: "flex-start", alignItems: "stretch" },
  }),
};

const isNonScrolling = (preset?: string) => !preset || !(preset in presets) || preset === "fixed";

/** The frame of every screen: background, status bar, header, and content clear of the keyboard and the notch. */
export const Screen = (props: ScreenProps) => {
  const {
    preset,
    headerOptions,
    isWide = false,
    safeAreaEdges = ["bottom"],
    backgroundColor = color.background,
    isDark = false,
    behavior = isIOS ? "padding" : "height",
    keyboardOffset = 0,
    avoidsKeyboard = true,
    footer,
    isFooterFirst = false,
    testID,
  } = props;
  const insets = useSafeAreaInsetsStyle(safeAreaEdges);
  const Content = isNonScrolling(preset) ? FixedContent : ScrollingContent;
  return (
    <View testID={testID} style={[styles.fill, { backgroundColor }, insets]}>
      {headerOptions && <ScreenHeader {...headerOptions} backgroundStyle={isWide ? wideColumn : column} />}
      <SystemBar isLight={isDark} />
      <KeyboardAvoidingView
        behavior={behavior}
        enabled={avoidsKeyboard}
        keyboardVerticalOffset={keyboardOffset}
        style={[styles.fill, isFooterFirst && styles.fromEnd, { backgroundColor }]}
      >
        {isFooterFirst && <View style={styles.above}>{footer}</View>}
        <Content {...props} />
        {!isFooterFirst && footer}
      </KeyboardAvoidingView>
    </View>
  );
};

const ScreenHeader = ({
  headerPreset = "border",
  hideBackIcon,
  headerStyle,
  ...header
}: HeaderOptions & Pick<HeaderProps, "backgroundStyle">) => (
  <Header
    {...header}
    preset={headerPreset}
    leftIcon={hideBackIcon ? undefined : Icons.BACK}
    leftIconSize={20}
    style={[headerPreset === "border" && styles.header, headerStyle]}
  />
);

/** So that what it belongs to can be seen, too. */
const ROOM_ABOVE = 100;

const useTopInset = (unsafe?: boolean) => useSafeAreaInsetsStyle(unsafe ? [] : ["top"]);

const FixedContent = ({ unsafe, style, children }: ScreenProps) => {
  const topInset = useTopInset(unsafe);
  return <View style={[presets.fixed.inner, style, topInset]}>{children}</View>;
};

const ScrollingContent = ({
  unsafe,
  isWide,
  backgroundColor,
  style,
  children,
  scrollRef,
  onScroll,
  onRefresh,
  refreshing,
  childContainerStyle,
  keyboardShouldPersistTaps = "handled",
  nestedScrollEnabled,
  endMatters = false,
  floatingHeight,
  isSending,
}: ScreenProps) => {
  const topInset = useTopInset(unsafe);
  const roomAtEnd = floatingHeight !== undefined && { paddingBottom: floatingHeight };
  // What has the focus stays clear of the edges, a field with the name over its frame.
  const focusRoom = { scrollPaddingTop: spacing.s, scrollPaddingBottom: floatingHeight ?? 0 } as ViewStyle;
  const background = backgroundColor !== undefined && { backgroundColor };
  const scroll = useRef<ScrollViewInstance>(null);
  useImperativeHandle(scrollRef, () => scroll.current as ScrollViewInstance, []);
  const showInPage = useCallback((part: ViewInstance | null) => {
    const page = scroll.current?.getInnerViewRef();
    if (page) part?.measureLayout(page, (_left, top) => scroll.current?.scrollTo({ y: top - ROOM_ABOVE }));
  }, []);
  useLayoutEffect(() => (isSending ? pauseInput(scroll.current) : undefined), [isSending]);
  const content = (
    <ScrollView
      ref={scroll}
      style={[presets.scroll.outer, background, focusRoom]}
      contentContainerStyle={[presets.scroll.inner, roomAtEnd, style]}
      keyboardShouldPersistTaps={keyboardShouldPersistTaps}
      nestedScrollEnabled={nestedScrollEnabled}
      onScroll={onScroll}
      onContentSizeChange={() => scrollWithKeys(scroll.current)}
      scrollEventThrottle={16}
      refreshControl={onRefresh && <PullToRefresh refreshing={refreshing} onRefresh={onRefresh} />}
    >
      <View style={[!isWide && column, childContainerStyle, isSending && styles.sending]}>{children}</View>
    </ScrollView>
  );
  return (
    <View style={[presets.scroll.outer, background, topInset]}>
      <ShowInPage value={showInPage}>
        {endMatters ? <MoreBelow style={styles.fill}>{content}</MoreBelow> : content}
      </ShowInPage>
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  fromEnd: { flexDirection: "column-reverse" },
  above: { zIndex: 1 },
  sending: { pointerEvents: "none" },
  // Begins where the content below it does.
  header: { marginHorizontal: spacing.s },
});
