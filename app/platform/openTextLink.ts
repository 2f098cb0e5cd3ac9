import { isAllowedInText } from "app/platform/allowedAddress";
import { openAddress } from "app/platform/links";

/** Follows a link that stands in a text from outside. */
export const openTextLink = async (address: string) => isAllowedInText(address) && openAddress(address);
