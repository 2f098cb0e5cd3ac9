import type { Backend } from "../Backend.ts";
import type { Account } from "../data/accounts.ts";
import { profilesOf } from "../data/findAccounts.ts";
import type { VideoCall } from "../data/videoCalls.ts";
import { Answer, nothing } from "../http/answers.ts";
import { filledText, integer, integerText } from "../http/checks.ts";
import { Refusal } from "../http/Refusal.ts";
import { openCall, patientCall } from "../http/route.ts";
import { bookingsOf } from "./ownBookings.ts";

const EARLIEST = 10 * 60_000;
/** The app knows this sentence by heart. */
const TOO_EARLY = "You can issue token 10 minutes before the start of the video call.";

/** The video visit of that very patient, who may be a child of the user. */
const findVisit = (backend: Backend, user: Account, bookingId: number, userId: number) => {
  const visit = bookingsOf(backend, user).find(({ id, person }) => id === bookingId && person.id === userId);
  const isByVideo = visit?.services.some(({ serviceGroup }) => serviceGroup === "VideoCall");
  if (!visit || !isByVideo || visit.bookingStatus === "Cart") throw new Refusal(404, "Nie ma takiej wideokonsultacji.");
  return visit;
};

const findCall = (
  backend: Backend,
  user: Account,
  { videoCallId, userId }: { videoCallId: number; userId: number },
) => {
  const call = backend.data.videoCalls.find(({ id }) => id === videoCallId);
  if (!call) throw new Refusal(404, "Nie ma takiej rozmowy.");
  const visit = findVisit(backend, user, call.bookingId, userId);
  if (visit.bookingStatus === "Archived") call.status = "FINISHED";
  return { call, visit };
};

export const videoCalls = [
  patientCall("POST", "/VideoCall", ({ backend, user, body }) => {
    const { bookingId, userId } = body({ bookingId: integer, userId: integer });
    const { data } = backend;
    const visit = findVisit(backend, user, bookingId, userId);
    const known = data.videoCalls.find((call) => call.bookingId === visit.id);
    const call: VideoCall = known ?? { id: data.nextId++, bookingId: visit.id, status: "INCOMING" };
    if (!known) data.videoCalls.push(call);
    return { results: { id: call.id } };
  }),

  patientCall("GET", "/VideoCall", ({ backend, user, query }) => {
    const { call } = findCall(backend, user, query({ videoCallId: integerText, userId: integerText }));
    return { results: { status: call.status } };
  }),

  /** The token opens a room that the page simulates: it names all who will be there. */
  patientCall("POST", "/VideoCall/token", ({ backend, user, body }) => {
    const { call, visit } = findCall(backend, user, body({ videoCallId: integer, userId: integer }));
    if (call.status === "FINISHED") throw new Refusal(400, "The video call is over.");
    if (Date.parse(visit.startTime) - Date.now() > EARLIEST) throw new Refusal(500, TOO_EARLY);
    call.status = "STARTED";
    const patient = profilesOf(user).find(({ id }) => id === visit.person.id);
    const identity = `${patient?.firstName} ${patient?.lastName}`;
    const { degree, firstName, lastName } = visit.personnel;
    const token = ["local-visit", call.id, identity, `${degree} ${firstName} ${lastName}`].join("/");
    return { accessToken: token, identity, chatConversationSid: token };
  }),

  /** The simulated doctor ends the visit. */
  openCall("POST", "/control/visitEnd", ({ backend, body }) => {
    const [, id] = body({ token: filledText }).token.split("/");
    const call = backend.data.videoCalls.find((known) => known.id === Number(id));
    if (!call) throw new Refusal(404, "Nie ma takiej rozmowy.");
    call.status = "FINISHED";
    return nothing();
  }),

  /** What the simulated doctor sends to the chat. */
  openCall("GET", "/control/recommendations", async () => {
    const { writePaper } = await import("../papers/writePaper.ts");
    const blocks = [
      { text: "Odpoczywaj i pij dużo wody. Jeśli gorączka utrzyma się dłużej niż 3 dni, zgłoś się do lekarza." },
      { text: "Kontrola za 2 tygodnie." },
    ];
    return new Answer(200, await writePaper({ title: "Zalecenia po wideokonsultacji", blocks }), "application/pdf");
  }),
];
