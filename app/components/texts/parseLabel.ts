export type LabelSegment =
  { kind: "text"; text: string } | { kind: "lineBreak" } | { kind: "link"; text: string; address: string };

const paragraph = /<p[^>]*>(.*?)<\/p>/g;
const link = /<a\s+href="([^"]*)"(?:\s[^>]*)?>(.*?)<\/a>/g;
const lineBreak = /<br\s*\/?>/i;

const cutAtLineBreaks = (text: string): LabelSegment[] =>
  text
    .split(lineBreak)
    .flatMap((piece, index) => [
      ...(index > 0 ? [{ kind: "lineBreak" } as const] : []),
      ...(piece ? [{ kind: "text", text: piece } as const] : []),
    ]);

/** Understands the little HTML of consents: paragraphs, line breaks and links. All else stays as it is written. */
export const parseLabel = (label = ""): LabelSegment[] => {
  const text = label.replace(paragraph, (_, inner: string) => inner.trim()).trim();
  const segments: LabelSegment[] = [];
  let end = 0;
  for (const { 0: whole, 1: address, 2: words, index } of text.matchAll(link)) {
    segments.push(...cutAtLineBreaks(text.slice(end, index)), { kind: "link", text: words, address });
    end = index + whole.length;
  }
  return [...segments, ...cutAtLineBreaks(text.slice(end))];
};
