import { Text, type TextProps } from "app/components/texts/Text";

type HeadingProps = Omit<TextProps, "accessibilityRole" | "role"> & {
  /** 1 for the title of a screen or a dialog. */
  level?: number;
};

/** Names what follows it. Screen readers go from one to the next. */
export const Heading = ({ level = 2, ...text }: HeadingProps) => (
  <Text {...text} accessibilityRole="header" aria-level={level} />
);
