/** What doctors usually prescribe at once, and what an order starts from. */
export const USUAL_PACKAGES = 3;
export const MOST_PACKAGES = 10;

type Drug = { id: number; lag?: number };

export const startFromUsual = <D extends Drug>(drugs: D[]) =>
  drugs.map((drug) => ({ ...drug, lag: Math.max(drug.lag ?? 0, USUAL_PACKAGES) }));

export const changePackages = <D extends Drug & { lag: number }>(drugs: D[], drugId: number, delta: number) =>
  drugs.map((drug) => (drug.id === drugId ? { ...drug, lag: drug.lag + delta } : drug));
