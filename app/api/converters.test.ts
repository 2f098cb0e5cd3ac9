import {
  convertBookings,
  convertDocument,
  convertSchedule,
  convertService,
  type DocumentDto,
  type ScheduleSlotDto,
} from "app/api/converters";
import { ConsultationGroupValue, ServiceMethodsValue } from "app/core/enums";

const slot = {
  slotStart: "2027-03-01T08:00:00Z",
  slotEnd: "2027-03-01T08:15:00Z",
  subClinicId: 12,
  facility: {
    id: 3,
    name: "Centrum",
    address: { city: "Łódź", street: "Piotrkowska", local1: "5", latitude: 51.7 },
  },
} as object as ScheduleSlotDto;

test("a slot gets a key of its own for each service, and an address without gaps", () => {
  const forHeart = convertSchedule(slot, 7);
  expect(forHeart.localId).toBe("2027-03-01T08:00:00Z2027-03-01T08:15:00Z127");
  expect(convertSchedule(slot, 8).localId).not.toBe(forHeart.localId);
  expect(forHeart.facility.address).toEqual({
    city: "Łódź",
    street: "Piotrkowska",
    local1: "5",
    local2: "",
    postal: "",
    latitude: 51.7,
  });
});

test("a booking shows its first service and its doctor", () => {
  const service = { id: 1, name: "Kardiolog", price: 200, serviceMethod: ServiceMethodsValue.Consultations };
  const booking = {
    services: [{ ...service, time: "2027-03-01T08:00:00Z" }, { id: 2 }],
    personnel: { id: 4, degree: "lek.", firstName: "Jan", lastName: "Lis" },
  } as Parameters<typeof convertBookings>[0];
  const converted = convertBookings(booking);
  expect(converted.service).toEqual(service);
  expect(converted.personnel.title).toBe("lek. Lis Jan");
});

test.each([
  ["each told", [100, 80, 50], 230],
  ["told for all of them with the first", [230, null, null], 230],
  ["not told", [null, null], undefined],
])("a visit costs what all its services do: %s", (_, prices, total) => {
  const services = prices.map((price, id) => ({ id, price: price ?? undefined }));
  expect(convertBookings({ services } as Parameters<typeof convertBookings>[0]).service.price).toBe(total);
});

test("a visit's first service begins with it, if it has no time of its own", () => {
  const startTime = "2027-03-01T08:00:00Z";
  const times = (services?: object[]) =>
    convertBookings({ startTime, services } as Parameters<typeof convertBookings>[0]).services.map(({ time }) => time);
  expect([times(), times([{ id: 1 }, { id: 2 }])]).toEqual([[startTime], [startTime, undefined]]);
});

test("a file that comes without a name and a type has both all the same", () => {
  const file = convertDocument({ b64Content: "JVBERi0xLjc=" } as DocumentDto);
  expect(file).toMatchObject({ fileId: "Dokument", mediaType: "application/pdf" });
});

test("a service is shown by its trimmed name", () => {
  const service = {
    id: 1,
    name: " Kardiolog ",
    serviceMethod: ServiceMethodsValue.Consultations,
    serviceGroup: ConsultationGroupValue.Stationary,
  };
  expect(convertService(service)).toMatchObject({ title: "Kardiolog", subtitle: "Kardiolog", filterName: "services" });
});
