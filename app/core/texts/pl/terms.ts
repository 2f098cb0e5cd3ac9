export const terms = { title: "Regulaminy" };
