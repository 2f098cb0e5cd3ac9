import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect, useRef } from "react";
import type { TextInstance } from "react-native";
import { HiddenText } from "app/components/texts/HiddenText";
import { Text, type TextProps } from "app/components/texts/Text";
import { type TxKey, translate } from "app/core/translate";
import { namePage } from "app/platform/namePage";
import { readFromTitle } from "app/platform/readFromTitle";

type HeadingProps = Omit<TextProps, "accessibilityRole" | "ref" | "role"> & {
  /** 1 for the title of a screen or a dialog. */
  level?: number;
  /** What the browser calls the screen, where its title tells of a record. */
  pageTx?: TxKey;
  /** For screen readers alone, where a screen shows no title. */
  isHidden?: boolean;
};

/** Names what follows it. Screen readers go from one to the next. */
export const Heading = ({ level = 2, pageTx, isHidden = false, ...text }: HeadingProps) => {
  const heading = useRef<TextInstance>(null);
  useEffect(() => (level === 1 ? readFromTitle(heading.current) : undefined), [level]);
  const screen = useContext(NavigationContext);
  const page = translate(pageTx ?? (text.txOptions ? undefined : text.tx));
  useEffect(() => {
    if (level === 1 && page) namePage(heading.current, page, screen);
  }, [level, page, screen]);
  const Words = isHidden ? HiddenText : Text;
  return <Words {...text} ref={heading} accessibilityRole="header" aria-level={level} />;
};
