/** Milliseconds before each further try. */
const PAUSES = [100, 400];

/** A device may fail to give what it keeps, and give it a moment later. */
export const readAgain = async <Kept>(read: () => Promise<Kept>): Promise<Kept> => {
  for (const pause of PAUSES) {
    try {
      return await read();
    } catch {
      await new Promise((resolve) => setTimeout(resolve, pause));
    }
  }
  return read();
};
