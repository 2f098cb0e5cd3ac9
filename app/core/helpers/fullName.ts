type Named = { firstName?: string | null; lastName?: string | null };

/** Of some people only one of the two is known. */
export const fullName = ({ firstName, lastName }: Named) => [firstName, lastName].filter(Boolean).join(" ");
