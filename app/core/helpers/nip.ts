/** Digits of a company's tax number. */
export const NIP_LENGTH = 10;

/** As it is written on letters and invoices: with hyphens, some also with the country. */
export const toNip = (text: string) => text.replace(/^\s*PL|[\s-]/gi, "").slice(0, NIP_LENGTH);
