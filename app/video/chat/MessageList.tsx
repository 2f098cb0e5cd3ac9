import { type ReactNode, useEffect, useRef } from "react";
import { type NativeScrollEvent, ScrollView, type ScrollViewInstance, StyleSheet } from "react-native";
import { spacing } from "app/core/theme/spacing";
import { getRoomBelow, scrollFromEnd } from "app/platform/scrollFromEnd";

type MessageListProps = {
  /** What the patient is writing just now, which is always shown. */
  justWritten?: string;
  isLoading: boolean;
  /** Asked for whenever the oldest message is near. */
  getOlder: () => unknown;
  /** From old to new. */
  children: ReactNode;
};

/** Who is as near to the end as this follows what comes. */
const NEAR = 20;

/**
 * Reads from top to bottom and begins at its end. Lists that are turned upside down for that are read out, and followed
 * by the mouse wheel, the wrong way round.
 */
export const MessageList = ({ justWritten, isLoading, getOlder, children }: MessageListProps) => {
  const list = useRef<ScrollViewInstance>(null);
  const place = useRef({ below: 0, content: 0, window: 0 });

  const showEnd = () => list.current?.scrollToEnd({ animated: false });
  const look = (change: Partial<typeof place.current>) => {
    const { below, content, window } = Object.assign(place.current, change);
    if (window > 0 && content - below < 2 * window) getOlder();
  };
  const follow = (change: Partial<typeof place.current>) => {
    if (place.current.below < NEAR) showEnd();
    look(change);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: what has come may leave room for more
  useEffect(() => look({}), [isLoading]);
  useEffect(() => {
    if (justWritten) list.current?.scrollToEnd({ animated: false });
  }, [justWritten]);

  return (
    <ScrollView
      ref={list}
      maintainVisibleContentPosition={{ minIndexForVisible: 0 }}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.messages}
      style={[styles.list, scrollFromEnd]}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }: { nativeEvent: NativeScrollEvent }) =>
        look({
          below: getRoomBelow(nativeEvent),
          content: nativeEvent.contentSize.height,
          window: nativeEvent.layoutMeasurement.height,
        })
      }
      onContentSizeChange={(_, content) => follow({ content })}
      onLayout={({ nativeEvent }) => follow({ window: nativeEvent.layout.height })}
    >
      {children}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  list: { flex: 1 },
  messages: { flexGrow: 1, justifyContent: "flex-end", gap: spacing.xs, padding: spacing.s },
});
