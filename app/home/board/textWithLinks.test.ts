import { splitAtLinks } from "app/home/board/textWithLinks";

const link = (text: string, address: string) => ({ text, address });

test.each([
  ["no link", "Zadzwoń do nas", [{ text: "Zadzwoń do nas" }]],
  [
    "links between words, in either quotes",
    `Zadzwoń: <a href='tel:1'>1</a> lub <a class="x" href="mailto:a@zel.test" target="_blank">napisz</a>.`,
    [{ text: "Zadzwoń: " }, link("1", "tel:1"), { text: " lub " }, link("napisz", "mailto:a@zel.test"), { text: "." }],
  ],
  ["escaped quotes", '<a href=\\"https://zel.test\\">Zobacz</a>', [link("Zobacz", "https://zel.test")]],
  ["another tag", '<abbr href="x">a</a>', [{ text: '<abbr href="x">a</a>' }]],
])("finds in a card's text: %s", (_, text, pieces) => expect(splitAtLinks(text)).toEqual(pieces));
