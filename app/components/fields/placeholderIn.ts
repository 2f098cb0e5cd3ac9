import type { TextInputProps } from "react-native";
import { color } from "app/core/theme/color";
import { isAndroid } from "app/platform/flags";

/**
 * TalkBack names a filled field by its placeholder alone, which nobody sees there, nor in the moment in which the text
 * goes.
 */
export const placeholderIn = (value: string | undefined, name?: string, shown?: string): TextInputProps =>
  isAndroid && value ? { placeholder: name, placeholderTextColor: color.transparent } : { placeholder: shown };
