import { useContext } from "react";
import { CardName } from "app/components/texts/CardName";

/**
 * Of a button or a link, for screen readers. In a list each card has the same buttons, so that there they say what their
 * card is about, unless they are just what it is named after. Elsewhere what is seen says enough without a label.
 */
export const useNameInCard = (label?: string, words?: string | null) => {
  const card = useContext(CardName);
  const name = label ?? words;
  if (!card || !name || [card, ...card.split(", ")].includes(name)) return label;
  return `${name}: ${card}`;
};
