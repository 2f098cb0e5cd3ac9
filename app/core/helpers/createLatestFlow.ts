import { isFlowCancellationError } from "mobx";

type Flow<Answer> = Promise<Answer> & { cancel: () => void };

/**
 * Keeps late answers out: a store's flow that is run here is cancelled, and so changes nothing any more, when the next
 * one is run or when its question is dropped.
 */
export const createLatestFlow = () => {
  let current: Flow<unknown> | undefined;

  const drop = () => {
    current?.cancel();
    current = undefined;
  };

  /** Answers nothing when the flow was cancelled. */
  const run = async <Answer>(flow: Flow<Answer>): Promise<{ answer: Answer } | undefined> => {
    drop();
    current = flow;
    try {
      return { answer: await flow };
    } catch (error) {
      if (isFlowCancellationError(error as Error)) return undefined;
      throw error;
    }
  };

  return { run, drop };
};
