import { Touchable, type TouchableProps } from "app/components/buttons/Touchable";

/** A card or a bar that takes a tap anywhere. Keyboards and screen readers pass it by and find the buttons in it. */
export const TapArea = (area: Pick<TouchableProps, "testID" | "style" | "children" | "onPress">) => (
  <Touchable {...area} accessible={false} accessibilityRole={undefined} focusable={false} />
);
