export const accountTypes = { basic: "Podstawowe", full: "Rozszerzone" };
