/** Puts together `a=1&list[0]=x&outer[inner]=y`; repeated and empty-bracket keys count as lists too. */
export const nestFields = (fields: Iterable<readonly [string, unknown]>): Record<string, unknown> => {
  const result: Record<string, unknown> = Object.create(null);
  for (const [key, value] of fields) {
    const path = [key.replace(/\[.*$/, ""), ...Array.from(key.matchAll(/\[([^\]]*)\]/g), (match) => match[1] ?? "")];
    put(result, path, value);
  }
  return Object.fromEntries(Object.entries(result).map(([name, value]) => [name, toLists(value)]));
};

const put = (target: Record<string, unknown>, [name = "", ...rest]: string[], value: unknown) => {
  const key = name === "" ? String(Object.keys(target).length) : name;
  if (rest.length > 0) {
    const inner = isNest(target[key]) ? target[key] : Object.create(null);
    target[key] = inner;
    put(inner, rest, value);
  } else if (key in target) {
    target[key] = [target[key], value].flat();
  } else {
    target[key] = value;
  }
};

const isNest = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && Object.getPrototypeOf(value) === null;

const toLists = (value: unknown): unknown => {
  if (!isNest(value)) return value;
  const entries = Object.entries(value);
  const isList = entries.length > 0 && entries.every(([key]) => /^\d+$/.test(key));
  if (isList) return entries.map(([, item]) => toLists(item));
  return Object.fromEntries(entries.map(([key, item]) => [key, toLists(item)]));
};
