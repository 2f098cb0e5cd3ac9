import { MMKVStorage } from "app/platform/storage";

export const MMKVSave = (key: string, value: object | number) => MMKVStorage.set(key, JSON.stringify(value));

/** Nothing when the key is absent or holds another type. */
export function MMKVLoad<Value extends object>(key: string, type: "object"): Value | null;
export function MMKVLoad(key: string, type: "number"): number | null;
export function MMKVLoad(key: string, type: "object" | "number") {
  try {
    const value = JSON.parse(MMKVStorage.getString(key) ?? "null");
    return typeof value === type ? value : null;
  } catch {
    return null;
  }
}

export const MMKVRemove = (key: string) => MMKVStorage.delete(key);
