export const calendar = {
  title: "W jakim terminie szukasz wizyty?",
  previous: "Poprzedni",
  next: "Następny",
  clear: "Wyczyść",
  today: "Dzisiaj",
  tomorrow: "Jutro",
  yesterday: "Wczoraj",
};
