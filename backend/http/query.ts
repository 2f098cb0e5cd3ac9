export type QueryValue = string | QueryValue[] | { [name: string]: QueryValue };

/** Reads `a=1&list[0]=x&outer[inner]=y`; repeated and empty-bracket keys count as lists too. */
export const parseQuery = (search: URLSearchParams): Record<string, QueryValue> => {
  const result: Record<string, unknown> = Object.create(null);
  for (const [key, value] of search) {
    const path = [key.replace(/\[.*$/, ""), ...Array.from(key.matchAll(/\[([^\]]*)\]/g), (match) => match[1] ?? "")];
    put(result, path, value);
  }
  return toLists(result) as Record<string, QueryValue>;
};

const put = (target: Record<string, unknown>, [name = "", ...rest]: string[], value: string) => {
  const key = name === "" ? String(Object.keys(target).length) : name;
  if (rest.length > 0) {
    const inner = typeof target[key] === "object" ? target[key] : Object.create(null);
    target[key] = inner;
    put(inner as Record<string, unknown>, rest, value);
  } else if (key in target) {
    target[key] = [target[key], value].flat();
  } else {
    target[key] = value;
  }
};

const toLists = (value: unknown): unknown => {
  if (typeof value !== "object" || value === null || Array.isArray(value)) return value;
  const entries = Object.entries(value);
  const isList = entries.length > 0 && entries.every(([key]) => /^\d+$/.test(key));
  if (isList) return entries.map(([, item]) => toLists(item));
  return Object.fromEntries(entries.map(([key, item]) => [key, toLists(item)]));
};
