import { NavigationContext } from "@react-navigation/native";
import { type ReactNode, type Ref, useCallback, useContext, useEffect, useImperativeHandle, useState } from "react";
import {
  Animated,
  KeyboardAvoidingView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Backdrop } from "app/components/modals/Backdrop";
import { ModalWindow } from "app/components/modals/ModalWindow";
import { getHighestSnapPoint, type SnapPoint, toHeight } from "app/components/sheets/getHighestSnapPoint";
import { SheetHandle } from "app/components/sheets/SheetHandle";
import { useSheetMotion } from "app/components/sheets/useSheetMotion";
import { color } from "app/core/theme/color";
import { rounding } from "app/core/theme/rounding";
import { spacing } from "app/core/theme/spacing";
import { isIOS } from "app/platform/flags";

export type BottomSheetModalHandle = { present: () => void; dismiss: () => void };

type BottomSheetModalProps = {
  ref?: Ref<BottomSheetModalHandle>;
  /** The heights between which the sheet can be dragged by its handle; it opens to the first. */
  snapPoints?: SnapPoint[];
  closeOnBackgroundPress?: boolean;
  backDropColor?: string;
  backgroundStyle?: StyleProp<ViewStyle>;
  handleIndicatorStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** The sheet's name for screen readers. */
  label: string | undefined;
  onDismiss?: () => void;
  children?: ReactNode;
};

const DEFAULT_BACKDROP = color.transparentHex({ hex: color.greyBackground, alpha: 0.6 });
const GAP_ABOVE = 50;

/** A sheet that rises from the bottom of the screen, opened and closed through its handle. */
export const BottomSheetModal = ({
  ref,
  snapPoints,
  closeOnBackgroundPress = true,
  backDropColor = DEFAULT_BACKDROP,
  backgroundStyle,
  handleIndicatorStyle,
  style,
  label,
  onDismiss,
  children,
}: BottomSheetModalProps) => {
  const { height: screenHeight } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const heights = snapPoints?.map((snapPoint) => toHeight(snapPoint, screenHeight)) ?? [screenHeight - top - GAP_ABOVE];
  const [highest, setHighest] = useState(0);
  const [isOpen, setIsOpen] = useState(false);
  const { visibleHeight, moveTo, dragHandlers, closeOnPress } = useSheetMotion({ heights, onDismiss: dismissed });

  function dismissed() {
    setIsOpen(false);
    onDismiss?.();
  }

  const present = () => {
    setHighest(getHighestSnapPoint(heights, screenHeight));
    setIsOpen(true);
    moveTo(heights[0]);
  };
  const dismiss = useCallback(() => moveTo(0), [moveTo]);
  useImperativeHandle(ref, () => ({ present, dismiss }));
  useCloseOnLeave(dismiss);

  return (
    <ModalWindow withoutFade visible={isOpen} label={label} onRequestClose={dismiss}>
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          {
            // Dark before the sheet has come to rest.
            opacity: visibleHeight.interpolate({
              inputRange: [0, highest / 1.3],
              outputRange: [0, 1],
              extrapolate: "clamp",
            }),
          },
        ]}
      >
        <Backdrop color={backDropColor} onPress={closeOnBackgroundPress ? dismiss : undefined} />
      </Animated.View>
      <KeyboardAvoidingView behavior={isIOS ? "padding" : "height"} pointerEvents="box-none" style={styles.room}>
        <Animated.View
          style={[
            styles.sheet,
            { height: highest, paddingBottom: bottom },
            backgroundStyle,
            {
              transform: [
                { translateY: visibleHeight.interpolate({ inputRange: [0, highest], outputRange: [highest, 0] }) },
              ],
            },
          ]}
        >
          <SheetHandle dragHandlers={dragHandlers} indicatorStyle={handleIndicatorStyle} onPress={closeOnPress} />
          <View style={[styles.content, style]}>{children}</View>
        </Animated.View>
      </KeyboardAvoidingView>
    </ModalWindow>
  );
};

/** Another screen never shows under the sheet of the one before. */
const useCloseOnLeave = (close: () => void) => {
  const navigation = useContext(NavigationContext);
  useEffect(() => navigation?.addListener("blur", close), [navigation, close]);
};

const styles = StyleSheet.create({
  room: { flex: 1, justifyContent: "flex-end", alignItems: "center" },
  sheet: {
    width: "100%",
    maxWidth: 600,
    maxHeight: "100%",
    borderTopLeftRadius: rounding.s,
    borderTopRightRadius: rounding.s,
    backgroundColor: color.background,
  },
  content: { flex: 1, paddingHorizontal: spacing.l },
});
