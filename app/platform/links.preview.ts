import { isAllowedAddress } from "app/platform/allowedAddress";
import { askOnDevice } from "app/platform/simulated/systemDialog";

type Links = typeof import("./links");

const WEB_PAGE = /^https?:/i;

/** A place's name stands in its address as it is, also one with a lone "%". */
const toReadable = (address: string) => {
  try {
    return decodeURI(address);
  } catch {
    return address;
  }
};

/** The simulated phone has no other apps: it tells which address one of them would get. */
export const openAddress: Links["openAddress"] = async (address, isAllowed = isAllowedAddress) => {
  if (!isAllowed(address)) return false;
  if (WEB_PAGE.test(address)) window.open(address, "_blank", "noopener,noreferrer");
  else
    askOnDevice({ title: "Telefon otwiera inną aplikację", text: toReadable(address), buttons: ["Wróć do aplikacji"] });
  return true;
};
