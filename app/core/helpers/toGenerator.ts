/**
 * Waits in a flow without losing the type of the answer: `yield* toGenerator(promise)`. Another flow may be given too:
 * to its caller it is a promise, though its type still says generator.
 */
export function* toGenerator<Answer>(
  work: Promise<Answer> | Generator<unknown, Answer, never>,
): Generator<unknown, Answer, unknown> {
  return (yield work) as Answer;
}
