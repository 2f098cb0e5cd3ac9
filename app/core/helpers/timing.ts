export const delay = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/** Nothing if the answer takes longer. */
export const within = async <Answer>(milliseconds: number, answer: Promise<Answer>) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), milliseconds);
  });
  try {
    return await Promise.race([late, answer]);
  } finally {
    clearTimeout(timer);
  }
};

/** Runs the action once its calls have paused for that long, with the last call's arguments, or never if cancelled. */
export const debounce = <Arguments extends unknown[]>(action: (...args: Arguments) => void, wait: number) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const run = (...args: Arguments) => {
    clearTimeout(timer);
    timer = setTimeout(() => action(...args), wait);
  };
  return Object.assign(run, { cancel: () => clearTimeout(timer) });
};
