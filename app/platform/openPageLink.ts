import { isAllowedInPage } from "app/platform/allowedAddress";
import { openAddress } from "app/platform/links";

/** On Android pages name another app by an intent, within which stands the address that the app knows. */
const toAppAddress = (address: string) => {
  const [, place, details] = /^intent:(.*?)#Intent;(.*)/i.exec(address) ?? [];
  const [, scheme] = /(?:^|;)scheme=([^;]+)/.exec(details ?? "") ?? [];
  return scheme ? `${scheme}:${place}` : address;
};

/** Follows a link that leads out of a page of others: to a phone number, a mail, a bank's app. */
export const openPageLink = (address: string) => openAddress(toAppAddress(address), isAllowedInPage);
