import { protectedStorage } from "app/platform/protectedStorage";

/** Data that waits, encrypted, while the browser shows a page of somebody else in the app's place. */
export const saveHandover = (key: string, value: object): Promise<void> =>
  protectedStorage.setItem(key, JSON.stringify(value));

/** Hands the data out once: whatever becomes of it, nothing stays behind. */
export const takeHandover = async <T>(key: string): Promise<T | null> => {
  const text = await protectedStorage.getItem(key);
  await protectedStorage.removeItem(key);
  return text ? (JSON.parse(text) as T) : null;
};
