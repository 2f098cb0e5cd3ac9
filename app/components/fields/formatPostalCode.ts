/** Puts the dash in while a postal code is typed or pasted, but not back in while it is deleted. */
export const formatPostalCode = (typed: string, previous: string) => {
  const text = typed.replace(/[^\d-]/g, "");
  const digits = text.replace(/-/g, "");
  const isShorter = text.length < previous.length;
  if (text.length > previous.length && digits.length === 2) return `${digits}-`;
  if (isShorter || digits.length <= 2) return text;
  return `${digits.slice(0, 2)}-${digits.slice(2, 5)}`;
};
