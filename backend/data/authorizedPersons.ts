import { makePesel } from "./identityNumbers.ts";

/** Known by a PESEL number or, lacking one, by a document. */
export type AuthorizedPerson = {
  id: number;
  firstName: string;
  lastName: string;
  phone: string;
  pesel?: string;
  document?: { id: string; type: "passport" | "idCard" | "other" };
};

/** Who may see whose medical records, by the patient's id. */
export const createAuthorizedPersons = () =>
  new Map<number, AuthorizedPerson[]>([
    [
      10401,
      [
        {
          id: 10501,
          firstName: "Tomasz",
          lastName: "Kowalski",
          phone: "501200302",
          pesel: makePesel(new Date("1985-02-17"), 4419),
        },
      ],
    ],
  ]);
