type Outcome = { passed: number; failed: number };

const total: Outcome = { passed: 0, failed: 0 };

/** Runs one part of the checks, tells how it went and counts it. A part that holds many tests answers their numbers. */
export const step = async (name: string, work: () => Promise<Outcome | unknown>) => {
  const start = Date.now();
  const tell = (result: string) => console.log(`${result} ${name} (${Math.round((Date.now() - start) / 1000)} s)`);
  try {
    const outcome = (await work()) as Partial<Outcome> | undefined;
    const { passed = 1, failed = 0 } = typeof outcome === "object" ? outcome : {};
    total.passed += passed;
    total.failed += failed;
    tell(failed ? "FAILED" : passed ? "ok" : "nothing to check:");
  } catch (problem) {
    total.failed += 1;
    tell("FAILED");
    console.log((problem as Error).message);
  }
};

export const finish = () => {
  console.log(`${total.passed} passed, ${total.failed} failed`);
  process.exit(total.failed ? 1 : 0);
};
