import { categories, createService } from "./catalogue/createService.ts";

/** Paid for like a visit, but without a date to choose, so the visit search doesn't know it. */
export const skinAnalysis = createService({
  id: 1390,
  name: "Analiza zmiany skórnej ze zdjęcia",
  price: 49,
  speciality: "Dermatologia",
  serviceGroup: "Other",
  category: categories.procedures,
  description: "Ocena zdjęcia znamienia lub wysypki, wynik po kilku minutach.",
  info: "Zrób ostre zdjęcie przy dziennym świetle.",
  terms: "selfPaid hidden",
});
