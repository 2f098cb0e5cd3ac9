import type { Backend } from "../Backend.ts";
import type { Booking } from "../data/bookings.ts";
import { surveyDocument } from "../data/records/documents.ts";
import { type SurveyKind, surveyAbout, surveys } from "../data/surveys.ts";
import { html } from "../http/answers.ts";
import { partial, text } from "../http/checks.ts";
import { openCall } from "../http/route.ts";
import { page } from "../pages/page.ts";
import { surveyPage, thanksPage } from "../pages/surveyPage.ts";

const keyOf = (kind: SurveyKind, { id }: Booking) => `${kind}/${id}`;

/** The survey of a visit, as the app learns of it. */
export const surveyOf = ({ address, data }: Backend, booking: Booking) => {
  const survey = surveyAbout(booking);
  if (!survey) return undefined;
  const { kind, ...when } = survey;
  const key = keyOf(kind, booking);
  const { buttonName } = surveys[kind];
  return { url: `${address}/surveys/${key}`, answerId: data.surveyAnswers.get(key)?.id, buttonName, ...when };
};

/** The visit, as long as nobody has answered. */
const findOpen = ({ data }: Backend, kind: SurveyKind, bookingId = "") => {
  const booking = data.bookings.find(({ id }) => id === Number(bookingId));
  const isOpen = booking && surveyAbout(booking)?.kind === kind && !data.surveyAnswers.has(keyOf(kind, booking));
  return isOpen ? booking : undefined;
};

/** The patient finds the own answers among the documents. */
const toDocument = (kind: SurveyKind, { person, services: [service] }: Booking, answers: Record<string, unknown>) => {
  const { title, questions } = surveys[kind];
  return surveyDocument(
    kind === "interview" ? "medical" : "private",
    person.id,
    `${title} – ${service?.name}`,
    new Date().toISOString(),
    questions.map(({ name, text: question }) => ({ question, answer: String(answers[name] ?? "") })),
  );
};

const nothingToAsk = () => html(page("Ankieta zamknięta", "<p>Mamy już odpowiedzi albo minął czas na nie.</p>"), 404);

export const surveyCalls = (Object.keys(surveys) as SurveyKind[]).flatMap((kind) => [
  openCall("GET", `/surveys/${kind}/:bookingId`, ({ backend, params }) => {
    const booking = findOpen(backend, kind, params.bookingId);
    if (!booking) return nothingToAsk();
    return html(surveyPage(`${backend.address}/surveys/${keyOf(kind, booking)}`, kind, booking));
  }),

  openCall("POST", `/surveys/${kind}/:bookingId`, ({ backend, params, body }) => {
    const fields = surveys[kind].questions.map(({ name }) => [name, text] as const);
    const answers = body(partial(Object.fromEntries(fields)));
    const booking = findOpen(backend, kind, params.bookingId);
    if (!booking) return nothingToAsk();
    const { data } = backend;
    data.surveyAnswers.set(keyOf(kind, booking), { id: data.nextId++, answers });
    data.documents.push({ ...toDocument(kind, booking, answers), id: data.nextId++ });
    return html(thanksPage(booking));
  }),
]);
