import { useEffect, useRef, useState } from "react";
import { AccessibilityInfo } from "react-native";
import { isIOS } from "app/platform/flags";

export type AnnouncementOptions = {
  /** What went wrong, which can't wait until other things have been read. */
  isAlert?: boolean;
  /** Silent until its words change. */
  onlyChanges?: boolean;
};

/** Has screen readers say words by themselves, when they come and whenever they change: props of what shows them. */
export const useAnnouncement = (words = "", { isAlert = false, onlyChanges = false }: AnnouncementOptions) => {
  const said = useRef(onlyChanges ? words : "");
  // Android speaks of what changes in a live region, and of what becomes one, but not of one that comes with its words.
  const [isThere, setIsThere] = useState(onlyChanges);
  useEffect(() => setIsThere(true), []);
  useEffect(() => {
    if (words === said.current) return;
    said.current = words;
    // iPhones have no live regions.
    if (isIOS && words) AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true });
  }, [words]);
  const urgency = isAlert ? "assertive" : "polite";
  return {
    role: isAlert ? "alert" : "status",
    accessibilityLiveRegion: isThere ? urgency : undefined,
  } as const;
};
