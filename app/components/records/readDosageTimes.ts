import { dosageRegex } from "app/core/helpers/patterns";
import { type TxKey, translate } from "app/core/translate";

const TIMES: TxKey[] = ["prescription.morning", "prescription.none", "prescription.evening"];

/** At which times of day a drug is taken, if its dosage ends in a schedule such as "S. 1-0-1". */
export const readDosageTimes = (dosage = "") => {
  const [schedule = ""] = dosageRegex.exec(dosage) ?? [];
  const amounts = schedule.match(/[01|]+/g) ?? [];
  return TIMES.filter((_, index) => amounts[index]?.includes("1"))
    .map((time) => translate(time))
    .join(", ");
};
