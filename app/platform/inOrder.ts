import { within } from "app/core/helpers/timing";

const inTime = async <T>(job: Promise<T>, longest: number) => {
  const end = await within(
    longest,
    job.then((result) => ({ result })),
  );
  if (!end) throw new Error("It takes too long");
  return end.result;
};

/**
 * Runs asynchronous jobs one after another, so that a slow earlier write never replaces a later one. One that may never
 * end needs a limit in milliseconds, after which it fails and the next has its turn.
 */
export const createQueue = (longest?: number) => {
  let last: Promise<unknown> = Promise.resolve();
  return <T>(job: () => Promise<T>): Promise<T> => {
    const result = last.then(() => (longest ? inTime(job(), longest) : job()));
    last = result.catch(() => undefined);
    return result;
  };
};
