export const myData = {
  title: "Moje dane",
  preview: "Podgląd",
  edit: "Edycja",
  howToChange: "Jak to zmienić?",
  childHasLeft: "To konto nie jest już powiązane z Twoim.",
  failed: "Nie udało się wczytać danych.",
};
