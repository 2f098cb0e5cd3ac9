import { useContext } from "react";
import { CardName } from "app/components/texts/CardName";

/**
 * Of a button or a link, for screen readers. In a list each card has the same buttons, so that there they say what their
 * card is about. Elsewhere what is seen says enough, unless there is a label.
 */
export const useNameInCard = (label?: string, words?: string | null) => {
  const card = useContext(CardName);
  const name = label ?? words;
  return card && name && !card.includes(name) ? `${name}: ${card}` : label;
};
