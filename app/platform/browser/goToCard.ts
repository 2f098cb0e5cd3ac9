import { readArrow } from "app/platform/browser/readArrow";
import { STOPS } from "app/platform/browser/stops";

type Way = (from: DOMRect, to: DOMRect) => { ahead: number; aside: number };

/** How far it is from one card to another, in the direction of the key and beside it. */
const WAYS: Record<NonNullable<ReturnType<typeof readArrow>>, Way> = {
  ArrowUp: (from, to) => ({ ahead: from.top - to.bottom, aside: to.left - from.left }),
  ArrowDown: (from, to) => ({ ahead: to.top - from.bottom, aside: to.left - from.left }),
  ArrowLeft: (from, to) => ({ ahead: from.left - to.right, aside: to.top - from.top }),
  ArrowRight: (from, to) => ({ ahead: to.left - from.right, aside: to.top - from.top }),
};

/** Every card with several buttons has one heading. */
const toCard = (heading: Element) => {
  let card = heading;
  while (card.parentElement?.querySelectorAll("h3").length === 1) card = card.parentElement;
  return card;
};

/**
 * Tab stops at every button, so that the last card of a long list is a hundred presses away. The arrow keys go from a
 * card straight to the one beside, above or below it; where there is none, they scroll as ever.
 */
export const goToCard = (event: KeyboardEvent, scene: HTMLElement) => {
  const arrow = readArrow(event);
  const button = event.target as HTMLElement;
  if (!arrow || event.defaultPrevented || !scene.contains(button) || button.matches("input, textarea")) return;
  const cards = [...scene.querySelectorAll("h3:not([aria-hidden=true] *)")].map(toCard);
  const from = cards.find((card) => card.contains(button))?.getBoundingClientRect();
  if (!from) return;
  const [next] = cards
    .map((card) => ({ card, ...WAYS[arrow](from, card.getBoundingClientRect()) }))
    // Places can lie between two pixels.
    .filter(({ ahead }) => ahead > -1)
    .sort((one, other) => one.ahead + Math.abs(one.aside) - other.ahead - Math.abs(other.aside));
  const stop = next?.card.querySelector<HTMLElement>(STOPS);
  if (!stop) return;
  event.preventDefault();
  next.card.scrollIntoView({ block: "nearest", inline: "nearest" });
  stop.focus();
};
