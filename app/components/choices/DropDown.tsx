import { useRef, useState } from "react";
import { type StyleProp, type TextStyle, View, type ViewInstance, type ViewStyle } from "react-native";
import { DropDownButton } from "app/components/choices/DropDownButton";
import { DropDownMenu } from "app/components/choices/DropDownMenu";
import type { Icons } from "app/core/icons/Icons";
import type { TxKey } from "app/core/translate";

export type DropDownItem = { value: number | string; label: string; coordinatedCareServiceId?: number | null };

/** The place of the drop-down in the window. */
export type Anchor = { x: number; y: number; width: number };

export type DropDownProps = {
  list?: DropDownItem[];
  value?: DropDownItem | null;
  onChange: (item: DropDownItem) => void;
  /** What is chosen here. Only screen readers tell it: who sees the screen sees that. */
  titleTx?: TxKey;
  /** On the button when there is no choice yet. */
  emptyListText?: string;
  icon?: Icons;
  disableIfOneOption?: boolean;
  /** Only tells the current choice. */
  showOnly?: boolean;
  /** Keeps the menu to `numOfElements` rows, among which it scrolls. */
  scrollEnabled?: boolean;
  numOfElements?: number;
  /** Greys the accounts that have no coordinated-care service, and says why. */
  checkCoordinatedCareEligibility?: boolean;
  /** An action of its own at the end of every row. */
  rightIcon?: Icons;
  rightIconTx?: TxKey;
  onPressRight?: (value: DropDownItem["value"]) => void;
  showFooter?: boolean;
  footerTx?: TxKey;
  footerExtraTx?: TxKey;
  onPressFooter?: () => void;
  rootStyles?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  modalButtonStyle?: StyleProp<ViewStyle>;
  modalContainerStyle?: StyleProp<ViewStyle>;
  menuItemContainerStyle?: StyleProp<ViewStyle>;
  menuItemTextStyle?: StyleProp<TextStyle>;
};

/** A button with the current choice, under which the menu of all choices opens. */
export const DropDown = (props: DropDownProps) => {
  const { list = [], value, emptyListText, icon, disableIfOneOption = true, showOnly = false } = props;
  const root = useRef<ViewInstance>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [anchor, setAnchor] = useState<Anchor>();

  const text = value?.label || emptyListText;
  const isDisabled = showOnly || list.length === 0 || (disableIfOneOption && list.length === 1);
  const open = () => {
    setAnchor(undefined);
    setIsOpen(true);
    root.current?.measureInWindow((x, y, width) => setAnchor({ x, y, width }));
  };
  return (
    <View ref={root} collapsable={false} style={props.rootStyles}>
      <View style={props.containerStyle}>
        <DropDownButton
          titleTx={props.titleTx}
          text={text}
          icon={icon}
          style={props.buttonStyle}
          onPress={isDisabled ? undefined : open}
        />
      </View>
      <DropDownMenu
        {...props}
        isOpen={isOpen}
        list={list}
        text={text}
        anchor={anchor}
        onClose={() => setIsOpen(false)}
      />
    </View>
  );
};
