import { UIManager } from "react-native";

type Focus = { focus: (element: HTMLElement) => void };

const manager = UIManager as unknown as Focus;
const focusByDefault = manager.focus;

/** Left to itself, a closing dialog takes the button that opened it out of the order in which Tab moves. */
manager.focus = (element) => (element.nodeName === "BUTTON" ? element.focus() : focusByDefault(element));
