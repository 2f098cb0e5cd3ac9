export const contractServices = {
  title: "Pozostałe usługi w pakiecie",
  searchAll: "Szukaj we wszystkich",
};
