import type { Backend } from "../Backend.ts";
import type { Account, Profile } from "../data/accounts.ts";
import { type BenefitCode, type BenefitType, benefits, createBenefitCode } from "../data/benefits.ts";
import { integer, integerText, oneOf, optional } from "../http/checks.ts";
import { Refusal } from "../http/Refusal.ts";
import { patientCall } from "../http/route.ts";
import { findPatient } from "./ownRecords.ts";

const personOf = (user: Account, userId = user.profile.id) => findPatient(user, userId);

const findValid = ({ data }: Backend, wanted: Pick<BenefitCode, "personId" | "type" | "discount">) =>
  data.benefitCodes.find(
    ({ personId, type, discount, expiresAt }) =>
      personId === wanted.personId && type === wanted.type && discount === wanted.discount && expiresAt > Date.now(),
  );

/** Patients also get it as a text message, to show at the reception. */
const issue = ({ data, mailbox }: Backend, { id, phone }: Profile, benefit: Pick<BenefitCode, "type" | "discount">) => {
  const issued = createBenefitCode(data.nextId++, { ...benefit, personId: id });
  data.benefitCodes.push(issued);
  mailbox.send({
    channel: "sms",
    kind: "benefitCode",
    to: phone,
    subject: "Kod autoryzacji",
    text: `Twój kod: ${issued.code}`,
  });
  return issued;
};

const types = Object.keys(benefits) as BenefitType[];

export const medicalAssistanceCalls = [
  patientCall("GET", "/MedicalAssistance/hasValidCode", ({ backend, user, query }) => {
    const { type, userId } = query({
      // A discount is used up at once, so nobody asks for an old code.
      type: oneOf(...types.filter((type) => type !== "fitrytm")),
      userId: optional(integerText),
    });
    return { hasValidCode: findValid(backend, { personId: personOf(user, userId).id, type }) !== undefined };
  }),

  /** Gives the code that is still valid, or else a new one. */
  patientCall("POST", "/MedicalAssistance/generateCodeForMedicalAssistance", ({ backend, user, body }) => {
    const { userId, type, discount } = body({
      type: oneOf(...types),
      userId: optional(integer),
      discount: optional(oneOf(20, 40)),
    });
    if ((type === "fitrytm") !== (discount !== undefined)) throw new Refusal(400, "Wybierz kod rabatowy.");
    const person = personOf(user, userId);
    if (!person[benefits[type].entitlement]) {
      throw new Refusal(403, `Pakiet nie obejmuje tej usługi (${person.firstName} ${person.lastName}).`);
    }
    const benefit = { type, discount };
    const { code, expiresAt } =
      findValid(backend, { ...benefit, personId: person.id }) ?? issue(backend, person, benefit);
    return { code, expiresAt: new Date(expiresAt).toISOString() };
  }),
];
