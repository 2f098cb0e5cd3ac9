export const calendar = {
  title: "W jakim terminie szukasz wizyty?",
  clear: "Wyczyść",
  today: "Dzisiaj",
};
