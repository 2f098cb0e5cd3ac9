/** In lower case and without Polish marks, so that "lodz" finds "Łódź". */
const simplify = (text: string) =>
  text
    .toLocaleLowerCase("pl")
    .replaceAll("ł", "l")
    .normalize("NFD")
    .replace(/\p{Mark}/gu, "");

/** The endings of Polish words change with their case: a "pediatra" is found in "Konsultacja pediatry". */
const withoutEnding = (word: string) => (word.length > 4 ? word.replace(/[aeiouy]$/, "") : word);

/** Whether each word that somebody typed stands somewhere in the text, in any order. */
export const containsWords = (text: string, typed = "") => {
  const simple = simplify(text);
  return simplify(typed)
    .split(/[\s,]+/)
    .every((word) => simple.includes(withoutEnding(word)));
};
