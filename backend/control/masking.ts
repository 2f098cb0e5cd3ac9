const isSecret = (name: string) => /password|token/i.test(name);

/** Longer ones are files written as text. */
const LONGEST_SHOWN = 10_000;

const maskText = (value: string) => (value.length > 4 ? `***${value.slice(-4)}` : "***");

/** A copy in which passwords and tokens show their last 4 characters only, and files their length. */
export const maskSecrets = (value: unknown, name = ""): unknown => {
  if (typeof value === "string") {
    if (value.length > LONGEST_SHOWN) return `${value.length} characters`;
    return isSecret(name) && value !== "" ? maskText(value) : value;
  }
  if (Array.isArray(value)) return value.map((item) => maskSecrets(item, name));
  if (typeof value !== "object" || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, maskSecrets(item, key)]));
};

export const maskHeaders = (headers: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(headers).map(([name, value]) => [
      name,
      name === "authorization" ? value.replace(/\S+$/, maskText) : value,
    ]),
  );
