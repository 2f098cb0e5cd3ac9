import { UIManager } from "react-native";

type Focus = { focus: (element: HTMLElement) => void };

const manager = UIManager as unknown as Focus;
const focusByDefault = manager.focus;

/**
 * Left to itself, a closing dialog takes the focus from whoever has gone on before it had faded, and the button that
 * opened it out of the order in which Tab moves.
 */
manager.focus = (element) => {
  const isInDialog = element.closest("[role=dialog]");
  const hasGoneOn = document.activeElement && document.activeElement !== document.body;
  if (hasGoneOn && !isInDialog) return;
  if (element.nodeName === "BUTTON") element.focus();
  else focusByDefault(element);
};
