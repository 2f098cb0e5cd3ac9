import { pressBackKey } from "app/platform/simulated/backKey";
import { element } from "app/platform/simulated/element";
import { foreground } from "app/platform/simulated/foreground";
import { openMailbox } from "app/platform/simulated/mailbox";
import { openSettingsApp } from "app/platform/simulated/settingsApp";

/** Narrower windows are taken for a phone's own screen, which the app fills. */
const LARGE_SCREEN = "(min-width: 601px)";

/** The page's body is the phone: the transform makes everything that is fixed to the window stay within it. */
const STYLE = `
#phone-keys { display: none; }
@media ${LARGE_SCREEN} {
  html { display: flex; overflow: hidden; align-items: center; justify-content: center; gap: 40px; height: 100%; background: #ece6e6; }
  body { position: relative; flex: none; width: 375px; height: min(812px, calc(100% - 40px)); overflow: hidden;
    transform: translateZ(0); background: #fff; border-radius: 32px; box-shadow: 0 0 0 10px #1f1f1f, 0 24px 60px 8px #0004; }
  #phone-keys { display: flex; flex-direction: column; gap: 12px; }
  #phone-keys button { padding: 12px 18px; border: 1px solid #cbbfbf; border-radius: 24px; background: #fff;
    font: 15px/1.3 system-ui, sans-serif; color: #1f1f1f; cursor: pointer; }
}`;

const addKeys = () => {
  const keys = element("div", {
    children: [
      element("button", { text: "Przycisk wstecz", onClick: pressBackKey }),
      element("button", { text: "Ekran główny", onClick: () => foreground.set(false) }),
      element("button", { text: "Skrzynka pocztowa", onClick: openMailbox }),
      element("button", { text: "Ustawienia telefonu", onClick: openSettingsApp }),
    ],
  });
  keys.id = "phone-keys";
  // Pressing a key of the phone leaves the app's focus where it is.
  keys.addEventListener("pointerdown", (event) => event.preventDefault());
  document.documentElement.append(keys);
};

/** The app asks the browser for the size of its window and screen; both are those of the phone. */
const reportPhoneSize = () => {
  const phoneSize = {
    width: { get: () => document.body.clientWidth },
    height: { get: () => document.body.clientHeight },
  };
  const viewport = window.visualViewport;
  Object.defineProperty(window, "visualViewport", {
    value: Object.defineProperties(
      { scale: 1, addEventListener: viewport?.addEventListener.bind(viewport) },
      phoneSize,
    ),
  });
  Object.defineProperties(window.screen, phoneSize);
};

export const addPhoneFrame = () => {
  document.head.append(element("style", { text: STYLE }));
  addKeys();
  reportPhoneSize();
};
