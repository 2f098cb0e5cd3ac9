import { Pressable, ScrollView, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { usePressOnce } from "app/components/buttons/usePressOnce";
import { Icon } from "app/components/media/Icon";
import { ModalWindow } from "app/components/modals/ModalWindow";
import { Announcement } from "app/components/texts/Announcement";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { WINDOW_HEIGHT, WINDOW_WIDTH } from "app/core/theme/metrics";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";

type SimpleModalProps = {
  show: boolean;
  text?: string;
  tx?: TxKey;
  icon?: Icons;
  size?: number;
  /** A tap anywhere; without it the screen alone hides the message. */
  onPressClose?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

const PICTURE = { width: Math.min(WINDOW_WIDTH - 50, 400), height: Math.min(Math.round(WINDOW_HEIGHT * 0.4), 400) };

/** A picture and a sentence in place of the screen, which shows them for a moment after a success. */
export const SimpleModal = ({
  show,
  text,
  tx,
  icon = Icons.SUCCESS_BIG,
  size,
  onPressClose,
  containerStyle,
  textStyle,
}: SimpleModalProps) => {
  const words = translate(tx) || text;
  const { press } = usePressOnce(onPressClose);
  return (
    <ModalWindow visible={show} label={words} onRequestClose={onPressClose}>
      {/* Large letters need more than the screen. */}
      <ScrollView style={styles.window} contentContainerStyle={styles.content}>
        <Pressable
          accessible={false}
          tabIndex={-1}
          disabled={!onPressClose}
          style={[styles.page, containerStyle]}
          onPress={press}
        >
          <Icon icon={icon} size={size} style={PICTURE} containerStyle={styles.picture} />
          <Announcement preset="big" text={words} style={textStyle} />
        </Pressable>
      </ScrollView>
    </ModalWindow>
  );
};

const styles = StyleSheet.create({
  window: { backgroundColor: color.transparentHex({ hex: color.background, alpha: 0.97 }) },
  content: { flexGrow: 1 },
  page: { flexGrow: 1, alignItems: "center", justifyContent: "center", padding: spacing.l },
  picture: { marginBottom: spacing.xl },
});
