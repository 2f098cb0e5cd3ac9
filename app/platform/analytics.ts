import { getEnv } from "app/core/config/getEnv";

/** Hands an event to the collecting server that the build names; without one nothing leaves the device. */
export const logEvent = (name: string, parameters: Record<string, unknown> = {}): void => {
  const address = getEnv("ANALYTICS_URL");
  if (!address) return;
  fetch(address, {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({ name, parameters, time: new Date().toISOString() }),
    // Arrives also when the page is left at once, as for a payment.
    keepalive: true,
  }).catch(() => undefined);
};
