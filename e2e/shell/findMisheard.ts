import type { Drawing, View } from "./Drawing.ts";

type State = { checked?: boolean; expanded?: boolean; busy?: boolean };
type Platform = "android" | "ios";

const isLink = ({ props }: View) => props.accessibilityRole === "link";

const findLinks = (view: View): View[] => view.children.flatMap((child) => (isLink(child) ? child : findLinks(child)));

const isHidden = ({ props }: View) =>
  props.accessibilityElementsHidden === true || props.importantForAccessibility === "no-hide-descendants";

/** What React Native's own code makes of a view for the phone's screen reader, where nobody can have meant it. */
const findFault = (view: View, drawing: Drawing, platform: Platform) => {
  const { name, props } = view;
  const { checked, expanded, busy } = (props.accessibilityState ?? {}) as State;
  const role = props.role ?? props.accessibilityRole;
  const words = props.accessibilityLabel ?? drawing.textOf(view);
  const isText = name === "RCTText";
  const isInput = name.includes("TextInput");
  const links = isText ? findLinks(view) : [];

  if (props.accessible && !words && !isInput) return "is read without a word";
  if (platform === "ios") {
    const isEnglish = role === "checkbox" || role === "radio" || (role !== "switch" && checked !== undefined);
    if (isEnglish || expanded || busy) return "is told in English";
    const isTakenForLink = links.length === 1 && props.accessibilityLabel === drawing.textOf(links[0]);
    return isTakenForLink && "hides its link";
  }
  if (name.includes("ScrollView") && role) return "isn't scrolled";
  if (isText && isLink(view) && !props.accessibilityActions) return "can't be clicked";
  if (links.length === 1 && drawing.textOf(links[0]) === drawing.textOf(view))
    return "can't be clicked, as a link is all it holds";
  return isInput && props.text && !props.placeholder && !props.secureTextEntry && "is read without its name";
};

export const findMisheard = (drawing: Drawing, platform: Platform) => {
  const faults: string[] = [];
  for (const path of drawing.views()) {
    const fault = !path.some(isHidden) && findFault(path[0], drawing, platform);
    const words = path.map((view) => view.props.accessibilityLabel ?? drawing.textOf(view)).find(Boolean);
    if (fault) faults.push(`${path[0].name} ${fault}: ${words}`);
  }
  return faults;
};
