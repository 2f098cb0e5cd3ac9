import { useEffect, useRef } from "react";
import type { TextInstance } from "react-native";
import { Text, type TextProps } from "app/components/texts/Text";
import { readFromTitle } from "app/platform/readFromTitle";

type HeadingProps = Omit<TextProps, "accessibilityRole" | "ref" | "role"> & {
  /** 1 for the title of a screen or a dialog. */
  level?: number;
};

/** Names what follows it. Screen readers go from one to the next. */
export const Heading = ({ level = 2, ...text }: HeadingProps) => {
  const heading = useRef<TextInstance>(null);
  useEffect(() => (level === 1 ? readFromTitle(heading.current) : undefined), [level]);
  return <Text {...text} ref={heading} accessibilityRole="header" aria-level={level} />;
};
