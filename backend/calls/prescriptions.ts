import type { Backend } from "../Backend.ts";
import type { Account, Profile } from "../data/accounts.ts";
import { isRemote } from "../data/bookings.ts";
import { MINUTE, newestFirst, YEAR } from "../data/records/days.ts";
import {
  type DrugOrder,
  decide,
  type Packages,
  type Prescription,
  prescriptionFor,
  repeatableFor,
} from "../data/records/prescriptions.ts";
import { nothing } from "../http/answers.ts";
import { integer, integerText, listOf, oneOf, optional, record, text } from "../http/checks.ts";
import { pageOf, paging } from "../http/paging.ts";
import { Refusal } from "../http/Refusal.ts";
import { patientCall } from "../http/route.ts";
import { bookingsOf } from "./ownBookings.ts";
import { chooseMedicalOwners, findPatient, findRecord } from "./ownRecords.ts";

const DOCTORS_TAKE = 10 * MINUTE;
const LONGEST_COMMENT = 500;

/** Doctors go through the orders whose time has come. */
const handleDrugOrders = ({ data }: Backend) => {
  for (const order of data.drugOrders) {
    if (order.status !== "Ordered" || order.readyAt > Date.now()) continue;
    const decision = decide(order);
    Object.assign(order, decision);
    if (decision.status === "Ready") data.prescriptions.push({ ...prescriptionFor(order), id: data.nextId++ });
  }
};

const showPackages = ({ drug: { name, form, pack }, lag }: Packages) => ({ name, form, pack, lag });

const showPrescription = ({ data }: Backend, { packages, hasFile, doctor, ...prescription }: Prescription) => {
  const repeatable = repeatableFor(data.prescriptions, [prescription.user.id]).map(({ drug }) => drug);
  return {
    ...prescription,
    drugs: packages.map(({ drug, lag }) => {
      const { isRepeated, speciality, ...about } = drug;
      return { ...about, lag, orderable: repeatable.includes(drug) };
    }),
    availableForDownload: hasFile ? [true] : [],
  };
};

const showOrder = ({ packages, readyAt, ...order }: DrugOrder) => ({ ...order, drugs: packages.map(showPackages) });

const hasRecentVisit = (backend: Backend, user: Account, owners: number[]) =>
  bookingsOf(backend, user).some(
    ({ person, archivalType, startTime, services: [service] }) =>
      owners.includes(person.id) &&
      archivalType === "Realized" &&
      service !== undefined &&
      !isRemote(service) &&
      Date.parse(startTime) > Date.now() - YEAR,
  );

/** Ordering without a visit comes with a package, or with the public fund. */
const mayOrder = ({ contracts, pozDek }: Profile) => pozDek || contracts.some(({ type }) => type !== "Prv");

/** The drugs with their packages, or a refusal that says what speaks against the order. */
const checkOrder = (backend: Backend, user: Account, patient: Profile, wanted: { drugId: number; lag: number }[]) => {
  if (!mayOrder(patient)) throw new Refusal(403, "Recepty możesz zamawiać w ramach NFZ lub pakietu.");
  if (!hasRecentVisit(backend, user, [patient.id])) {
    throw new Refusal(403, "Aby zamówić receptę, trzeba być u lekarza w placówce przynajmniej raz w roku.");
  }
  if (wanted.length === 0) throw new Refusal(400, "Wybierz przynajmniej jeden lek.");
  const repeatable = repeatableFor(backend.data.prescriptions, [patient.id]);
  const waiting = backend.data.drugOrders
    .filter(({ status, user: owner }) => status === "Ordered" && owner.id === patient.id)
    .flatMap(({ packages }) => packages);
  return wanted.map(({ drugId, lag }): Packages => {
    const drug = repeatable.find((candidate) => candidate.drug.id === drugId)?.drug;
    if (!drug) throw new Refusal(400, "Jednego z tych leków nie przepiszemy bez wizyty u lekarza.");
    if (lag < 1) throw new Refusal(400, `Podaj, ile opakowań leku ${drug.name} zamawiasz.`);
    if (waiting.some((ordered) => ordered.drug === drug)) {
      throw new Refusal(409, `Lek ${drug.name} jest już zamówiony. Poczekaj na odpowiedź lekarza.`);
    }
    return { drug, lag };
  });
};

