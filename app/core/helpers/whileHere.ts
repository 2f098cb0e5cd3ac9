/** From one sign-out to the next. */
let stay = {};

/** For the sign-out: from now on nothing comes of what the patient has asked for. */
export const endStay = () => {
  stay = {};
};

/**
 * Work that waits for something ends there once its patient has signed out, so that it neither changes nor says anything
 * to the next person. All calls of `api` are waited for in this way.
 */
export const whileHere = <Result>(work: Promise<Result>) => {
  const current = stay;
  return new Promise<Result>((resolve, reject) => {
    const ifHere =
      <Value>(settle: (value: Value) => void) =>
      (value: Value) => {
        if (stay === current) settle(value);
      };
    work.then(ifHere(resolve), ifHere(reject));
  });
};
