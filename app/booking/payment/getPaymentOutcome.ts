import { isPortalAddress } from "app/core/helpers/links";
import type { PageRequest } from "app/platform/webView";

export type PaymentOutcome = "paid" | "refused";

/**
 * What the payment operator's pages tell by where they lead. A payment that the bank has yet to confirm counts as made.
 * The page that the app has opened itself tells nothing.
 */
export const getPaymentOutcome = ({ url, canGoBack }: PageRequest): PaymentOutcome | undefined => {
  if (!canGoBack) return undefined;
  const statuses = new URLSearchParams(/\?([^#]*)/.exec(url)?.[1]).getAll("status");
  if (statuses.includes("Fail")) return "refused";
  return statuses.includes("Pending") || isPortalAddress(url) ? "paid" : undefined;
};
