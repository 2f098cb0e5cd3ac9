import { Image, type ImageProps } from "react-native";

/** A picture in its own colours, which iPhones leave alone where they invert all others. */
export const Photo = (props: ImageProps) => <Image accessibilityIgnoresInvertColors {...props} />;
