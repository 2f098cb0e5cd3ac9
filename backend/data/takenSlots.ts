import type { Booking } from "./bookings.ts";
import { type Slot, slotsOf } from "./catalogue/slots.ts";
import { findSubClinic } from "./catalogue/subClinics.ts";
import type { Data } from "./createData.ts";

/** How the app names a slot when it books or moves a visit. */
export type SlotName = { subClinicId: number; startTime: string };

type Place = { subClinic: { id: number }; start: number };

const keyOf = ({ subClinic, start }: Place) => `${subClinic.id}/${start}`;

export const isFree = ({ takenSlots }: Data, slot: Slot) => (takenSlots.get(keyOf(slot)) ?? 0) <= Date.now();

/** The slot, taken or not; none when the doctor doesn't work then. */
export const findSlot = ({ subClinicId, startTime }: SlotName): Slot | undefined => {
  const start = Date.parse(startTime);
  const subClinic = findSubClinic(subClinicId);
  return subClinic && slotsOf(subClinic).find((slot) => slot.start === start);
};

export const placeOf = ({ subClinic, startTime }: Booking): Place => ({ subClinic, start: Date.parse(startTime) });

/** Keeps the slot from others, until the given moment if there is one. */
export const takeSlot = ({ takenSlots }: Pick<Data, "takenSlots">, slot: Place, until = Number.POSITIVE_INFINITY) => {
  takenSlots.set(keyOf(slot), until);
};

export const freeSlot = ({ takenSlots }: Data, slot: Place) => {
  takenSlots.delete(keyOf(slot));
};
