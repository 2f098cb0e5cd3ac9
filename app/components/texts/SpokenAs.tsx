import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Heading } from "app/components/texts/Heading";
import { HiddenText } from "app/components/texts/HiddenText";

type SpokenAsProps = {
  words: string;
  /** Makes a heading of the words. */
  level?: number;
  /** Of what is seen. */
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Screen readers say in words what others see from colours, pictures and places. */
export const SpokenAs = ({ words, level, style, containerStyle, children }: SpokenAsProps) => (
  <View accessible={level === undefined} style={containerStyle}>
    {/* Not a label: browsers leave those of plain boxes out. */}
    {level === undefined ? <HiddenText text={words} /> : <Heading isHidden level={level} text={words} />}
    <View aria-hidden style={style}>
      {children}
    </View>
  </View>
);
