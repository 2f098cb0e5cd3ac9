import { type Ref, useContext, useImperativeHandle, useRef } from "react";
import type { ViewInstance } from "react-native";
import { ShowInPage } from "app/components/screen/ShowInPage";

/**
 * A form leads to its first fault by giving that field the focus. One that is pressed and not typed into is scrolled
 * into view instead: answers the ref of what is to be seen.
 */
export const useShownFault = (forms?: Ref<{ focus: () => void }>) => {
  const part = useRef<ViewInstance>(null);
  const showInPage = useContext(ShowInPage);
  useImperativeHandle(forms, () => ({ focus: () => showInPage(part.current) }), [showInPage]);
  return part;
};
