import { SELF_PAYMENT_ID } from "app/core/constants";
import type { NewBookingRequest } from "app/core/entities/booking";
import type { ScheduleSlot, Service } from "app/core/entities/search";
import { schedulesApi } from "app/search/schedulesApi";
import { startPatientTests } from "app/session/testing";
import { isCalledOff } from "backend/data/bookings";
import { services } from "backend/data/catalogue/services";

const find = (name: string) => services.find((service) => service.name === name) as unknown as Service;

export const dermatologist = find("Konsultacja dermatologa");
/** Is only paid for at the desk. */
export const fluVaccination = find("Szczepienie przeciw grypie");
/** Of the patient's subscription, with which most visits are free. */
export const SUBSCRIPTION_ID = 2150;

/** As `startPatientTests`, with the way to a booked visit. */
export const startBookingTests = () => {
  const app = startPatientTests();
  const { scheduleStore } = app.stores;

  /** Slots that each of these payers would pay for. */
  const findSlots = async (service: Service, ...contractIds: number[]): Promise<ScheduleSlot[]> => {
    const page = await schedulesApi.getSchedule({
      serviceId: service.id,
      contractIds: contractIds.length ? contractIds : [SELF_PAYMENT_ID],
      startDate: new Date(Date.now() + 3 * 24 * 3600 * 1000).toISOString(),
      ...{ weekDays: [], timeRanges: [], localizationId: [], facilityId: [], personnelId: [], funds: [] },
      ...{ pozOnly: false, countOnly: false, limit: 20, offset: 0 },
    });
    const slots = page?.data ?? [];
    return slots.filter(({ contracts }) => contracts.length >= contractIds.length);
  };

  const toRequest = (slot: ScheduleSlot, service: Service, contractId = SELF_PAYMENT_ID) => {
    const { slotStart, slotEnd, subClinicId, personnel } = slot;
    const { id, serviceMethod, serviceGroup } = service;
    const place = { startTime: slotStart, endTime: slotEnd, subClinicId, personnelId: personnel.id };
    return { ...place, contractId, referral: "", serviceId: id, serviceMethod, serviceGroup } as NewBookingRequest;
  };

  return {
    ...app,
    findSlots,
    toRequest,
    /** Books the first free slot, and gives the id of the visit. */
    book: async (service = dermatologist, contractId = SELF_PAYMENT_ID) => {
      const [slot] = await findSlots(service, contractId);
      const booked = await scheduleStore.bookSchedule(toRequest(slot, service, contractId));
      return booked?.id ?? 0;
    },
    /** The visit as the backend has it, unless it is called off. */
    held: (id: number) => app.backend.data.bookings.find((booking) => booking.id === id && !isCalledOff(booking)),
  };
};
