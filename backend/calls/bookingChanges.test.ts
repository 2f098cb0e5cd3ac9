import { demoAccounts } from "../data/demoAccounts.ts";
import { startTestClient } from "../testClient.ts";

const DERMATOLOGIST = 509;
const DERMATOLOGIST_BY_VIDEO = 1028;
const FLU_VACCINATION = 1050;
const SELF_PAYMENT = 0;
const SUBSCRIPTION = 2150;
const DAY = 24 * 3600 * 1000;

let client: Awaited<ReturnType<typeof startTestClient>>;
beforeAll(async () => {
  client = await startTestClient();
});
beforeEach(() => client.send("POST", "/control/reset"));
afterAll(() => client.close());

type Slot = { slotStart: string; slotEnd: string; subClinicId: number; personnel: { id: number } };

const startVisits = async (account: { email: string; password: string }) => {
  const { accessToken } = await client.signIn(account);
  const send = (method: string, path: string, body?: unknown) => client.send(method, path, body, accessToken);

  const findSlots = async (serviceId: number, contractId: number, daysAhead = 2): Promise<Slot[]> => {
    const choices = { serviceId, contractIds: [contractId], countOnly: false, pozOnly: false, limit: 20, offset: 0 };
    const startDate = new Date(Date.now() + daysAhead * DAY).toISOString();
    return (await send("POST", "/GetScheduler", { ...choices, startDate })).body.results;
  };
  const isOffered = async (serviceId: number, contractId: number, { subClinicId, slotStart }: Slot, daysAhead = 2) =>
    (await findSlots(serviceId, contractId, daysAhead)).some(
      (slot) => slot.subClinicId === subClinicId && slot.slotStart === slotStart,
    );
  const toPlace = ({ slotStart, slotEnd, subClinicId, personnel }: Slot, serviceId: number) => {
    const place = { startTime: slotStart, endTime: slotEnd, subClinicId, personnelId: personnel.id };
    return { ...place, serviceId, phoneToContact: "501200301" };
  };
  const book = async (slot: Slot | undefined, serviceId: number, contractId: number, change = {}) => {
    if (!slot) throw new Error("No free slot");
    const { serviceMethod, serviceGroup } = (await send("GET", `/Services?id=${serviceId}`)).body.results[0];
    const service = { serviceMethod, serviceGroup, contractId, referral: "" };
    return send("POST", "/booking/v1/bookings", { ...toPlace(slot, serviceId), ...service, ...change });
  };
  /** Finds a slot and books it. */
  const visit = async (serviceId: number, contractId: number, daysAhead?: number) => {
    const [slot] = await findSlots(serviceId, contractId, daysAhead);
    const { id } = (await book(slot, serviceId, contractId)).body;
    return { id: id as number, slot: slot as Slot };
  };
  const read = async (id: number) => (await send("GET", `/Bookings?id=${id}`)).body.results[0];
  /** Its address isn't known at the first look. */
  const findPayment = async (id: number): Promise<string> => (await read(id)).linkToPay ?? findPayment(id);
  const change = (id: number, fields: object) => send("PATCH", "/booking/v1/bookings", { id: String(id), ...fields });
  return { send, findSlots, isOffered, toPlace, book, visit, read, findPayment, change };
};

/** Opens the payment operator's page and makes a choice there. */
const pay = async (linkToPay: string, decision: string, cameFrom = "") => {
  const page = await client.send("GET", linkToPay, undefined, "", cameFrom ? { Referer: `${cameFrom}/` } : {});
  const action = /action="([^"]+)"/.exec(page.text)?.[1] ?? "";
  return client.send("GET", `${action}?decision=${decision}`);
};

