import { useEffect, useState } from "react";

/** Follows a flag, but goes off some milliseconds after it. */
export const useLateEnd = (isOn: boolean, milliseconds: number) => {
  const [isLate, setIsLate] = useState(isOn);
  useEffect(() => {
    if (isOn) {
      setIsLate(true);
      return;
    }
    const timer = setTimeout(() => setIsLate(false), milliseconds);
    return () => clearTimeout(timer);
  }, [isOn, milliseconds]);
  return isOn || isLate;
};
