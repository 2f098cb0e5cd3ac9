/** Puts the dash in while a postal code is typed or pasted; while one is deleted, the dash may go too. */
export const formatPostalCode = (typed: string, previous: string) => {
  const text = typed.replace(/[^\d-]/g, "");
  const digits = text.replace(/-/g, "");
  const isDeleted = text.length < previous.length && digits.length < 5;
  if (text.length > previous.length && digits.length === 2) return `${digits}-`;
  if (isDeleted || digits.length <= 2) return text;
  return `${digits.slice(0, 2)}-${digits.slice(2, 5)}`;
};
