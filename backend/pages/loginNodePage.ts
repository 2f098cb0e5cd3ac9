import type { NodePerson } from "../data/nodeRequests.ts";
import { escapeHtml, page, WHERE_SHOWN } from "./page.ts";

const personRow = ({ pesel, firstName = "", lastName = "" }: NodePerson, isChosen: boolean) => `
<label><input type="radio" name="person" value="${escapeHtml(pesel)}"${isChosen ? " checked" : ""}>
  <span>${escapeHtml(`${firstName} ${lastName}`)}<br><small>PESEL ${escapeHtml(pesel)}</small></span></label>`;

/** Stands for the state's identity service: choose who you are, then confirm, refuse or give up. */
export const loginNodePage = (address: string, persons: NodePerson[], chosenPesel = "", objection = "") =>
  page(
    "Węzeł krajowy",
    `<p>${escapeHtml(objection) || "Kto potwierdza swoją tożsamość?"}</p>
<form action="${escapeHtml(address)}" method="get">
${persons.map((person) => personRow(person, person.pesel === chosenPesel)).join("")}
<label><input type="radio" name="person" value="other"${chosenPesel ? "" : " checked"}>
  <input name="pesel" inputmode="numeric" maxlength="11" placeholder="PESEL innej osoby" aria-label="PESEL innej osoby"
    onfocus="this.previousElementSibling.checked = true"></label>
${WHERE_SHOWN}
<button name="decision" value="confirm">Potwierdzam</button>
<button class="quiet" name="decision" value="refuse">Odmawiam</button>
<button class="quiet" name="decision" value="giveUp">Rezygnuję</button>
</form>`,
  );
