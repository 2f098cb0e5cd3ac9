export const articles = {
  knowMoreButton: "Dowiedz się więcej",
  visitButton: "Umów wizytę",
};
