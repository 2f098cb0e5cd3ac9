import type { ChangeOutcome } from "app/api/results";
import { consoleDev } from "app/core/helpers/consoleDev";

type Options = {
  /** What the record doesn't show yet may still come about, and costs money: nobody is told that it hasn't. */
  mayComeLate?: boolean;
};

/**
 * For a change that does no harm when it is made twice. If its answer got lost, or a second try is refused as the first
 * one has arrived, the record itself tells whether it is as the patient wants it. `find` gives it, or just true, if so;
 * it fails when that can't be found out now.
 */
export const verifyChange = async <Data, Found>(
  call: Promise<ChangeOutcome<Data>>,
  find: () => Promise<Found | false | undefined>,
  { mayComeLate = false }: Options = {},
): Promise<ChangeOutcome<Data | Found>> => {
  const outcome = await call;
  if (outcome.kind === "done") return outcome;
  try {
    const data = await find();
    if (data) return { kind: "done", data };
    return outcome.kind === "unknown" && !mayComeLate ? { kind: "refused" } : outcome;
  } catch (error) {
    consoleDev("Verify a change", error);
    return { kind: "unknown" };
  }
};
