import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { HiddenText } from "app/components/texts/HiddenText";

type SpokenAsProps = {
  words: string;
  /** Of what is seen. */
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Screen readers say in words what others see from colours, pictures and places. */
export const SpokenAs = ({ words, style, containerStyle, children }: SpokenAsProps) => (
  <View accessible style={containerStyle}>
    {/* Not a label: browsers leave those of plain boxes out. */}
    <HiddenText text={words} />
    <View aria-hidden style={style}>
      {children}
    </View>
  </View>
);
