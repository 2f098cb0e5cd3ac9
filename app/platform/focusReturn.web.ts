import { UIManager } from "react-native";
import { findLatestFocus, returnToScreen } from "app/platform/browser/titleFocus";

type Focus = { focus: (element: HTMLElement) => void };

const manager = UIManager as unknown as Focus;
const focusByDefault = manager.focus;
const shields = new Set<HTMLElement>();

/**
 * Dialogs hold the focus until they have faded, and then give it back to what opened them. Left to themselves, they
 * take it from whoever has gone on by then, and a button out of the order in which Tab moves.
 */
manager.focus = (element) => {
  const isDialogAround = element.querySelector("[aria-modal]") !== null;
  const isClosing = [...shields].some((shield) => element.contains(shield));
  const hasGoneOn = document.activeElement && document.activeElement !== document.body;
  if (isClosing || (hasGoneOn && !isDialogAround)) return;
  const latest = isDialogAround ? element : findLatestFocus(element);
  if (latest.nodeName === "BUTTON") latest.focus();
  else focusByDefault(latest);
};

/** For what covers a window while it closes: nothing beside it takes the focus any more. */
export const letFocusGo: typeof import("./focusReturn").letFocusGo = (cover) => {
  const shield = cover as HTMLElement;
  const others = [...(shield.parentElement?.children ?? [])].filter((element) => element !== shield) as HTMLElement[];
  const setInert = (isInert: boolean) => {
    for (const element of others) element.inert = isInert;
  };
  shields.add(shield);
  setInert(true);
  return () => {
    shields.delete(shield);
    setInert(false);
  };
};

/**
 * For whatever has gone with its buttons, a window or a part of the screen. By then a window has given the focus back, if
 * there is anything left to give it to.
 */
export const settleFocus: typeof import("./focusReturn").settleFocus = () => {
  setTimeout(returnToScreen);
};
