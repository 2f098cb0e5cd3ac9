import { translate } from "app/core/translate";

/** Degree, last name, first name, as the backend writes them. */
export const getPersonnelTitle = (degree?: string, firstName?: string, lastName?: string) => {
  if (!degree && !firstName && !lastName) return "";
  if (!firstName || !lastName) return translate("error.noData");
  return [degree, lastName, firstName].filter(Boolean).join(" ");
};
