/*
 * Supplies one complete booking for other samples to copy and vary, with its times set relative to
 * the moment the module loads. They do not move on afterwards, so a page left open drifts closer
 * to the visit.
 */
import type { Booking } from "app/core/entities/booking";
import {
  BookingPaymentMethod,
  BookingStatus,
  ConsultationGroupValue,
  Fund,
  PaymentStatus,
  ServiceMethodsValue,
} from "app/core/enums";

/**
 * Negative minutes give a past time, and the result is an ISO string in UTC: 5 adds 300,000 ms to
 * the current time.
 */
export const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString();

/**
 * The booking refers to this one object twice, as service and inside services, so changing it in
 * place would show in both.
 */
const service: Booking["service"] = {
  id: 1,
  name: "Konsultacja kardiologiczna",
  price: 250,
  isActive: true,
  serviceMethod: ServiceMethodsValue.Consultations,
  serviceGroup: ConsultationGroupValue.Stationary,
};

/** A visit in three days, paid by a subscription. */
export const plannedVisit: Booking = {
  id: 1,
  bookingStatus: BookingStatus.PLANNED,
  startTime: inMinutes(3 * 24 * 60),
  endTime: inMinutes(3 * 24 * 60 + 20),
  bookingTime: inMinutes(-5),
  onlinePayStatus: PaymentStatus.PAID,
  paymentMethod: BookingPaymentMethod.ONLINE_OR_STATIONARY,
  phoneToContact: "600700800",
  consultingRoom: "gabinet 12",
  services: [service],
  service,
  personnel: { id: 1, title: "dr n. med. Wiśniewska-Nowakowska Aleksandra" },
  facility: {
    id: 1,
    name: "ZEL Warszawa, Puławska",
    parkingAvailable: true,
    address: {
      city: "Warszawa",
      street: "Puławska",
      local1: "12",
      local2: "3",
      postal: "02-566",
      latitude: 52.2,
      longitude: 21,
    },
  },
  subClinic: { id: 1 },
  contract: { id: 2150, type: Fund.ABO, name: "Abonament Rodzinny Komfort" },
  person: { id: 1 },
};
