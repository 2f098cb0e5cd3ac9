import { type Ref, type RefObject, useCallback, useContext, useImperativeHandle, useRef } from "react";
import type { ViewInstance } from "react-native";
import { ShowInPage } from "app/components/screen/ShowInPage";
import { moveFocus } from "app/platform/moveFocus";

/** Leads to a part of the page that is pressed and not typed into, for the eye and for screen readers. */
export const useLeadTo = () => {
  const showInPage = useContext(ShowInPage);
  return useCallback(
    (part: ViewInstance | null) => {
      showInPage(part);
      moveFocus(part);
    },
    [showInPage],
  );
};

/** A form leads to its first fault by giving that field the focus: answers the ref of what is pressed to fill it. */
export const useShownFault = (forms?: Ref<{ focus: () => void }>, pressed?: RefObject<ViewInstance | null>) => {
  const own = useRef<ViewInstance>(null);
  const part = pressed ?? own;
  const leadTo = useLeadTo();
  useImperativeHandle(forms, () => ({ focus: () => leadTo(part.current) }), [leadTo, part]);
  return part;
};
