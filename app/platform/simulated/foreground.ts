let isInFront = true;
const listeners = new Set<(isInFront: boolean) => void>();

/** Whether the app is on the simulated phone's screen or behind its home screen. */
export const foreground = {
  isInFront: () => isInFront,
  set: (value: boolean) => {
    if (value === isInFront) return;
    isInFront = value;
    for (const listener of [...listeners]) listener(value);
  },
  onChange: (listener: (isInFront: boolean) => void) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};
