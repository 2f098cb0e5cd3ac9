import { heartProgram } from "../data/programs.ts";
import { nothing } from "../http/answers.ts";
import { integer, optional } from "../http/checks.ts";
import { Refusal } from "../http/Refusal.ts";
import { guestCall, patientCall } from "../http/route.ts";

export const programCalls = [
  /** Only those whom somebody has identified are invited. */
  guestCall("GET", "/api/v1/Programs", ({ backend, user }) => {
    if (user?.profile.level !== "Full") throw new Refusal(404, "Nie prowadzimy teraz żadnego programu");
    return heartProgram(backend.data.programMembers.has(user.profile.id));
  }),

  patientCall("POST", "/api/v1/Programs/Analytics", ({ body }) => {
    body({ programId: integer, programScreenId: optional(integer), programButtonId: integer });
    return nothing();
  }),

  patientCall("POST", "/api/v1/Programs/7/Members", ({ backend, user }) => {
    backend.data.programMembers.add(user.profile.id);
    return nothing();
  }),

  patientCall("DELETE", "/api/v1/Programs/7/Members", ({ backend, user }) => {
    backend.data.programMembers.delete(user.profile.id);
    return nothing();
  }),
];
