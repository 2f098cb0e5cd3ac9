import { cloneElement, type ReactElement, useRef, useState } from "react";
import {
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from "react-native";
import { Icon } from "app/components/media/Icon";
import { Icons } from "app/core/icons/Icons";
import { gradientFooterColors } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { SHADOW_LIGHT } from "app/core/theme/shadows";
import { spacing } from "app/core/theme/spacing";

type MoreBelowProps = {
  /** Scrolls down. */
  children: ReactElement<ScrollViewProps>;
  style?: StyleProp<ViewStyle>;
};

/** Less than this is an empty edge. */
const LEAST_REST = 12;

/** Shows that a list in a dialog, or a page, goes on below its edge, as phones hide the scroll bar. */
export const MoreBelow = ({ children, style }: MoreBelowProps) => {
  const { fontScale } = useWindowDimensions();
  const [isThereMore, setIsThereMore] = useState(false);
  const sizes = useRef({ window: 0, content: 0, offset: 0 });
  const follow = (change: Partial<typeof sizes.current>) => {
    const { window, content, offset } = Object.assign(sizes.current, change);
    setIsThereMore(content - window - offset > LEAST_REST);
  };
  return (
    <View style={[styles.frame, style]}>
      {cloneElement(children, {
        onLayout: ({ nativeEvent }) => follow({ window: nativeEvent.layout.height }),
        onContentSizeChange: (_, content) => follow({ content }),
        onScroll: ({ nativeEvent }) => follow({ offset: nativeEvent.contentOffset.y }),
        scrollEventThrottle: 100,
      })}
      {isThereMore && (
        <View testID="moreBelow" style={styles.fade}>
          <Icon icon={Icons.DOWN_ARROW} size={12 * fontScale} containerStyle={styles.arrow} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { flexShrink: 1 },
  fade: {
    position: "absolute",
    bottom: 0,
    left: 0,
    right: 0,
    height: 32,
    alignItems: "center",
    justifyContent: "flex-end",
    pointerEvents: "none",
    backgroundImage: `linear-gradient(${gradientFooterColors.join()})`,
  } as ViewStyle,
  arrow: { ...SHADOW_LIGHT, padding: spacing.xxxs, borderRadius: 16, backgroundColor: palette.white },
});
