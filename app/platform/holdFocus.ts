import type { ViewInstance } from "react-native";
import { readFromTitle } from "app/platform/readFromTitle";

/**
 * For a dialog that lies within its screen, so that other screens can open above it: it has the focus until the returned
 * function runs. A phone's screen reader is only led there; the Escape key is a browser's.
 */
export const holdFocus = (panel: ViewInstance | null, _close: () => void): (() => void) => readFromTitle(panel);
