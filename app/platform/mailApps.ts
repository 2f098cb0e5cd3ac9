import { openInbox } from "react-native-email-link";

type ChooserTexts = { title: string; message: string; cancelLabel: string };

/** Lets the patient choose among the mail apps of the phone; false when there is none. */
export const openMailApp = async (texts: ChooserTexts): Promise<boolean> => {
  try {
    await openInbox(texts);
    return true;
  } catch {
    return false;
  }
};
