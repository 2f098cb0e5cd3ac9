/**
 * Marks the failures that the app goes on without. It writes nothing: what is handed to it may hold
 * a patient's data. Put a console call here while looking for a fault.
 */
export const consoleDev = (_label: string, ..._values: unknown[]): void => {};
