/*
 * Renders a survey about a visit and the page that thanks for the answers. The kind picks the
 * title, the introduction and the questions, toField turns each question into a form field, and
 * the form posts them to the given address. Both pages look only at the first service of the
 * booking.
 */
import { deployment } from "../../app/core/config/deployment.ts";
import type { Booking } from "../data/bookings.ts";
import { titledName } from "../data/catalogue/personnel.ts";
import { type SurveyKind, surveys } from "../data/surveys.ts";
import { escapeHtml, page } from "./page.ts";

type Question = { name: string; text: string; choices?: string[] };

/**
 * Radio buttons of one question share its name, so one answer at most is sent, and "required"
 * holds the form back until one is picked. A question without choices may stay empty. Its name is
 * also the id that labels the text area, so names must differ within a survey.
 */
const toField = ({ name, text, choices }: Question) =>
  choices
    ? `<fieldset><legend>${text}</legend>
${choices.map((choice) => `<label><input type="radio" name="${name}" value="${choice}" required> ${choice}</label>`).join("\n")}
</fieldset>`
    : `<p><span class="question" id="${name}">${text}</span><textarea name="${name}" aria-labelledby="${name}" rows="3"></textarea></p>`;

/** Stands for the service that asks patients about their visits. */
export const surveyPage = (address: string, kind: SurveyKind, { services: [service], personnel }: Booking) => {
  const { title, introduction, questions } = surveys[kind];
  return page(
    title,
    `<p><strong>${escapeHtml(service?.name ?? "")}</strong><br>${escapeHtml(titledName(personnel))}</p>
<p>${introduction}</p>
<form action="${escapeHtml(address)}" method="post">
${questions.map(toField).join("\n")}
<button>Wyślij odpowiedzi</button>
</form>`,
  );
};

/**
 * Ends without a slash, so links must add their own.
 */
const portal = `https://${deployment.portalHost}`;

/** The app is told by its links where the patient goes next. In the web version's frame nobody would listen. */
export const thanksPage = ({ services: [service] }: Booking) =>
  page(
    "Dziękujemy!",
    `<p>Mamy już Twoje odpowiedzi.</p>
<div id="next"><a class="button" href="${portal}/">Wróć do ZEL</a>
<a class="button quiet" href="${portal}/FiltersSearch?serviceId=${service?.id}">Umów kolejną wizytę</a></div>
<script>if (parent !== window && location.protocol !== "about:") document.getElementById("next").remove();</script>`,
  );