const orderStatus = oneOf("Ordered", "Ready", "Rejected", "Canceled");

export const prescriptionCalls = [
  patientCall("GET", "/Prescriptions", ({ backend, user, query }) => {
    const wanted = query({ ...paging, userId: optional(integerText), bookingId: optional(integerText) });
    handleDrugOrders(backend);
    const owners = chooseMedicalOwners(user, wanted.userId);
    const matches = backend.data.prescriptions.filter(
      (prescription) =>
        owners.includes(prescription.user.id) &&
        (wanted.bookingId ?? prescription.bookingId) === prescription.bookingId,
    );
    const { results, total } = pageOf(matches.sort(newestFirst), wanted);
    return { results: results.map((prescription) => showPrescription(backend, prescription)), total };
  }),

  /** Whether a doctor of the centres has seen the patient within a year. */
  patientCall("GET", "/Prescriptions/Eligibility", ({ backend, user, query }) => {
    const owners = chooseMedicalOwners(user, query({ userId: optional(integerText) }).userId);
    if (!hasRecentVisit(backend, user, owners)) throw new Refusal(500, { isEligible: false });
    return { isEligible: true };
  }),

  patientCall("GET", "/RecentDrugs", ({ backend, user, query }) => {
    const wanted = query({ ...paging, userId: optional(integerText) });
    handleDrugOrders(backend);
    const repeatable = repeatableFor(backend.data.prescriptions, chooseMedicalOwners(user, wanted.userId));
    return pageOf(
      repeatable.map(({ drug, lag }) => ({ ...showPackages({ drug, lag }), id: drug.id })),
      wanted,
    );
  }),

  patientCall("GET", "/BundledDrugOrders", ({ backend, user, query }) => {
    const wanted = query({ ...paging, userId: optional(integerText), status: optional(listOf(orderStatus)) });
    handleDrugOrders(backend);
    const owners = chooseMedicalOwners(user, wanted.userId);
    const matches = backend.data.drugOrders.filter(
      (order) => owners.includes(order.user.id) && (wanted.status ?? [order.status]).includes(order.status),
    );
    matches.sort((one, other) => other.orderDate.localeCompare(one.orderDate));
    return pageOf(matches.map(showOrder), wanted);
  }),

  patientCall("POST", "/DrugOrders", ({ backend, user, body }) => {
    const given = body({ drugs: listOf(record({ drugId: integer, lag: integer })), comment: text, userId: integer });
    if (given.comment.length > LONGEST_COMMENT) throw new Refusal(400, "Komentarz jest za długi.");
    const patient = findPatient(user, given.userId);
    handleDrugOrders(backend);
    backend.data.drugOrders.push({
      packages: checkOrder(backend, user, patient, given.drugs),
      id: backend.data.nextId++,
      user: { id: patient.id },
      status: "Ordered",
      orderDate: new Date().toISOString(),
      userComment: given.comment || undefined,
      readyAt: Date.now() + DOCTORS_TAKE,
    });
    return nothing();
  }),

  /** Cancels an order that no doctor has looked at yet. */
  patientCall("PUT", "/BundledDrugOrders", ({ backend, user, body }) => {
    const { id } = body({ id: integerText });
    handleDrugOrders(backend);
    const order = findRecord(backend.data.drugOrders, id, chooseMedicalOwners(user));
    if (order.status !== "Ordered") {
      throw new Refusal(409, "Tego zamówienia nie można już anulować, bo lekarz się nim zajął.");
    }
    order.status = "Canceled";
    return nothing();
  }),
];
