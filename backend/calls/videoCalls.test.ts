import { demoAccounts } from "../data/demoAccounts.ts";
import { startTestClient } from "../testClient.ts";

const ANNA = 10401;
const FAMILY_DOCTOR_BY_VIDEO = 6887;
const SUBSCRIPTION = 2150;
const DAY = 24 * 3600 * 1000;

type Booking = { id: number; services: { serviceGroup: string }[] };

let client: Awaited<ReturnType<typeof startTestClient>>;
let send: Awaited<ReturnType<typeof client.enter>>;
beforeAll(async () => {
  client = await startTestClient();
});
beforeEach(async () => {
  await client.send("POST", "/control/reset");
  send = await client.enter(demoAccounts.full);
});
afterAll(() => client.close());

const findPlanned = async (): Promise<Booking> => {
  const { results } = (await send("GET", "/Bookings?status=Planned&limit=20&offset=0")).body;
  return results.find(({ services: [service] }: Booking) => service?.serviceGroup === "VideoCall");
};

/** Books the first free slot from tomorrow on. */
const bookForTomorrow = async () => {
  const startDate = new Date(Date.now() + DAY).toISOString();
  const search = { serviceId: FAMILY_DOCTOR_BY_VIDEO, contractIds: [SUBSCRIPTION], countOnly: false, pozOnly: false };
  const [slot] = (await send("POST", "/GetScheduler", { ...search, startDate, limit: 1, offset: 0 })).body.results;
  const { body } = await send("POST", "/booking/v1/bookings", {
    startTime: slot.slotStart,
    endTime: slot.slotEnd,
    subClinicId: slot.subClinicId,
    personnelId: slot.personnel.id,
    phoneToContact: "501200301",
    serviceId: FAMILY_DOCTOR_BY_VIDEO,
    serviceMethod: "Consultations",
    serviceGroup: "VideoCall",
    contractId: SUBSCRIPTION,
    referral: "",
  });
  return body.id as number;
};

const call = async (bookingId: number, userId = ANNA) =>
  (await send("POST", "/VideoCall", { bookingId, userId })).body.results?.id as number | undefined;
const askForToken = (videoCallId?: number) => send("POST", "/VideoCall/token", { videoCallId, userId: ANNA });
const statusOf = async (videoCallId?: number) =>
  (await send("GET", `/VideoCall?videoCallId=${videoCallId}&userId=${ANNA}`)).body.results.status;

test("a video visit can be joined until it is over", async () => {
  const { id } = await findPlanned();
  const callId = await call(id);
  expect(await statusOf(callId)).toBe("INCOMING");

  const { accessToken, identity } = (await askForToken(callId)).body;
  expect(identity).toBe("Anna Kowalska");
  expect(await statusOf(callId)).toBe("STARTED");
  expect(await call(id)).toBe(callId);

  await client.send("POST", "/control/visitEnd", { token: accessToken });
  expect(await statusOf(callId)).toBe("FINISHED");
  expect((await askForToken(callId)).status).toBe(400);
});

test("nobody gets in more than ten minutes early", async () => {
  const { status, body } = await askForToken(await call(await bookForTomorrow()));
  expect(status).toBe(500);
  expect(body.message).toBe("You can issue token 10 minutes before the start of the video call.");
});

test("only the visit's own patient gets in", async () => {
  const { id } = await findPlanned();
  expect(await call(id, 10402)).toBeUndefined();
  const callId = await call(id);
  send = await client.enter(demoAccounts.basic);
  expect((await askForToken(callId)).status).toBe(404);
});
