import { isPortalAddress } from "app/core/helpers/links";
import type { PageRequest } from "app/platform/webView";

export type PaymentOutcome = "paid" | "refused";

/** The operator's own address can name others, to which it would lead. */
const NAMED_ADDRESS = /=https?:[^&#]*/gi;

/**
 * What the payment operator's pages tell by where they lead. A payment that the bank has yet to confirm counts as made.
 * The way back to the portal alone tells nothing: whoever was refused or gave up takes it, too. Neither does the page that
 * the app has opened itself.
 */
export const getPaymentOutcome = ({ url, canGoBack }: PageRequest): PaymentOutcome | "unclear" | undefined => {
  if (!canGoBack) return undefined;
  const address = url.replace(NAMED_ADDRESS, "");
  if (address.includes("status=Fail")) return "refused";
  if (address.includes("status=Pending")) return "paid";
  return isPortalAddress(url) ? "unclear" : undefined;
};
