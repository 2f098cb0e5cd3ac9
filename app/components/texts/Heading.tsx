import { useEffect, useRef } from "react";
import type { TextInstance } from "react-native";
import { HiddenText } from "app/components/texts/HiddenText";
import { Text, type TextProps } from "app/components/texts/Text";
import { readFromTitle } from "app/platform/readFromTitle";

type HeadingProps = Omit<TextProps, "accessibilityRole" | "ref" | "role"> & {
  /** 1 for the title of a screen or a dialog. */
  level?: number;
  /** For screen readers alone, where a screen shows no title. */
  isHidden?: boolean;
};

/** Names what follows it. Screen readers go from one to the next. */
export const Heading = ({ level = 2, isHidden = false, ...text }: HeadingProps) => {
  const heading = useRef<TextInstance>(null);
  useEffect(() => (level === 1 ? readFromTitle(heading.current) : undefined), [level]);
  const Words = isHidden ? HiddenText : Text;
  return <Words {...text} ref={heading} accessibilityRole="header" aria-level={level} />;
};
