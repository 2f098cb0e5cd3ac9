export const delay = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/** With no time given the action runs after the current work. */
export const asyncCallback = async (action: () => void, milliseconds = 0) => {
  await delay(milliseconds);
  action();
};

/** Runs the action once its calls have paused for the given time, with the last call's arguments. */
export const debounce = <Arguments extends unknown[]>(action: (...args: Arguments) => void, wait: number) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (...args: Arguments) => {
    clearTimeout(timer);
    timer = setTimeout(() => action(...args), wait);
  };
};
