import type { AuthorizedPersonData } from "app/account/persons/authorizedPersonApi";
import { type AuthorizedPerson, AuthorizedPersonDocumentType } from "app/core/entities/account";
import { formatPhoneNumber } from "app/core/helpers/texts";

/** An authorised person as the form holds them; nobody yet has empty fields. */
export const toPersonFields = (person: Partial<AuthorizedPerson> = {}) => {
  const { firstName = "", lastName = "", phone = "", pesel = "", document } = person;
  return {
    firstName,
    lastName,
    phone: formatPhoneNumber(phone),
    pesel,
    documentType: document?.type ?? AuthorizedPersonDocumentType.Passport,
    documentNumber: document?.id ?? "",
  };
};

export type PersonFields = ReturnType<typeof toPersonFields>;

export const toPersonData = (fields: PersonFields, hasNoPesel: boolean): AuthorizedPersonData => ({
  firstName: fields.firstName.trim(),
  lastName: fields.lastName.trim(),
  phone: fields.phone.replaceAll(" ", ""),
  ...(hasNoPesel
    ? { document: { id: fields.documentNumber.trim(), type: fields.documentType } }
    : { pesel: fields.pesel }),
});
