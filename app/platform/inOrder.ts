/** Runs asynchronous jobs one after another, so that a slow earlier write never replaces a later one. */
export const createQueue = () => {
  let last: Promise<unknown> = Promise.resolve();
  return <T>(job: () => Promise<T>): Promise<T> => {
    const result = last.then(job);
    last = result.catch(() => undefined);
    return result;
  };
};
