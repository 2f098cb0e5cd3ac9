import type { PushMessage } from "app/platform/pushMessage";
import { element, SYSTEM_FONT } from "app/platform/simulated/element";
import { foreground } from "app/platform/simulated/foreground";
import { openedNotifications, systemNotifications } from "app/platform/simulated/notifications";

const SCREEN =
  "position:fixed;inset:0;z-index:2147482000;box-sizing:border-box;padding:32px 16px;display:none;flex-direction:column;gap:12px;background:linear-gradient(160deg,#3d5a80,#98c1d9);";
const CARD =
  "text-align:left;padding:14px 16px;border:0;border-radius:20px;background:rgba(255,255,255,.94);cursor:pointer;";
const APP_ICON =
  "margin:auto auto 24px;padding:18px 14px;border:0;border-radius:20px;background:#fff;font-weight:700;color:#941b17;cursor:pointer;";

const returnToApp = () => foreground.set(true);

const toCard = (message: PushMessage) => {
  const card = element("button", {
    style: SYSTEM_FONT + CARD,
    children: [
      element("strong", { text: message.data.title || "Strefa Pacjenta", style: "display:block;" }),
      element("span", { text: message.data.description ?? "" }),
    ],
    onClick: () => {
      card.remove();
      returnToApp();
      openedNotifications.emit(message);
    },
  });
  return card;
};

/** What the simulated phone shows while the app is in the background: its notifications and the app's icon. */
export const addHomeScreen = () => {
  const screen = element("div", {
    style: SCREEN,
    children: [element("button", { text: "Strefa Pacjenta", style: SYSTEM_FONT + APP_ICON, onClick: returnToApp })],
  });
  document.body.append(screen);
  foreground.onChange((isInFront) => {
    screen.style.display = isInFront ? "none" : "flex";
  });
  systemNotifications.listen((message) => screen.prepend(toCard(message)));
};
