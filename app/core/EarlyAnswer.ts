import { areEqual } from "app/core/helpers/json";

/** Milliseconds for which an answer is as good as new. */
const FRESH_FOR = 3 * 60_000;

/**
 * What a press will need, asked for before it. The press itself asks only if the answer is for something else, has got
 * lost or is too old.
 */
export class EarlyAnswer<Question, Answer> {
  private asked?: { question: Question; time: number; answer: Promise<Answer | undefined> };

  /** To give nothing is to fail. */
  constructor(private readonly fetch: (question: Question) => Promise<Answer>) {}

  ask(question: Question) {
    this.asked = { question, time: Date.now(), answer: this.fetch(question).catch(() => undefined) };
  }

  async get(question: Question): Promise<Answer> {
    const { asked } = this;
    const isFresh = asked && areEqual(asked.question, question) && Date.now() - asked.time < FRESH_FOR;
    return (isFresh && (await asked.answer)) || this.fetch(question);
  }

  reset() {
    this.asked = undefined;
  }
}
