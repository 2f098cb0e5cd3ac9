/** A computer without any network still reaches an app that it serves itself, so "offline" is checked. */
const canReachOwnServer = () =>
  fetch(window.location.origin, { method: "HEAD", cache: "no-store" }).then(
    () => true,
    () => false,
  );

export const isConnected: typeof import("./network").isConnected = async () =>
  navigator.onLine || (await canReachOwnServer());
