import { useEffect, useState } from "react";
import { LoadedValue } from "app/core/LoadedValue";

/** What only one screen shows, asked for as soon as that opens. */
export const useLoadedValue = <Value>(first: Value, fetch: () => Promise<{ data: Value }>, isWanted = true) => {
  const [loaded] = useState(() => new LoadedValue(first, fetch));
  useEffect(() => {
    if (isWanted) loaded.load();
  }, [loaded, isWanted]);
  return loaded;
};
