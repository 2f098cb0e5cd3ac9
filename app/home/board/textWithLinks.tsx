import { Text } from "app/components/texts/Text";
import { openTextLink } from "app/platform/openTextLink";

type Piece = { text: string; address?: string };

const anchor = /<a\s(?:[^>]*?\s)?href=(["'])(.*?)\1[^>]*>(.*?)<\/a>/g;

/** Editors write links as HTML anchors. */
export const splitAtLinks = (text: string): Piece[] => {
  const plain = text.replaceAll("\\", "");
  const pieces: Piece[] = [];
  let end = 0;
  for (const { 0: whole, 2: address, 3: words, index } of plain.matchAll(anchor)) {
    pieces.push({ text: plain.slice(end, index) }, { text: words, address });
    end = index + whole.length;
  }
  return [...pieces, { text: plain.slice(end) }].filter((piece) => piece.text !== "");
};

export const withoutLinks = (text: string) =>
  splitAtLinks(text)
    .map((piece) => piece.text)
    .join("");

/** What a card says, its links to be pressed. */
export const textWithLinks = (text: string) =>
  splitAtLinks(text).map(({ text: words, address }, index) =>
    address === undefined ? (
      words
    ) : (
      // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text have no other identity
      <Text key={index} preset="linkSmallColored" text={words} onPress={() => openTextLink(address)} />
    ),
  );
