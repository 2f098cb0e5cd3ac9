import { isAllowedAddress } from "app/platform/allowedAddress";

type Links = typeof import("./links");

const WEB_PAGE = /^https?:/i;

/** Pages open beside the app; numbers and mail addresses go to the program that the browser knows for them. */
export const openAddress: Links["openAddress"] = async (address) => {
  if (!isAllowedAddress(address)) return false;
  if (WEB_PAGE.test(address)) window.open(address, "_blank", "noopener,noreferrer");
  else window.location.assign(address);
  return true;
};
