import { isAllowedInText } from "app/platform/allowedAddress";
import { openAddress } from "app/platform/links";

/** "www.zel.pl" or "zel.pl/kontakt", as whoever writes by hand leaves the rest out. */
const BARE_PAGE = /^[\w-]+(\.[\w-]+)+(?=[/?#]|$)/;

export const completeLink = (link: string) => (BARE_PAGE.test(link) ? `https://${link}` : link);

/** Follows a link that stands in a text from outside. */
export const openTextLink = async (link: string) => {
  const address = completeLink(link);
  return isAllowedInText(address) && openAddress(address);
};
