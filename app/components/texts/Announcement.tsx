import { getWords, Text, type TextProps } from "app/components/texts/Text";
import { type AnnouncementOptions, useAnnouncement } from "app/components/texts/useAnnouncement";

type AnnouncementProps = Omit<TextProps, "role" | "accessibilityRole" | "accessibilityLiveRegion" | "onPress"> &
  AnnouncementOptions & {
    /** Its words, where they are those of texts inside it. */
    spoken?: string;
  };

/** A text that screen readers say by themselves as soon as it is there, and again whenever it changes. */
export const Announcement = ({ isAlert, onlyChanges, spoken, ...text }: AnnouncementProps) => {
  const words = spoken ?? getWords(text) ?? "";
  // An iPhone's reader would stop at an empty line, and say nothing.
  const isEmpty = !words && !text.children;
  return (
    <Text {...text} accessible={isEmpty ? false : undefined} {...useAnnouncement(words, { isAlert, onlyChanges })} />
  );
};
