export const documentDownload = {
  filesExists: "Pliki o takich nazwach już istnieją",
  filesExistsInfo: "Czy chcesz je pobrać ponownie?",
  downloadAllFiles: "Pobierz wszystkie pliki",
  downloadMissingFiles: "Pobierz tylko brakujące pliki",
  download: "Pobierz",
  downloadInProgress: "Pobieranie w trakcie...",
  filesFailed: "Nie udało się wczytać plików.",
  notSaved: "Nie udało się zapisać:",
  checkSpace: "Sprawdź, czy w telefonie jest wolne miejsce i czy aplikacja może zapisywać pliki, i spróbuj ponownie.",
};
