import { translate } from "app/core/translate";

/** The rule of a field that has to be chosen from a list: true, or the message that it is still empty. */
export const validateField = (value: { name?: string } | null | undefined, isSkipped = false) =>
  isSkipped || Boolean(value?.name) || translate("error.fieldIsRequired");
