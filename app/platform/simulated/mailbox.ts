import { getEnv } from "app/core/config/getEnv";
import { openAppWithLink } from "app/platform/simulated/appLinks";
import { element, SYSTEM_BUTTON } from "app/platform/simulated/element";
import { foreground } from "app/platform/simulated/foreground";
import { controlAddress } from "app/platform/simulated/localBackend";
import { askOnDevice } from "app/platform/simulated/systemDialog";

type Mail = { to: string; subject: string; text: string; links: string[]; sentAt: string };

const opensApp = (link: string) =>
  [getEnv("DEEPLINK_BASE"), getEnv("LOGIN_LINK_BASE_URL"), getEnv("LOGIN_VERIFY_LINK_BASE_URL")].some(
    (prefix) => prefix && link.startsWith(prefix),
  );

const follow = (link: string) => {
  foreground.set(true);
  if (opensApp(link)) openAppWithLink(link);
  else window.open(link, "_blank", "noopener,noreferrer");
};

const toElement = ({ to, subject, text, links }: Mail, close: () => void) =>
  element("article", {
    style: "padding:12px 0;border-top:1px solid #ddd;overflow-wrap:anywhere;",
    children: [
      element("small", { text: `Do: ${to}` }),
      element("strong", { text: subject, style: "display:block;" }),
      element("p", { text, style: "margin:4px 0;white-space:pre-line;" }),
      ...links.map((link) =>
        element("button", {
          text: "Otwórz link",
          style: SYSTEM_BUTTON,
          onClick: () => {
            close();
            follow(link);
          },
        }),
      ),
    ],
  });

const loadMails = async (): Promise<Mail[]> => {
  try {
    return await (await fetch(controlAddress("mail"))).json();
  } catch {
    return [];
  }
};

/** The patient's mail app: what the local backend would have sent, newest first. */
export const openMailbox = async () => {
  const mails = await loadMails();
  await askOnDevice({
    title: "Skrzynka pocztowa",
    text: mails.length ? undefined : "Nie ma żadnych wiadomości.",
    content: (answer) =>
      element("div", { children: mails.reverse().map((mail) => toElement(mail, () => answer("Zamknij"))) }),
    buttons: ["Zamknij"],
  });
};
