/**
 * Some backends write null where others leave a member out: either way nothing is there. So null becomes undefined,
 * here alone, and goes out of lists. The fresh answer itself is changed, as it may hold thousands of records.
 */
export const withoutNulls = (value: unknown): unknown => {
  if (typeof value !== "object" || value === null) return value ?? undefined;
  if (Array.isArray(value)) return value.filter((entry) => entry !== null).map(withoutNulls);
  const record = value as Record<string, unknown>;
  for (const key of Object.keys(record)) {
    const member = record[key];
    if (typeof member === "object") record[key] = withoutNulls(member);
  }
  return record;
};
