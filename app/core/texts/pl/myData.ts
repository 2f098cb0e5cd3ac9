export const myData = {
  title: "Moje dane",
  preview: "Podgląd",
  edit: "Edycja",
  howToChange: "Jak to zmienić?",
  failed: "Nie udało się wczytać danych.",
};
