import type { ReactElement } from "react";
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Button } from "app/components/buttons/Button";
import { Icon } from "app/components/media/Icon";
import { outOfReach } from "app/components/screen/outOfReach";
import { Heading } from "app/components/texts/Heading";
import type { TextPreset } from "app/components/texts/textPresets";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { fontSize } from "app/core/theme/fontSize";
import { metrics } from "app/core/theme/metrics";
import { palette } from "app/core/theme/palette";
import { SHADOW_LIGHT } from "app/core/theme/shadows";
import { spacing } from "app/core/theme/spacing";
import { typography } from "app/core/theme/typography";
import { type TxKey, translate } from "app/core/translate";
import { isWeb } from "app/platform/flags";
import { keepWordsWhole } from "app/platform/wholeWords";

type HeaderPreset = "default" | "border" | "back" | "withMenu";

export type HeaderProps = {
  headerTx?: TxKey;
  /** Is seen in its place, where that is too little. The browser's tabs and history know only the key's words. */
  headerText?: string;
  /** For screen readers, of a title that is shortened. */
  wholeTitle?: string;
  preset?: HeaderPreset;
  /** "back" floats a back button over the content. */
  headerType?: HeaderPreset;
  /** The header takes the top inset of the device. */
  fixed?: boolean;
  leftIcon?: Icons;
  leftIconSize?: number;
  leftIconStyle?: StyleProp<ImageStyle>;
  leftIconContainerStyle?: StyleProp<ViewStyle>;
  onLeftPress?: () => void;
  rightIcon?: Icons;
  rightIconSize?: number;
  rightIconStyle?: StyleProp<ImageStyle>;
  rightText?: string;
  rightButtonHidden?: boolean;
  onRightPress?: () => void;
  customRightComponent?: ReactElement;
  numberOfLines?: number;
  presetText?: TextPreset;
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  backgroundStyle?: StyleProp<ViewStyle>;
};

const row: ViewStyle = {
  flexDirection: "row",
  alignItems: "center",
  paddingHorizontal: spacing.xl,
  paddingVertical: spacing.xxs,
  minHeight: metrics.headerHeight,
};

const viewPresets: Record<HeaderPreset, ViewStyle> = StyleSheet.create({
  default: row,
  border: {
    ...row,
    paddingHorizontal: 0,
    marginHorizontal: spacing.xl,
    borderBottomWidth: 1,
    borderBottomColor: palette.lightPink,
  },
  back: { position: "absolute", left: 20, top: 20, zIndex: 2 },
  withMenu: { ...row, height: 108 },
});

const title: TextStyle = { fontFamily: typography.regular, fontSize: fontSize.section, textAlign: "left" };
const textPresets: Record<HeaderPreset, TextStyle> = StyleSheet.create({
  default: title,
  border: title,
  back: title,
  withMenu: title,
});

const background: ViewStyle = { backgroundColor: color.background };
const backgroundViewPresets: Record<HeaderPreset, ViewStyle> = StyleSheet.create({
  default: background,
  border: background,
  back: background,
  withMenu: background,
});

/** A browser's window has no status bar above the header to keep it off the edge. */
const EXTRA_TOP_ON_WEB = 30;

/** Of the longest word in a title, and of what stands beside it. */
const WORD_WIDTH = 8 * fontSize.section;
const SIDES_WIDTH = 100;

/** Of the smallest phones. */
const NARROW_WIDTH = 320;

export const Header = (props: HeaderProps) => {
  const { headerText, headerTx, headerType, preset = "default", fixed, numberOfLines = 2, presetText = "big" } = props;
  const { top } = useSafeAreaInsets();
  const { width, fontScale } = useWindowDimensions();
  const name = headerType ?? preset;
  const words = headerText || (headerTx ? translate(headerTx) : "");
  const rowStyle = [
    viewPresets[name],
    fixed && {
      minHeight: metrics.headerHeight + top,
      paddingTop: top + (isWeb ? EXTRA_TOP_ON_WEB : 0),
      paddingBottom: 0,
    },
    props.style,
  ];
  const titleStyle = [textPresets[name], props.titleStyle];

  if (headerType === "back") {
    return (
      <View style={rowStyle}>
        <Icon icon={Icons.BACK} size={20} containerStyle={styles.floatingButton} onPress={props.onLeftPress} />
        {words !== "" && <Heading level={1} pageTx={headerTx} text={words} style={titleStyle} />}
        <RightPart {...props} />
      </View>
    );
  }
  return (
    <View style={[backgroundViewPresets[name], props.backgroundStyle]}>
      <View style={rowStyle}>
        {props.leftIcon && (
          <Icon
            icon={props.leftIcon}
            size={props.leftIconSize}
            style={[styles.icon, props.leftIconStyle]}
            containerStyle={[styles.leftIcon, props.leftIconContainerStyle]}
            onPress={props.onLeftPress}
          />
        )}
        <View style={styles.title}>
          {words !== "" && (
            <Heading
              level={1}
              pageTx={headerTx}
              preset={presetText}
              text={words}
              accessibilityLabel={props.wholeTitle}
              // Large letters and enlarged pages get more lines, and letters grow as long as a word fits into one.
              numberOfLines={Math.ceil(numberOfLines * fontScale * Math.max(1, NARROW_WIDTH / width))}
              maxFontSizeMultiplier={Math.max(1, (width - SIDES_WIDTH) / WORD_WIDTH)}
              style={titleStyle}
              onLayout={keepWordsWhole}
            />
          )}
        </View>
        <RightPart {...props} />
      </View>
    </View>
  );
};

const RightPart = ({
  customRightComponent,
  rightIcon,
  rightIconSize = 24,
  rightIconStyle,
  rightText,
  rightButtonHidden = false,
  onRightPress,
}: HeaderProps) => {
  if (customRightComponent) return customRightComponent;
  if (rightIcon) {
    return <Icon icon={rightIcon} size={rightIconSize} style={[styles.icon, rightIconStyle]} onPress={onRightPress} />;
  }
  return rightText ? (
    // Hidden, it keeps its place, so that nothing moves when it comes or goes.
    <View {...outOfReach(rightButtonHidden)} style={rightButtonHidden && styles.hidden}>
      <Button preset="transparent" text={rightText} onPress={onRightPress} />
    </View>
  ) : null;
};

const styles = StyleSheet.create({
  icon: { tintColor: color.text },
  leftIcon: { marginRight: spacing.s },
  // Keeps a title of two lines off the edges.
  title: { flex: 1, justifyContent: "center", paddingVertical: spacing.xxs },
  hidden: { opacity: 0, pointerEvents: "none" },
  floatingButton: {
    ...SHADOW_LIGHT,
    width: 40,
    height: 40,
    borderRadius: 12,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: palette.white,
  },
});
