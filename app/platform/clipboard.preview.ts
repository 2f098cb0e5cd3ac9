import { copyText as copy } from "app/platform/clipboard.web";
import { element, SYSTEM_FONT } from "app/platform/simulated/element";

const SHOWN_FOR = 3000;

/** The simulated phone tells of it, as Android has done since its version 13. */
export const copyText: typeof import("./clipboard").copyText = async (text) => {
  const isCopied = await copy(text);
  if (!isCopied) return false;
  const notice = element("div", {
    text: "Skopiowano",
    style: `${SYSTEM_FONT}position:fixed;left:16px;bottom:24px;z-index:2147483000;padding:10px 20px;border-radius:24px;background:#e8eaed;box-shadow:0 2px 8px #0004;`,
  });
  notice.role = "status";
  document.body.append(notice);
  setTimeout(() => notice.remove(), SHOWN_FOR);
  return true;
};
