import { getWords, Text, type TextProps } from "app/components/texts/Text";
import { type AnnouncementOptions, useAnnouncement } from "app/components/texts/useAnnouncement";

type AnnouncementProps = Omit<TextProps, "role" | "accessibilityRole" | "accessibilityLiveRegion" | "onPress"> &
  AnnouncementOptions & {
    /** Its words, where they are those of texts inside it. */
    spoken?: string;
  };

/** A text that screen readers say by themselves as soon as it is there, and again whenever it changes. */
export const Announcement = ({ isAlert, onlyChanges, spoken, ...text }: AnnouncementProps) => (
  <Text {...text} {...useAnnouncement(spoken ?? getWords(text) ?? "", { isAlert, onlyChanges })} />
);
