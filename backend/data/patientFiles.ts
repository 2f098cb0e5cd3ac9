import { makePesel } from "./identityNumbers.ts";

/**
 * People with a paper file at a medical centre but no account. Their PESEL can't be taken by a plain
 * registration: they prove who they are at the national login node first.
 */
export const patientsOnFile = [
  { id: 10430, firstName: "Marek", lastName: "Zieliński", pesel: makePesel(new Date(Date.UTC(1979, 6, 15)), 4437) },
];
