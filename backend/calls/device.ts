import { nothing } from "../http/answers.ts";
import { filledText, oneOf, text } from "../http/checks.ts";
import { guestCall, openCall } from "../http/route.ts";

/** What the app asks or tells about the device it runs on. */
export const deviceCalls = [
  openCall("POST", "/CheckVersion", ({ body }) => {
    body({ currentUserVersion: text, platform: oneOf("android") });
    return { forceUpdate: false };
  }),

  guestCall("POST", "/fcm/v1/deviceTokens", ({ backend, body }) => {
    backend.data.deviceTokens.add(body({ token: filledText }).token);
    return nothing();
  }),
];
