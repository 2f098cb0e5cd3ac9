import { activateKeepAwakeAsync, deactivateKeepAwake } from "expo-keep-awake";

const ignore = () => {};

/** Who watches and listens doesn't touch the screen. Gives what lets it dim and lock again. */
export const keepAwake = (): (() => void) => {
  activateKeepAwakeAsync().catch(ignore);
  return () => {
    deactivateKeepAwake().catch(ignore);
  };
};
