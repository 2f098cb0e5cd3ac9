/** Browsers fill saved passwords in soon after the page has loaded, but report them only at the next press or key. */
const CHECKS_AT = [100, 500, 1500];

export const onAutofill: typeof import("./autofill").onAutofill = (input, onFilled) => {
  const element = input as unknown as HTMLInputElement | null;
  const timers = CHECKS_AT.map((time) => setTimeout(() => element?.matches(":autofill") && onFilled(), time));
  return () => timers.forEach(clearTimeout);
};
