/*
 * Renders the pages of a phone advice service: a form that asks for a call, the confirmation that
 * follows a request, and a list of signs that call for 112. The form posts to the address it is
 * given and links to the list at that address plus "/emergency".
 */
import { deployment } from "../../app/core/config/deployment.ts";
import { escapeHtml, page } from "./page.ts";

const title = deployment.teleassistanceName;

/** Stands for the partner's page on which patients ask for medical advice by phone. */
export const teleassistancePage = (address: string) =>
  page(
    title,
    `<p>Źle się czujesz i nie wiesz, co robić? Ratownik medyczny oddzwoni i doradzi, o każdej porze.</p>
<form action="${escapeHtml(address)}" method="post">
<fieldset><legend>O co chcesz zapytać?</legend>
<label><input type="radio" name="matter" value="symptoms" checked> Mam niepokojące objawy</label>
<label><input type="radio" name="matter" value="drugs"> Nie wiem, jak brać leki</label>
<label><input type="radio" name="matter" value="other"> Coś innego</label>
</fieldset>
<label>Telefon <input name="phone" inputmode="tel" autocomplete="tel" required></label>
<button>Poproś o telefon</button>
</form>
<p>Życie jest zagrożone? Dzwoń pod <a href="tel:112">112</a>. <a href="${escapeHtml(address)}/emergency">Kiedy to zrobić?</a></p>`,
  );

/**
 * The number is shown as it was given, only escaped for HTML; nothing here checks that it is one.
 */
export const callbackPage = (phone: string) =>
  page(title, `<p>Oddzwonimy w ciągu 15 minut pod numer ${escapeHtml(phone)}.</p>`);

/**
 * The address is where the way back leads, so it is the form's address, without "/emergency".
 */
export const emergencyPage = (address: string) =>
  page(
    "Kiedy dzwonić pod 112?",
    `<ul>
<li>ktoś stracił przytomność albo nie oddycha,</li>
<li>ból w klatce piersiowej trwa dłużej niż kilka minut,</li>
<li>nagle opadł kącik ust, ręka słabnie lub mowa jest niewyraźna,</li>
<li>krwawienia nie da się zatamować.</li>
</ul>
<a class="button" href="${escapeHtml(address)}">Wróć</a>`,
  );
