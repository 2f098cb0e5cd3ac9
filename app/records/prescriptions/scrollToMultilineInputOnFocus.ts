import type { ScrollViewInstance, TextInputInstance } from "react-native";
import { ANIMATION_SLOWER } from "app/core/constants";
import { isIOS } from "app/platform/flags";

/** iOS doesn't move a field of several lines out from under the keyboard by itself. */
export const scrollToMultilineInputOnFocus = (
  scrollView: ScrollViewInstance | null,
  input: TextInputInstance | null,
  offset: number,
) => {
  const content = scrollView?.getInnerViewRef();
  if (!isIOS || !content || !input) return;
  input.measureLayout(content, (_left, top) => {
    setTimeout(() => scrollView?.scrollTo({ y: top - offset, animated: true }), ANIMATION_SLOWER);
  });
};