test("a visit that costs nothing is planned at once, and its slot is nobody else's until it is cancelled", async () => {
  const anna = await startVisits(demoAccounts.full);
  const { id, slot } = await anna.visit(DERMATOLOGIST, SUBSCRIPTION);
  expect(await anna.read(id)).toMatchObject({
    bookingStatus: "Planned",
    paymentMethod: "Free",
    startTime: slot.slotStart,
    phoneToContact: "501200301",
    contract: { id: SUBSCRIPTION },
  });
  expect((await client.lastMail()).kind).toBe("visitBooked");
  expect(await anna.isOffered(DERMATOLOGIST, SUBSCRIPTION, slot)).toBe(false);

  const piotr = await startVisits(demoAccounts.basic);
  expect(await piotr.book(slot, DERMATOLOGIST, SELF_PAYMENT)).toMatchObject({
    status: 500,
    body: { message: "Nie możemy umówić wizyty w podanym terminie - skontaktuj się z infolinią +48 22 000 00 00" },
  });
  for (const [method, path, body] of [
    ["DELETE", `/booking/v1/bookings?id=${id}`],
    ["PATCH", "/booking/v1/bookings", { id: String(id), phoneToContact: "602300402" }],
  ] as const) {
    expect((await piotr.send(method, path, body)).status).toBe(404);
  }

  expect((await anna.send("DELETE", `/booking/v1/bookings?id=${id}`)).status).toBe(204);
  expect(await anna.read(id)).toMatchObject({ bookingStatus: "Archived", archivalType: "Unrealized" });
  expect(await anna.isOffered(DERMATOLOGIST, SUBSCRIPTION, slot)).toBe(true);
});

test("a visit to pay is held until its reservation runs out, and then only stands in the cart", async () => {
  const { visit, read, isOffered, send, change } = await startVisits(demoAccounts.full);
  const { id, slot } = await visit(DERMATOLOGIST, SELF_PAYMENT);
  expect(await read(id)).toMatchObject({ bookingStatus: "Cart", paymentMethod: "OnlineOrStationary" });
  await client.send("POST", "/control/wait", { minutes: 14 });
  expect(await read(id)).toBeDefined();
  expect(await isOffered(DERMATOLOGIST, SELF_PAYMENT, slot)).toBe(false);
  await client.send("POST", "/control/wait", { minutes: 2 });
  expect(await isOffered(DERMATOLOGIST, SELF_PAYMENT, slot)).toBe(true);
  expect((await change(id, { paymentMethod: "Stationary" })).status).toBe(404);
  expect(await read(id)).toMatchObject({ bookingStatus: "Cart", onlinePayStatus: "NotInitiated" });
  expect((await send("DELETE", `/booking/v1/bookings?id=${id}`)).status).toBe(204);
  expect((await send("GET", `/Bookings?id=${id}`)).status).toBe(404);
});

test("a visit that the contract no longer covers waits in the cart with its full price", async () => {
  const { visit, read } = await startVisits(demoAccounts.full);
  await client.send("POST", "/control/lapses", { times: 1 });
  const lapsed = await read((await visit(DERMATOLOGIST, SUBSCRIPTION)).id);
  expect(lapsed).toMatchObject({ bookingStatus: "Cart", contract: { id: SUBSCRIPTION } });
  expect(lapsed.services[0].price).toBeGreaterThan(0);
  expect(await read((await visit(DERMATOLOGIST, SUBSCRIPTION)).id)).toMatchObject({ bookingStatus: "Planned" });
});

test.each([
  ["pay", "payment_status=Success", "/ScheduleResult?payOnline=true", "Planned", "Paid"],
  ["transfer", "payment_status=Pending", "/ScheduleResult?payOnline=true", "Cart", "Verification"],
  ["refuse", "payment_status=Failed", "/ScheduleCart", "Cart", "Rejected"],
  ["giveUp", "payment_status=GivenUp", "/ScheduleCart", "Cart", "NotInitiated"],
])("the operator's page tells how the payment ended: %s", async (decision, marker, screen, status, payStatus) => {
  const { visit, read, findPayment } = await startVisits(demoAccounts.full);
  const onPhone = await visit(DERMATOLOGIST, SELF_PAYMENT);
  const onWeb = await visit(DERMATOLOGIST, SELF_PAYMENT);

  const linkToPay = await findPayment(onPhone.id);
  expect((await pay(linkToPay, decision)).headers.location).toContain(marker);
  expect(await read(onPhone.id)).toMatchObject({ bookingStatus: status, onlinePayStatus: payStatus });
  const web = await pay(await findPayment(onWeb.id), decision, "http://127.0.0.1:1234");
  expect(web.headers.location).toBe(`http://127.0.0.1:1234${screen}`);

  // Whoever has paid can't pay again; whoever hasn't may.
  expect((await client.send("GET", linkToPay)).status).toBe(
    payStatus === "Paid" || status === "Planned" || payStatus === "Verification" ? 404 : 200,
  );
});

