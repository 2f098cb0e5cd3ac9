/** For searching: what is left without capitals and diacritics, so that "lodz" finds "Łódź" and "łodz" does too. */
export const foldText = (text: string) =>
  text
    .toLowerCase()
    // The stroke belongs to the letter, so splitting off the marks leaves it.
    .replace(/ł/g, "l")
    .normalize("NFD")
    .replace(/[\u0300-\u036f]/g, "");
