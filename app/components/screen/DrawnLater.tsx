import { type PropsWithChildren, useDeferredValue } from "react";

/** What nobody looks for first is drawn right after the rest, which is then shown sooner. */
export const DrawnLater = ({ children }: PropsWithChildren) => useDeferredValue(true, false) && children;
