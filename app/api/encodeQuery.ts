/** Lists are written with an index (`id[0]=5&id[1]=7`), records with their names; an absent value is left out. */
export const encodeQuery = (query: object) =>
  Object.entries(query)
    .flatMap(([name, value]) => encodePairs(name, value))
    .join("&");

const encodePairs = (name: string, value: unknown): string[] => {
  if (value === undefined) return [];
  if (value instanceof Date) return encodePairs(name, value.toISOString());
  if (typeof value === "object" && value !== null) {
    return Object.entries(value).flatMap(([key, member]) => encodePairs(`${name}[${key}]`, member));
  }
  return [`${encodeURIComponent(name)}=${encodeURIComponent(String(value ?? ""))}`];
};
