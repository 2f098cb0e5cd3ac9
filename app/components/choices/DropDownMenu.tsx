import { useRef, useState } from "react";
import { FlatList, StyleSheet, useWindowDimensions, View, type ViewInstance } from "react-native";
import type { Anchor, DropDownItem, DropDownProps } from "app/components/choices/DropDown";
import { DropDownButton } from "app/components/choices/DropDownButton";
import { DropDownListItem } from "app/components/choices/DropDownListItem";
import { MoreBelow } from "app/components/lists/MoreBelow";
import { Backdrop } from "app/components/modals/Backdrop";
import { ModalWindow } from "app/components/modals/ModalWindow";
import { TextHint } from "app/components/texts/TextHint";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { SHADOW_NORMAL } from "app/core/theme/shadows";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { choicesRole } from "app/platform/choicesRole";
import { enterWithArrows } from "app/platform/pressWithKeys";

type DropDownMenuProps = DropDownProps & {
  list: DropDownItem[];
  text?: string;
  isOpen: boolean;
  /** Where the button is; until that is known, the menu doesn't show. */
  anchor?: Anchor;
  onClose: () => void;
};

const ROW_HEIGHT = 50;
/** A menu that would get less room than this moves up over what is above its button. */
const LEAST_HEIGHT = 230;

export const DropDownMenu = ({ isOpen, anchor, titleTx, text, icon, onClose, ...props }: DropDownMenuProps) => {
  const { height: windowHeight } = useWindowDimensions();
  const layer = useRef<ViewInstance>(null);
  const [origin, setOrigin] = useState<{ x: number; y: number }>();
  const measureLayer = () => layer.current?.measureInWindow((x, y) => setOrigin({ x, y }));

  const { x = 0, y = 0, width } = anchor ?? {};
  const top = Math.max(Math.min(y - (origin?.y ?? 0), windowHeight - LEAST_HEIGHT), 0);
  const place = { top, left: x - (origin?.x ?? 0), width, maxHeight: windowHeight - top - spacing.s };
  return (
    <ModalWindow
      withoutFade
      visible={isOpen}
      label={translate(titleTx) || text}
      {...enterWithArrows}
      onRequestClose={onClose}
    >
      <View ref={layer} collapsable={false} style={[styles.layer, props.modalContainerStyle]} onLayout={measureLayer}>
        <Backdrop onPress={onClose} />
        <View style={[styles.menu, props.containerStyle, place, !(origin && anchor) && styles.unplaced]}>
          <DropDownButton visible text={text} icon={icon} style={props.modalButtonStyle} onPress={onClose} />
          <Choices {...props} onClose={onClose} />
        </View>
      </View>
    </ModalWindow>
  );
};

const Line = () => <View style={styles.line} />;

const Choices = ({
  list,
  value,
  onChange,
  onClose,
  scrollEnabled = false,
  numOfElements = 3,
  checkCoordinatedCareEligibility = false,
  rightIcon,
  rightIconTx,
  onPressRight,
  menuItemContainerStyle,
  menuItemTextStyle,
  ...footer
}: Omit<DropDownMenuProps, "isOpen" | "anchor" | "text" | "icon">) => {
  const { fontScale } = useWindowDimensions();
  const closeAnd = (action: () => void) => () => {
    onClose();
    action();
  };
  return (
    <View style={[styles.panel, scrollEnabled && { maxHeight: numOfElements * ROW_HEIGHT * fontScale }]}>
      <MoreBelow>
        <FlatList
          accessibilityRole={choicesRole}
          data={list}
          extraData={value}
          keyExtractor={(item) => String(item.value)}
          ItemSeparatorComponent={Line}
          ListHeaderComponent={
            checkCoordinatedCareEligibility ? (
              <TextHint title={translate("search.coordinatedCareEligibilityHint")} />
            ) : undefined
          }
          ListFooterComponent={
            footer.showFooter ? <Footer {...footer} onPress={closeAnd(() => footer.onPressFooter?.())} /> : undefined
          }
          renderItem={({ item }) => (
            <DropDownListItem
              label={item.label}
              isValueCorrect={item.value !== value?.value}
              rightIcon={rightIcon}
              rightIconTx={rightIconTx}
              checkCoordinatedCareEligibility={checkCoordinatedCareEligibility}
              coordinatedCareServiceId={item.coordinatedCareServiceId}
              style={menuItemContainerStyle}
              textStyle={menuItemTextStyle}
              onPressItem={closeAnd(() => onChange(item))}
              onPressRightIcon={onPressRight && closeAnd(() => onPressRight(item.value))}
            />
          )}
        />
      </MoreBelow>
    </View>
  );
};

const Footer = ({
  footerTx,
  footerExtraTx,
  onPress,
}: Pick<DropDownProps, "footerTx" | "footerExtraTx"> & { onPress: () => void }) => (
  <>
    <Line />
    <DropDownListItem
      descriptionTx={footerTx}
      descriptionExtraTx={footerExtraTx}
      style={styles.footer}
      onPressItem={onPress}
    />
  </>
);

const styles = StyleSheet.create({
  layer: { flex: 1 },
  menu: { position: "absolute" },
  unplaced: { opacity: 0 },
  panel: {
    ...SHADOW_NORMAL,
    flexShrink: 1,
    marginTop: spacing.xxs,
    paddingHorizontal: spacing.xs,
    borderRadius: 6,
    backgroundColor: palette.white,
  },
  line: { height: 1, backgroundColor: palette.lightPink },
  footer: {
    marginTop: spacing.xxs,
    marginBottom: spacing.xs,
    paddingHorizontal: spacing.xs,
    borderRadius: 5,
    backgroundColor: color.primary,
  },
});