test("a payment that the bank confirms late keeps the visit in the cart, past its reservation, until it is planned", async () => {
  const { visit, read, findPayment, isOffered, change, send } = await startVisits(demoAccounts.full);
  const { id, slot } = await visit(DERMATOLOGIST, SELF_PAYMENT);
  await pay(await findPayment(id), "transfer");
  expect((await change(id, { paymentMethod: "Stationary" })).status).toBe(400);
  expect((await send("DELETE", `/booking/v1/bookings?id=${id}`)).status).toBe(400);
  await client.send("POST", "/control/wait", { minutes: 20 });
  expect(await isOffered(DERMATOLOGIST, SELF_PAYMENT, slot)).toBe(false);
  expect(await read(id)).toMatchObject({ bookingStatus: "Planned", onlinePayStatus: "Paid" });
  expect(await client.lastMail()).toMatchObject({ kind: "visitBooked" });
});

test("what may be paid at the facility is settled there, by a choice or with the invoice", async () => {
  const { visit, read, change, send } = await startVisits(demoAccounts.full);
  const eitherWay = await visit(DERMATOLOGIST, SELF_PAYMENT);
  expect((await change(eitherWay.id, { paymentMethod: "Stationary" })).status).toBe(204);

  const atDesk = await visit(FLU_VACCINATION, SELF_PAYMENT);
  expect((await change(atDesk.id, { paymentMethod: "Stationary" })).status).toBe(400);
  const address = { street: "Polna", propertyNumber: "1", city: "Warszawa", postal: "00-001" };
  const { startTime, endTime, subClinic, personnel, paymentMethod } = await read(atDesk.id);
  const update = {
    ...{ id: atDesk.id, startTime, endTime, subClinicId: subClinic.id, personnelId: personnel.id },
    ...{ serviceId: FLU_VACCINATION, phoneToContact: "501200301", pamentMethod: paymentMethod },
    invoice: { ...address, nip: "", name: "", firstName: "Anna", lastName: "Kowalska" },
  };
  const wrongNumber = { ...update.invoice, nip: "1234567890", name: "Firma" };
  expect((await send("PUT", "/Bookings", { ...update, invoice: wrongNumber })).status).toBe(400);
  expect((await send("PUT", "/Bookings", update)).status).toBe(204);

  const settled = { bookingStatus: "Planned", choosenPaymentMethod: "Stationary", onlinePayStatus: "Unpaid" };
  for (const { id } of [eitherWay, atDesk]) expect(await read(id)).toMatchObject(settled);
});

describe("moving a visit", () => {
  test("frees the old slot; what was paid is refunded, and the new date waits to be paid", async () => {
    const { visit, read, findPayment, findSlots, isOffered, toPlace, change } = await startVisits(demoAccounts.full);
    const { id, slot } = await visit(DERMATOLOGIST, SELF_PAYMENT);
    await pay(await findPayment(id), "pay");
    const [target] = await findSlots(DERMATOLOGIST, SELF_PAYMENT, 6);
    expect((await change(id, toPlace(target as Slot, DERMATOLOGIST))).status).toBe(204);
    expect(await read(id)).toMatchObject({ bookingStatus: "Cart", startTime: target?.slotStart });
    expect((await client.lastMail()).text).toContain("Zwracamy");
    expect(await isOffered(DERMATOLOGIST, SELF_PAYMENT, slot)).toBe(true);
    expect(await isOffered(DERMATOLOGIST, SELF_PAYMENT, target as Slot, 6)).toBe(false);
  });

  test("leaves everything as it was when somebody else is quicker, or it is too late", async () => {
    const { visit, read, findSlots, toPlace, change, send } = await startVisits(demoAccounts.full);
    const { id } = await visit(DERMATOLOGIST, SUBSCRIPTION);
    const before = await read(id);
    const [target] = await findSlots(DERMATOLOGIST, SUBSCRIPTION, 6);
    await client.send("POST", "/control/rivals", { times: 1 });
    const refusal = await change(id, toPlace(target as Slot, DERMATOLOGIST));
    expect(refusal).toMatchObject({ status: 409, text: expect.stringMatching(/^Nie możemy/), body: undefined });
    expect(await read(id)).toEqual(before);

    const [soon] = (await send("GET", "/Bookings?status=Planned&limit=1&offset=0")).body.results;
    const late = await change(soon.id, toPlace(target as Slot, soon.services[0].id));
    expect(late).toMatchObject({ status: 400, body: { message: expect.stringContaining("6 godzin") } });
  });
});

