import { foreground } from "app/platform/simulated/foreground";

type Handler = () => boolean | null | undefined;

const handlers: Handler[] = [];

/** Takes the shape of the phone's own back handler, for the app and for libraries alike. */
export const backKey = {
  exitApp: () => foreground.set(false),
  addEventListener: (_event: "hardwareBackPress", handler: Handler) => {
    handlers.push(handler);
    return {
      remove: () => {
        const position = handlers.lastIndexOf(handler);
        if (position >= 0) handlers.splice(position, 1);
      },
    };
  },
};

/**
 * The newest handler is asked first; when none wants the press, the system leaves the app.
 * An open modal window hears the key at the document and keeps it from here, as it does on a phone.
 */
export const listenToBackKey = () =>
  window.addEventListener("keyup", (event) => {
    if (event.key !== "Escape" || !foreground.isInFront()) return;
    if (![...handlers].reverse().some((handler) => handler())) backKey.exitApp();
  });

export const pressBackKey = () =>
  (document.activeElement ?? document.body).dispatchEvent(new KeyboardEvent("keyup", { key: "Escape", bubbles: true }));
