import { deployment } from "app/core/config/deployment";

export const kelvoro = {
  title: deployment.skinAnalysis.name,
  instructions: {
    selectAccount: "Wybierz konto",
    description: "Przeanalizuj swoje zmiany pod kątem chorób skórnych!",
    takePhoto: "Zrób zdjęcie",
    permissionAlert: {
      title: "Aplikacja nie posiada uprawnień do korzystania z kamery",
      description: "Proszę włączyć dostęp do kamery w ustawieniach urządzenia, aby kontynuować",
      confirmText: "Otwórz ustawienia",
      cancelText: "Anuluj",
    },
    photoGuidelines: {
      title: "Jak zrobić zdjęcie:",
      step1:
        "Wybierz zmianę, którą chcesz przeanalizować. Jeśli masz ich kilka, wybierz najbardziej charakterystyczną.",
      step2: "Nie wskazuj zmiany palcem.",
      step3: "Zadbaj, aby na zdjęciu nie było zbędnych przedmiotów, np. zegarka, kolczyka lub łańcuszka.",
      step4: "Upewnij się, że zmiana jest dobrze oświetlona.",
      step5: "Skieruj obiektyw na zmianę z odległości około 10-15 cm.",
      step6: "Ustaw ostrość na zmianę - odczekaj chwilę lub dotknij jej na ekranie.",
      step7: "W razie potrzeby po ustawieniu ostrości lekko przybliż obraz.",
      step8: "Zrób zdjęcie.",
    },
    uploadPhoto: "Prześlij plik ze zdjęciem",
    fileExtension: "Plik powinien mieć rozszerzenie *.png, *.jpg",
    selectFile: "Wybierz plik",
    unreadableFile: "Tego pliku nie da się odczytać. Wybierz inne zdjęcie.",
  },
  confirmation: {
    title: "Zdjęcie do wysłania",
    delete: "Usuń",
    analysisResultInfo: "Wynik analizy będzie dostępny w Portalu w menu Moje Dokumenty w zakładce Prywatne.",
    documentsDisclaimer: "Dokumenty w zakładce Prywatne nie stanowią dokumentacji medycznej.",
    medicalDocumentationInfo:
      "Wynik analizy przekażesz lekarzowi podczas konsultacji. To lekarz zdecyduje, czy dołączyć go do dokumentacji medycznej i jakie dalsze badania są potrzebne.",
    regulations: {
      content: "Regulamin usługi dostępny jest pod linkiem ",
      linkText: `Regulamin ${deployment.skinAnalysis.name}`,
      link: deployment.skinAnalysis.termsPage,
    },
    upload: "Wyrażam zgodę na zapisy regulaminu. Prześlij zdjęcie.",
    understand: "Rozumiem",
    cartUnconfirmed: "Nie wiemy, czy analiza jest już w koszyku. Spróbuj ponownie: najpierw to sprawdzimy.",
    uploadUnconfirmed:
      "Nie wiemy, czy zdjęcie do nas dotarło. Zanim prześlesz je ponownie, sprawdź za kilka minut, czy wynik jest w zakładce Moje Dokumenty.",
    uploadSuccessMessage:
      "Twoje zdjęcie zostało przesłane pomyślnie. W ciągu kilku minut wynik analizy będzie dostępny w zakładce Moje Dokumenty. Jeśli masz jakiekolwiek pytania, skontaktuj się z infolinią pod numerem ",
  },
};
