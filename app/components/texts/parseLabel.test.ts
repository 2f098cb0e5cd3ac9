import { parseLabel } from "app/components/texts/parseLabel";

const text = (words: string) => ({ kind: "text", text: words });
const link = (words: string, address: string) => ({ kind: "link", text: words, address });
const lineBreak = { kind: "lineBreak" };

test.each([
  ["plain text", "Zgoda", [text("Zgoda")]],
  ["a paragraph's spaces", '<p class="a">  Zgoda  </p>', [text("Zgoda")]],
  [
    "every way to write a line break",
    "a<br>b<BR/>c<br />d",
    [text("a"), lineBreak, text("b"), lineBreak, text("c"), lineBreak, text("d")],
  ],
  ["two line breaks in a row", "a<br><br>b", [text("a"), lineBreak, lineBreak, text("b")]],
  ["nothing but a line break", "<br/>", [lineBreak]],
  [
    "links between texts",
    'Akceptuję <a href="https://a.pl" target="_blank">regulamin</a> i <a href="tel:1">numer</a>',
    [text("Akceptuję "), link("regulamin", "https://a.pl"), text(" i "), link("numer", "tel:1")],
  ],
  [
    "other tags as they are written",
    'a <b>b</b> &amp; <a href="x"><i>c</i></a>',
    [text("a <b>b</b> &amp; "), link("<i>c</i>", "x")],
  ],
  [
    "what is no link",
    `<A HREF="x">a</A> <a href='y'>b</a> <a id="c" href="z">c</a>`,
    [text(`<A HREF="x">a</A> <a href='y'>b</a> <a id="c" href="z">c</a>`)],
  ],
])("understands %s", (_, label, expected) => expect(parseLabel(label)).toEqual(expected));
