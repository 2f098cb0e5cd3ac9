/** In lower case and without Polish marks, so that "lodz" finds "Łódź". */
const simplify = (text: string) =>
  text
    .toLocaleLowerCase("pl")
    .replaceAll("ł", "l")
    .normalize("NFD")
    .replace(/\p{Mark}/gu, "");

/** Whether each word that somebody typed stands somewhere in the text, in any order. */
export const containsWords = (text: string, typed = "") => {
  const simple = simplify(text);
  return simplify(typed)
    .split(/[\s,]+/)
    .every((word) => simple.includes(word));
};
