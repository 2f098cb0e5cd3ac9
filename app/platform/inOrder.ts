import { within } from "app/core/helpers/timing";

type Job<T> = () => Promise<T>;

/**
 * Runs asynchronous jobs one after another, so that a slow earlier write never replaces a later one. One that takes
 * longer, in milliseconds, fails, and until it does end all others fail at once.
 */
export const createQueue = (longest: number) => {
  let last: Promise<unknown> = Promise.resolve();
  let isStuck = false;
  const inTime = async <T>(job: Job<T>) => {
    if (isStuck) throw new Error("An earlier job hasn't ended");
    const work = job().finally(() => {
      isStuck = false;
    });
    const end = await within(
      longest,
      work.then((result) => ({ result })),
    );
    isStuck = !end;
    if (!end) throw new Error("It takes too long");
    return end.result;
  };
  return <T>(job: Job<T>): Promise<T> => {
    const result = last.then(() => inTime(job));
    last = result.catch(() => undefined);
    return result;
  };
};
