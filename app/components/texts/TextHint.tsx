import { type ReactNode, useRef, useState } from "react";
import {
  type ImageStyle,
  Keyboard,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { Button, type ButtonProps } from "app/components/buttons/Button";
import { Touchable } from "app/components/buttons/Touchable";
import { Icon } from "app/components/media/Icon";
import type { BottomSheetModalHandle } from "app/components/sheets/BottomSheetModal";
import { DescriptionSheet } from "app/components/sheets/DescriptionSheet";
import { HtmlPage } from "app/components/texts/HtmlPage";
import { Text } from "app/components/texts/Text";
import type { TextPreset } from "app/components/texts/textPresets";
import { trackEvent } from "app/core/analytics";
import { urlRegex } from "app/core/helpers/patterns";
import { checkIfStringIsHTML } from "app/core/helpers/texts";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { fontSize } from "app/core/theme/fontSize";
import { palette } from "app/core/theme/palette";
import { rounding } from "app/core/theme/rounding";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";
import { animateNextLayout } from "app/platform/layoutAnimation";
import { openTextLink } from "app/platform/openTextLink";

type TextHintProps = {
  title?: string;
  textPreset?: TextPreset;
  textStyle?: StyleProp<TextStyle>;
  /** Shows a title that holds HTML as a page. */
  isHtmlContent?: boolean;

  linkText?: string;
  onPressLink?: () => void;
  /** The link opens the box's own sheet with a longer text. */
  enableBottomSheetModal?: boolean;
  /** The event to log when the sheet opens. */
  analyticsTrackEvent?: string;
  bottomModalTitle?: TxKey;
  bottomModalDescription?: string;

  /** Revealed on demand. */
  showMoreText?: string;

  buttonTx?: TxKey;
  buttonText?: string;
  onPressButton?: () => unknown;
  secondaryButtonTx?: TxKey;
  onPressSecondaryButton?: () => unknown;

  /** Beside the first line instead of the middle. */
  iconOnTop?: boolean;
  iconStyle?: StyleProp<ImageStyle>;
  iconContainerStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The info box: a short explanation of the step that it stands at. */
export const TextHint = (props: TextHintProps) => {
  const { title = "", isHtmlContent, showMoreText } = props;
  const [isCollapsed, setIsCollapsed] = useState(true);
  const toggle = () => {
    animateNextLayout();
    setIsCollapsed(!isCollapsed);
  };
  return (
    <View style={[styles.box, props.containerStyle]}>
      <View style={styles.row}>
        <View style={[styles.icon, props.iconContainerStyle, props.iconOnTop && styles.iconOnTop]}>
          <Icon icon={Icons.INFO} size={20} style={[styles.iconImage, props.iconStyle]} />
        </View>
        <View style={styles.text}>
          {isHtmlContent && checkIfStringIsHTML(title) ? (
            <View style={styles.page} onTouchStart={Keyboard.dismiss}>
              <HtmlPage html={title} />
            </View>
          ) : (
            <Explanation {...props} showMoreText={isCollapsed ? "" : showMoreText} />
          )}
        </View>
      </View>
      <HintButtons {...props} />
      {Boolean(showMoreText) && <ShowMore isCollapsed={isCollapsed} onPress={toggle} />}
    </View>
  );
};

const Explanation = ({
  title,
  textPreset = "small",
  textStyle,
  linkText,
  onPressLink,
  enableBottomSheetModal = false,
  analyticsTrackEvent,
  bottomModalTitle,
  bottomModalDescription,
  showMoreText,
}: TextHintProps) => {
  const sheet = useRef<BottomSheetModalHandle>(null);
  const openSheet = () => {
    if (analyticsTrackEvent) trackEvent(analyticsTrackEvent);
    sheet.current?.present();
  };
  return (
    <>
      <Text preset={textPreset} style={[styles.line, textStyle]}>
        {title ? `${title}  ` : ""}
        {linkText ? <Link text={linkText} onPress={enableBottomSheetModal ? openSheet : onPressLink} /> : null}
        {showMoreText ? textWithLinks(showMoreText) : null}
      </Text>
      {enableBottomSheetModal && Boolean(linkText) && (
        <DescriptionSheet ref={sheet} titleTx={bottomModalTitle} description={bottomModalDescription} />
      )}
    </>
  );
};

const Link = ({ text, onPress }: { text: string; onPress?: () => void }) => (
  <Text preset="linkSmallColored" text={text} style={styles.line} onPress={onPress} />
);

/** Splitting at a group keeps the addresses, as every second piece. */
const textWithLinks = (text: string): ReactNode[] =>
  text.split(urlRegex).map((piece, index) =>
    index % 2 === 0 ? (
      piece
    ) : (
      // biome-ignore lint/suspicious/noArrayIndexKey: an address may stand in a text twice
      <Link key={index} text={piece} onPress={() => openTextLink(piece)} />
    ),
  );

const HintButtons = ({
  buttonTx,
  buttonText,
  onPressButton,
  secondaryButtonTx,
  onPressSecondaryButton,
}: TextHintProps) => {
  const first = { tx: buttonTx, text: buttonText, onPress: onPressButton };
  if (secondaryButtonTx) {
    return (
      <View style={styles.buttons}>
        <HintButton {...first} style={styles.half} />
        <HintButton tx={secondaryButtonTx} style={styles.half} onPress={onPressSecondaryButton} />
      </View>
    );
  }
  return buttonTx || buttonText ? <HintButton {...first} /> : null;
};

const HintButton = ({ style, ...button }: ButtonProps) => (
  <Button preset="secondary" {...button} style={[styles.button, style]} textStyle={styles.buttonLabel} />
);

const ShowMore = ({ isCollapsed, onPress }: { isCollapsed: boolean; onPress: () => void }) => (
  <View style={styles.showMoreRow}>
    <Touchable aria-expanded={!isCollapsed} hitSlop={styles.showMoreArea} style={styles.showMore} onPress={onPress}>
      <Text
        preset="linkSmallColored"
        tx={isCollapsed ? "common.showMore" : "common.showLess"}
        style={[styles.line, styles.showMoreLabel]}
      />
      <Icon icon={isCollapsed ? Icons.DOWN_ARROW : Icons.UP_ARROW} size={16} style={styles.arrow} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  box: {
    marginTop: spacing.xxs,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.s,
    borderRadius: 6,
    backgroundColor: color.hintBackground,
  },
  row: { flexDirection: "row" },
  icon: { justifyContent: "center", marginRight: spacing.s },
  iconOnTop: { justifyContent: "flex-start", marginTop: spacing.xxxs },
  iconImage: { tintColor: color.secondary },
  text: { flex: 1 },
  line: { lineHeight: 20 },
  page: { minHeight: 150 },
  buttons: { flexDirection: "row", justifyContent: "space-evenly" },
  half: { width: "45%" },
  button: {
    paddingVertical: spacing.xxxs,
    marginTop: spacing.xs,
    marginBottom: spacing.xxxs,
    borderRadius: rounding.xxs,
  },
  buttonLabel: { fontSize: fontSize.small },
  showMoreRow: { flexDirection: "row", justifyContent: "flex-end", marginTop: spacing.s },
  showMore: { flexDirection: "row" },
  showMoreArea: { top: 12, bottom: 12, left: 12, right: 12 },
  showMoreLabel: { marginRight: spacing.xxxs },
  arrow: { tintColor: palette.black, top: spacing.xxxs },
});
