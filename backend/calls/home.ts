import type { Backend } from "../Backend.ts";
import type { Account } from "../data/accounts.ts";
import type { Booking } from "../data/bookings.ts";
import { profilesOf } from "../data/findAccounts.ts";
import { picturePath } from "../data/pictures.ts";
import { isInterviewDue } from "../data/surveys.ts";
import { type TaskName, tasks } from "../data/tasks.ts";
import { html } from "../http/answers.ts";
import { openCall, patientCall } from "../http/route.ts";
import { page } from "../pages/page.ts";
import { bookingsOf } from "./ownBookings.ts";
import { surveyOf } from "./surveys.ts";

const FIRST_ID = 9001;

const toTask = ({ address }: Backend, name: TaskName, buttonLink = "") => {
  const { picture, ...task } = { secondaryContent: "", ...tasks[name] };
  const originalId = FIRST_ID + Object.keys(tasks).indexOf(name);
  return { ...task, originalId, imageUrl: `${address}/strapi${picturePath(picture)}`, link: "", buttonLink };
};

const polishDay = new Intl.DateTimeFormat("pl", { day: "numeric", month: "long", timeZone: "Europe/Warsaw" });

/** A family may have several visits of one kind ahead. */
const nameVisit = (user: Account, { person, services: [service], startTime }: Booking) => {
  const { firstName } = profilesOf(user).find(({ id }) => id === person.id) ?? user.profile;
  return `${firstName}: ${service?.name}, ${polishDay.format(new Date(startTime))}.`;
};

/** What doctors want to know before the next visits. Each is a task of its own, which can be put away. */
const toInterviews = (backend: Backend, user: Account) =>
  bookingsOf(backend, user)
    .filter(isInterviewDue)
    .map((booking) => ({ booking, survey: surveyOf(backend, booking) }))
    .filter(({ survey }) => !survey?.answerId)
    .map(({ booking, survey }) => ({
      ...toTask(backend, "interview", survey?.url),
      originalId: booking.id,
      content: `${nameVisit(user, booking)} ${tasks.interview.content}`,
    }));

export const homeCalls = [
  /** What the system asks this patient to do. Those whom nobody has identified yet have nothing to do. */
  patientCall("GET", "/ForYou/Items", ({ backend, user }) => {
    if (user.profile.level !== "Full") return { results: [] };
    return {
      results: [
        ...toInterviews(backend, user),
        toTask(backend, "documents"),
        ...(user.profile.coordinatedCareServiceId
          ? [toTask(backend, "coordinatedCare", `${backend.address}/coordinated-care`)]
          : []),
        toTask(backend, "moles"),
      ],
    };
  }),

  openCall("GET", "/coordinated-care", () =>
    html(
      page(
        "Opieka koordynowana",
        `<p>Chorujesz na serce, tarczycę, płuca, nerki lub cukrzycę? Lekarz rodzinny poprowadzi całe leczenie w jednym miejscu, w ramach NFZ.</p>
<ol><li>Na pierwszej wizycie ułożycie plan badań i konsultacji na rok.</li>
<li>Koordynator przypomni o terminach i pomoże je umówić.</li>
<li>Wyniki zobaczysz w aplikacji, a lekarz omówi je z Tobą.</li></ol>`,
      ),
    ),
  ),
];