test.each([
  ["a payer that isn't the patient's", { contractId: 99 }, 400],
  ["another end than the slot's", { endTime: new Date(Date.now() + 9 * DAY).toISOString() }, 400],
  ["a stranger's account", { userId: 10402 }, 403],
])("no visit for %s", async (_, change, status) => {
  const { findSlots, book } = await startVisits(demoAccounts.basic);
  const [slot] = await findSlots(DERMATOLOGIST, SELF_PAYMENT);
  expect((await book(slot, DERMATOLOGIST, SELF_PAYMENT, change)).status).toBe(status);
});

test("a first talk from afar is advised against where the doctor has to see the patient", async () => {
  const required = async (account: { email: string; password: string }, userId = "") => {
    const { send } = await startVisits(account);
    const query = `serviceId=${DERMATOLOGIST_BY_VIDEO}${userId && `&userId=${userId}`}`;
    return (await send("GET", `/Bookings/InPersonRequirement/Check?${query}`)).body;
  };
  expect(await required(demoAccounts.basic)).toMatchObject({
    isRequiredInPerson: true,
    navigation: { params: { serviceId: DERMATOLOGIST } },
  });
  expect(await required(demoAccounts.full)).toEqual({ isRequiredInPerson: false });
  expect((await required(demoAccounts.full, "10402")).isRequiredInPerson).toBe(true);
});

test.each([
  ["a company", "9990001019", 200, { name: "Piekarnia Pod Kasztanem Maria Wróbel", zipCode: "02-539" }],
  ["a number without a company", "9990001077", 200, { message: expect.any(String) }],
  ["a mistyped number", "9990001018", 400, { message: expect.any(String) }],
])("the register of companies knows %s", async (_, nip, status, body) => {
  const { send } = await startVisits(demoAccounts.basic);
  expect(await send("GET", `/GUS?nip=${nip}`)).toMatchObject({ status, body });
});

test("a referral covers one visit of its own patient, and can be used again when that is cancelled", async () => {
  const anna = await startVisits(demoAccounts.full);
  const zofia = 10402;
  const listIds = async (category: string): Promise<number[]> => {
    const { results } = (await anna.send("GET", `/ReferralsInternal?userId=${zofia}&category=${category}`)).body;
    return results.map(({ id }: { id: number }) => id);
  };
  const [referral] = (await anna.send("GET", `/ReferralsInternal?userId=${zofia}&category=APPOINTABLE`)).body.results;
  const { id: referralInternalId, bookingServiceId, contract } = referral;
  const slots = await anna.findSlots(bookingServiceId, contract.id);
  const book = (slot: Slot | undefined, change: object) =>
    anna.book(slot, bookingServiceId, contract.id, { referralInternalId, ...change });

  expect((await book(slots[0], {})).status).toBe(403);
  const { id } = (await book(slots[0], { userId: zofia })).body;
  expect(await listIds("USED")).toContain(referralInternalId);
  expect((await book(slots[1], { userId: zofia })).status).toBe(409);

  await anna.send("DELETE", `/booking/v1/bookings?id=${id}`);
  expect(await listIds("APPOINTABLE")).toContain(referralInternalId);
});
