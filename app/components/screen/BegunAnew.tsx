import { type PropsWithChildren, useState } from "react";
import { OwnStores, useStores } from "app/core/useStores";

/** What the patient does here has nothing to do with what is begun on the other screens. */
export const BegunAnew = ({ children }: PropsWithChildren) => {
  const around = useStores();
  const [root] = useState(() => around.beginAnew());
  return <OwnStores value={root}>{children}</OwnStores>;
};
