import type { TextStyle } from "react-native";
import { isIOS } from "app/platform/flags";

/** iPhones take the upright letters of a family unless they are told. Others would slant the slanted ones once more. */
export const slanted = (fontFamily: string): TextStyle => ({ fontFamily, ...(isIOS && { fontStyle: "italic" }) });
