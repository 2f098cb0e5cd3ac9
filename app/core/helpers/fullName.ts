/** Some patients have only one of the two. */
export const fullName = ({ firstName, lastName }: { firstName?: string; lastName?: string }) =>
  [firstName, lastName].filter(Boolean).join(" ");
