import type { Backend } from "../Backend.ts";
import type { Profile } from "../data/accounts.ts";
import { createBooking, isCalledOff } from "../data/bookings.ts";
import { contractsFor } from "../data/catalogue/contracts.ts";
import { subClinics } from "../data/catalogue/subClinics.ts";
import { MINUTE } from "../data/records/days.ts";
import { skinReport } from "../data/records/documents.ts";
import { skinAnalysis } from "../data/skinAnalysis.ts";
import { filledText, integer, integerText, optional, text } from "../http/checks.ts";
import { Refusal } from "../http/Refusal.ts";
import { patientCall } from "../http/route.ts";
import { Upload } from "../http/Upload.ts";
import { letTimePass } from "./ownBookings.ts";
import { findPatient } from "./ownRecords.ts";
import { openPayment } from "./payments.ts";

const ANALYSIS_TAKES = MINUTE;

/** How picture files begin. */
const SIGNATURES = { "image/png": "89504e47", "image/jpeg": "ffd8ff" };

const bookingsOfAnalyses = ({ data }: Backend, personId: number) =>
  data.bookings.filter(
    (booking) => booking.person.id === personId && booking.services[0]?.id === skinAnalysis.id && !isCalledOff(booking),
  );

/** In bytes. Below it, too few details are left to judge by. */
const SMALLEST_PHOTO = 10_000;

/** Photos that may still be sent: one comes with a subscription, the others are paid for one by one. */
const photosLeft = (backend: Backend, { id, contracts }: Profile) => {
  letTimePass(backend);
  const included = Number(contracts.some(({ type }) => type === "Abo"));
  const paid = bookingsOfAnalyses(backend, id).filter(({ bookingStatus }) => bookingStatus !== "Cart").length;
  return included + paid - (backend.data.skinPhotos.get(id) ?? 0);
};

const readPhoto = (base64File: string, filename = ""): Upload => {
  const bytes = Buffer.from(base64File, "base64");
  const type = Object.entries(SIGNATURES).find(([, start]) => bytes.toString("hex", 0, 4).startsWith(start))?.[0];
  if (!type) throw new Refusal(400, "Tego pliku nie da się odczytać. Wybierz zdjęcie PNG lub JPG.");
  if (bytes.length < SMALLEST_PHOTO) {
    throw new Refusal(400, "Zdjęcie jest za małe. Zrób nowe, z bliska i przy dobrym świetle.");
  }
  return new Upload(filename || "Zdjęcie zmiany", type, bytes);
};

export const skinAnalysisCalls = [
  patientCall("GET", "/DermaAnalysis/IsEligibleToRequest", ({ backend, user, query }) => {
    const patient = findPatient(user, query({ userId: integerText }).userId);
    const purchase = { bookingServiceId: skinAnalysis.id, userId: patient.id };
    if (photosLeft(backend, patient) > 0) return { ...purchase, isEligible: true, message: "", buttonText: "" };
    throw new Refusal(500, {
      ...purchase,
      isEligible: false,
      message: `<p>Analiza jednego zdjęcia kosztuje <b>${skinAnalysis.price} zł</b>. Gdy ją opłacisz, od razu prześlesz tu zdjęcie.</p>`,
      buttonText: "Dodaj do koszyka",
    });
  }),

  /** A dermatologist of the partner is on duty all the time, so the analysis needs no slot. */
  patientCall("POST", "/DermaAnalysis/PlaceInCart", ({ backend, user, body }) => {
    const patient = findPatient(user, body({ userId: integer }).userId);
    if (photosLeft(backend, patient) > 0) {
      return { message: "Masz już opłaconą analizę. Możesz przesłać zdjęcie.", error: true };
    }
    if (bookingsOfAnalyses(backend, patient.id).some(({ bookingStatus }) => bookingStatus === "Cart")) {
      return { message: "Analiza czeka już w koszyku." };
    }
    const [contract] = contractsFor(skinAnalysis, patient);
    const subClinic = subClinics.find(({ doctor }) => doctor.speciality.includes("Dermatologia"));
    if (!contract || !subClinic) throw new Refusal(400, "Tej usługi nie można teraz zamówić.");
    const { data } = backend;
    const start = Math.ceil(Date.now() / MINUTE) * MINUTE + 60 * MINUTE;
    const booking = createBooking({
      id: data.nextId++,
      service: skinAnalysis,
      subClinic,
      start,
      end: start + 10 * MINUTE,
      personId: patient.id,
      phone: user.profile.phone,
      contract,
    });
    booking.paymentMethod = "Online";
    openPayment(backend, booking);
    data.bookings.push(booking);
    return {};
  }),

  /** The report stands among the documents of the patient a minute later. */
  patientCall("POST", "/DermaAnalysis", ({ backend, user, body }) => {
    const given = body({ base64File: filledText, filename: optional(text), userId: integer });
    const patient = findPatient(user, given.userId);
    if (photosLeft(backend, patient) <= 0) throw new Refusal(403, "Najpierw opłać analizę zdjęcia.");
    const photo = readPhoto(given.base64File, given.filename);
    const { data } = backend;
    const sent = (data.skinPhotos.get(patient.id) ?? 0) + 1;
    data.skinPhotos.set(patient.id, sent);
    const date = new Date(Date.now() + ANALYSIS_TAKES).toISOString();
    data.documents.push({ ...skinReport(patient.id, date, photo, sent), id: data.nextId++ });
    return {};
  }),
];
