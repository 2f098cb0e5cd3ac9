import { deployment } from "../../app/core/config/deployment.ts";
import { findPozFacility, findPozPersonnel, findSisters } from "../data/catalogue/primaryCare.ts";
import { keepPart } from "../data/declarations.ts";
import { Answer, nothing } from "../http/answers.ts";
import { flagText, integer, integerText, listOf, oneOf, optional } from "../http/checks.ts";
import { pageOf, paging } from "../http/paging.ts";
import { Refusal } from "../http/Refusal.ts";
import { openCall, patientCall } from "../http/route.ts";
import { findPatient } from "./ownRecords.ts";
import { documentShape, fillDataShape, readDeclaredPart, readForm } from "./readDeclaredPart.ts";

export const declarationCalls = [
  patientCall("GET", "/Declaration", ({ backend, user, query }) => {
    const { userId, status } = query({ userId: integerText, status: listOf(oneOf("Active", "InActive")) });
    const { id } = findPatient(user, userId);
    const parts = backend.data.declarations.filter((part) => part.person.id === id && status.includes(part.status));
    // What each valid one has replaced is kept, too, and comes first.
    const replaced = parts.filter((part) => part.status === "Active").map((part) => ({ ...part, status: "InActive" }));
    return pageOf([...replaced.map((part) => ({ ...part, id: -part.id })), ...parts], {});
  }),

  openCall("GET", "/Personnel/GetPozPersonnelInFacilityByRole", ({ query }) => {
    const { facilityId, role, subAccount, ...wanted } = query({
      ...paging,
      facilityId: integerText,
      role: oneOf("Doctor", "Nurse", "Midwife"),
      subAccount: optional(flagText),
    });
    if (!findPozFacility(facilityId)) return pageOf([], wanted);
    const staff = findPozPersonnel(facilityId, role, subAccount).map(({ id, degree, firstName, lastName }) => ({
      ...{ id, degree, firstName, lastName },
    }));
    return pageOf(staff, wanted);
  }),

  openCall("GET", "/Facilities/GetCompanySubordinateFacitilyInfoByFacilityId/:id", ({ params }) => {
    const facility = findPozFacility(Number(params.id));
    if (!facility) throw new Refusal(404, "Nie ma takiej placówki.");
    return {
      companyName: `${deployment.companyName}, oddział ${facility.address.city}`,
      subordinateFacilities: findSisters(facility).map(({ id, name }) => ({ id, name })),
    };
  }),

  patientCall("POST", "/pdf/v1/filler", async ({ body }) => {
    const { paper } = readForm(body(fillDataShape));
    const { writePaper } = await import("../papers/writePaper.ts");
    return new Answer(200, await writePaper(paper), "application/pdf");
  }),

  /** The declaration waits at the facility until the patient comes to sign it. */
  patientCall("POST", "/pdf/v1/filler/send", ({ backend: { data }, user, body }) => {
    const { facilityId, userId, ...document } = body({ ...documentShape, facilityId: integer, userId: integerText });
    keepPart(data, readDeclaredPart(data, findPatient(user, userId), facilityId, document));
    return nothing();
  }),
];
