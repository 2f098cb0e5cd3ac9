import { element, SYSTEM_BUTTON, SYSTEM_FONT } from "app/platform/simulated/element";

type Question<Answer extends string> = {
  title: string;
  text?: string;
  /** Further things to see; pressing one of them may answer too. */
  content?: (answer: (answer: Answer) => void) => Node;
  buttons: Answer[];
};

const COVER = "position:fixed;inset:0;z-index:2147483000;display:flex;background:rgba(0,0,0,.4);";
const WINDOW =
  "margin:auto;width:min(312px,calc(100% - 32px));max-height:calc(100% - 48px);box-sizing:border-box;overflow:auto;padding:24px 24px 14px;border-radius:28px;background:#fff;";

/** A window of the phone's system over the app. Answers with the button pressed; the back key presses the last one. */
export const askOnDevice = <Answer extends string>({ title, text, content, buttons }: Question<Answer>) =>
  new Promise<Answer>((resolve) => {
    const previousFocus = document.activeElement;
    const close = (answer: Answer) => {
      cover.remove();
      if (previousFocus instanceof HTMLElement) previousFocus.focus({ preventScroll: true });
      resolve(answer);
    };
    const row = element("div", {
      style:
        "display:flex;flex-wrap:wrap;justify-content:flex-end;position:sticky;bottom:-14px;background:#fff;padding:8px 0;",
      children: buttons.map((label) =>
        element("button", { text: label, style: SYSTEM_BUTTON, onClick: () => close(label) }),
      ),
    });
    const systemWindow = element("div", {
      style: SYSTEM_FONT + WINDOW,
      children: [
        element("strong", { text: title, style: "display:block;margin-bottom:8px;font-size:18px;" }),
        ...(text
          ? [element("p", { text, style: "margin:0 0 12px;white-space:pre-line;overflow-wrap:anywhere;" })]
          : []),
        ...(content ? [content(close)] : []),
        row,
      ],
    });
    systemWindow.role = "alertdialog";
    systemWindow.ariaLabel = title;
    const cover = element("div", { style: COVER, children: [systemWindow] });
    cover.addEventListener("keyup", (event) => {
      if (event.key !== "Escape") return;
      event.stopPropagation();
      close(buttons[buttons.length - 1]);
    });
    document.body.append(cover);
    row.querySelector("button")?.focus({ preventScroll: true });
  });
