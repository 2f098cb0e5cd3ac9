import { STOPS } from "app/platform/browser/stops";
import { returnToScreen } from "app/platform/browser/titleFocus";

export const holdFocus: typeof import("./holdFocus").holdFocus = (view, close) => {
  const dialog = view as unknown as HTMLElement;
  const opener = document.activeElement as HTMLElement | null;
  const isInside = () => document.activeElement === document.body || dialog.contains(document.activeElement);
  const isCovered = () => !isInside() || dialog.closest("[aria-hidden=true]") !== null;

  const turnAtEnds = (event: KeyboardEvent) => {
    if (event.key !== "Tab" || isCovered()) return;
    const stops = [...dialog.querySelectorAll<HTMLElement>(STOPS)];
    const [next, end] = event.shiftKey ? [stops.at(-1), stops[0]] : [stops[0], stops.at(-1)];
    if (![end, dialog, document.body].includes(document.activeElement as HTMLElement)) return;
    event.preventDefault();
    next?.focus();
  };
  const closeWithEscape = (event: KeyboardEvent) => {
    if (event.key !== "Escape" || isCovered()) return;
    // As with every window, it is then no press of a phone's back button.
    event.stopPropagation();
    close();
  };
  dialog.focus({ preventScroll: true });
  document.addEventListener("keydown", turnAtEnds);
  document.addEventListener("keyup", closeWithEscape);
  return () => {
    document.removeEventListener("keydown", turnAtEnds);
    document.removeEventListener("keyup", closeWithEscape);
    if (!isInside()) return;
    opener?.focus({ preventScroll: true });
    returnToScreen();
  };
};
