import { isAndroid } from "app/platform/flags";

/** TalkBack names a filled field by its placeholder alone, which nobody sees there. */
export const placeholderIn = (value: string | undefined, name?: string, shown?: string) =>
  isAndroid && value ? name : shown;
