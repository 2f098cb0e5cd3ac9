import { getPersonnelTitle } from "app/core/helpers/getPersonnelTitle";
import { titleCase } from "app/core/helpers/texts";

/** Backends send many names in capitals. */
export const formatNameParts = (name: string) =>
  name
    .trim()
    .replace(/\s+/g, " ")
    .replace(/[^\s-]+/g, titleCase);

/** The name of a doctor or nurse as lists show it. */
export const formatFullPersonnelName = (degree?: string, firstName?: string, lastName?: string) =>
  getPersonnelTitle(degree, firstName && formatNameParts(firstName), lastName && formatNameParts(lastName));
