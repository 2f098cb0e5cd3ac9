/** Where Tab stops. */
export const STOPS = ["button", "input", "a[href]", "[tabindex='0']"]
  .map((stop) => `${stop}:not(:disabled, [tabindex='-1'])`)
  .join();
