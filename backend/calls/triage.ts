import { findStatement, triageOf } from "../data/triage.ts";
import { integer, integerText } from "../http/checks.ts";
import { Refusal } from "../http/Refusal.ts";
import { guestCall } from "../http/route.ts";

const knownStatement = (id: number) => {
  const statement = findStatement(id);
  if (!statement) throw new Refusal(404, "Nie ma takiej odpowiedzi");
  return statement;
};

export const triageCalls = [
  guestCall("GET", "/Triage/List", ({ query }) => {
    const tree = triageOf(query({ serviceId: integerText }).serviceId);
    if (!tree) throw new Refusal(404, "Ta usługa nie wymaga wstępnych pytań");
    return { results: tree };
  }),

  /** Counts what patients choose. */
  guestCall("POST", "/Triage/Analytics", ({ body }) => {
    knownStatement(body({ triageItemId: integer }).triageItemId);
  }),

  /** Says whether the patient may go on with this statement, and if not, what to do instead. */
  guestCall("POST", "/Triage/Checks/:id", ({ user, params }) => {
    const { advice, isForCoordinatedCare, goTo } = knownStatement(Number(params.id));
    if (advice) return { error: true, message: advice };
    if (isForCoordinatedCare && !user?.profile.coordinatedCareServiceId) {
      return {
        error: true,
        message: "Nie widzimy planu opieki koordynowanej. Umów się najpierw do lekarza rodzinnego, on go ułoży.",
      };
    }
    return { error: false, navigation: goTo };
  }),
];
