import { type StyleProp, useWindowDimensions, View, type ViewStyle } from "react-native";
import { Announcement } from "app/components/texts/Announcement";
import type { TextProps } from "app/components/texts/Text";

type FieldMessageProps = Omit<TextProps, "id" | "style"> & {
  /** By which the field's input names it as its description. */
  id: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: TextProps["style"];
};

const GAP = 3;
const LINE_HEIGHT = 19;

/** The line under a field. Its place is kept while it is empty, so nothing moves when a message comes or goes. */
export const FieldMessage = ({ id, style, textStyle, ...message }: FieldMessageProps) => {
  const { fontScale } = useWindowDimensions();
  return (
    <View id={id} style={[{ minHeight: GAP + LINE_HEIGHT * fontScale, paddingTop: GAP }, style]}>
      <Announcement {...message} style={textStyle} />
    </View>
  );
};
