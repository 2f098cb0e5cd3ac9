import { returnToTitle } from "app/platform/browser/titleFocus";

/** Where Tab stops. */
const STOPS = ["button", "input", "a[href]", "[tabindex='0']"]
  .map((stop) => `${stop}:not(:disabled, [tabindex='-1'])`)
  .join();

export const holdFocus: typeof import("./holdFocus").holdFocus = (view, close) => {
  const panel = view as unknown as HTMLElement;
  const opener = document.activeElement as HTMLElement | null;
  const hasFocus = () => document.activeElement === document.body || panel.contains(document.activeElement);

  const handleKey = (event: KeyboardEvent) => {
    if (!hasFocus() || panel.closest("[aria-hidden=true]")) return;
    if (event.key === "Escape") close();
    if (event.key !== "Tab") return;
    const stops = [...panel.querySelectorAll<HTMLElement>(STOPS)];
    const [first, last] = event.shiftKey ? [stops.at(-1), stops[0]] : [stops[0], stops.at(-1)];
    const isAtEnd = [last, panel, document.body].includes(document.activeElement as HTMLElement);
    if (!isAtEnd) return;
    event.preventDefault();
    first?.focus();
  };
  panel.focus({ preventScroll: true });
  document.addEventListener("keydown", handleKey);
  return () => {
    document.removeEventListener("keydown", handleKey);
    if (!hasFocus()) return;
    opener?.focus({ preventScroll: true });
    if (document.activeElement !== opener) returnToTitle();
  };
};
