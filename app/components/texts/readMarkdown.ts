import { marked, type Token, type Tokens } from "marked";
import { decodeEntities } from "app/core/helpers/decodeEntities";

/** What browsers don't show of a page either. */
const unseen = /<(script|style)\b.*?(<\/\1\s*>|$)|<!--.*?(-->|$)/gis;
const htmlLink = /<a\s[^>]*?href="([^"]*)"[^>]*>(.*?)<\/a>/gis;
const lineBreak = /<br\b[^>]*>/gi;
const listItem = /<li\b[^>]*>/gi;
const tagInLine = /<\/?(a|abbr|b|code|em|font|i|mark|s|small|span|strong|sub|sup|u)\b[^>]*>/gi;
const tag = /<[/!?a-z][^>]*>/gi;
const indent = /^[ \t]+/gm;

/** The pieces of a text of the content service. */
export const readMarkdown = (text: string) => marked.lexer(text.replace(unseen, "").replace(htmlLink, "[$2](<$1>)"));

/** A block that begins with an HTML tag is no Markdown, so it is read anew without its tags. */
export const readHtmlBlock = (html: string) =>
  marked.lexer(
    html
      .replace(lineBreak, "\\\n")
      .replace(listItem, "\n- ")
      .replace(tagInLine, "")
      .replace(tag, "\n\n")
      .replace(indent, "")
      // What is left of a tag would make it such a block again.
      .replaceAll("<", "&lt;"),
  );

export type Picture = Tokens.Image & { address?: string };

export const isPicture = (token: Token): token is Picture => token.type === "image";

/** Brings pictures out of the links and the bold text around them; a picture keeps its link. */
export const freePictures = (tokens: Token[]): Token[] =>
  tokens.flatMap((token) => {
    const inner = "tokens" in token && token.tokens ? freePictures(token.tokens) : [];
    if (isPicture(token) || !inner.some(isPicture)) return [token];
    return inner.map((part) => {
      if (!isPicture(part)) return { ...token, tokens: [part] };
      return token.type === "link" ? { ...part, address: decodeEntities(token.href) } : part;
    });
  });
