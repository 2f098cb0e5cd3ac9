/*
 * Builds the two pages of a signing step as HTML. The first lists the titles to be signed and
 * sends the pressed button by GET, as the query parameter "decision", to the address it was given.
 * The second ends a session in which nothing was signed.
 */
import type { Signing } from "../data/signings.ts";
import { escapeHtml, page, WHERE_SHOWN } from "./page.ts";

/** Stands for the state's service that signs documents: sign, refuse, give up, or let the time run out. */
export const signingPage = (address: string, signer: string, { titles }: Signing) =>
  page(
    "Podpis zaufany",
    `<p>${escapeHtml(signer)}, podpisujesz:</p>
<ul>${titles.map((title) => `<li>${escapeHtml(title)}</li>`).join("")}</ul>
<form action="${escapeHtml(address)}" method="get">
${WHERE_SHOWN}
<button name="decision" value="sign">Podpisuję</button>
<button class="quiet" name="decision" value="refuse">Odmawiam</button>
<button class="quiet" name="decision" value="giveUp">Rezygnuję</button>
<button class="quiet" name="decision" value="wait">Czekam, aż sesja wygaśnie</button>
</form>`,
  );

/**
 * Carries no decision: the way back is a plain link to the address given.
 */
export const expiredSigningPage = (returnAddress: string) =>
  page(
    "Sesja wygasła",
    `<p>Nic nie zostało podpisane.</p>
<a class="button" href="${escapeHtml(returnAddress)}">Wróć do aplikacji</a>`,
  );
