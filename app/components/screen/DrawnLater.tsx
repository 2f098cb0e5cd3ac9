import { type PropsWithChildren, useEffect, useState } from "react";

/** What nobody looks for first is drawn once the rest can be seen. */
export const DrawnLater = ({ children }: PropsWithChildren) => {
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => setIsDrawn(true));
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, []);
  return isDrawn && children;
};
