import type { ReactNode } from "react";
import { CardName } from "app/components/texts/CardName";
import { HiddenText } from "app/components/texts/HiddenText";

type NamedCardProps = {
  name: string;
  /** It shows a heading of its own. */
  isTitled?: boolean;
  children: ReactNode;
};

/**
 * What a card with several buttons holds. Screen readers go from card to card by their headings, and a browser's arrow
 * keys do, too; each of the buttons says of which card it is.
 */
export const NamedCard = ({ name, isTitled = false, children }: NamedCardProps) => (
  <CardName value={name}>
    {!isTitled && name !== "" && <HiddenText accessibilityRole="header" aria-level={3} text={name} />}
    {children}
  </CardName>
);
