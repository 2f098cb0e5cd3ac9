import { deployment } from "app/core/config/deployment";

export const accountValidation = {
  upgradingIsAllowedAfterValidating:
    "Strefę Pacjenta z konta podstawowego na konto rozszerzone można aktywować po potwierdzeniu tożsamości.",
  validateAccount: "Rozszerz konto",
  validatingGivesYou: "Dlaczego warto rozszerzyć konto?",
  profit1: "Odbieraj wyniki badań w aplikacji:",
  profit2: "Umawiaj wizyty",
  profit3: "Przeglądaj zalecenia z wizyty",
  profit4: "Uzyskaj dostęp do pełnej historii leczenia",
  validateAccountUsing: "Tożsamość możesz potwierdzić:",
  wkMethodTitle: `Zdalnie przez ${deployment.nationalLoginHost} (Profil Zaufany)`,
  wkMethodBody: "Przygotuj dane do logowania oraz telefon (potrzebny do weryfikacji)",
  wkMethodButtonTitle: `Zaloguj się przez ${deployment.nationalLoginHost}`,
  wkMethodMissingData:
    "Na koncie brakuje nazwiska lub numeru PESEL, dlatego tożsamość możesz potwierdzić tylko w recepcji dowolnej placówki ZEL.",
  testResultMethodTitle: "Zdalnie, podając kod badania laboratoryjnego oraz numer PESEL",
  testResultMethodBody: "Przygotuj kod badania laboratoryjnego wykonywanego w ZEL oraz swój numer PESEL",
  testResultMethodButtonTitle: `Przejdź na ${deployment.resultsHost}`,
  inPersonMethodTitle: "Osobiście w Oddziale ZEL na podstawie dokumentu potwierdzającego tożsamość",
  inPersonMethodBody: "Udaj się do recepcji dowolnej placówki ZEL i okaż swój dowód tożsamości",
  inPersonMethodButtonTitle: "Znajdź najbliższą placówkę",
  recommended: "zalecane",
  wkSuccess: "Operacja rozszerzenia konta zakończona sukcesem",
  wkFail: "Operacja rozszerzenia konta zakończona niepowodzeniem",
  wkSuccessDesc: "Profil został rozszerzony z podstawowego do pełnego",
  wkFailDesc: "Spróbuj ponownie później",
  wkLoginFail: `Logowanie przez ${deployment.nationalLoginHost} nie powiodło się`,
  wkLoginFailDesc: "Spróbuj ponownie później",
  wkNoAnswer:
    "Nie dostaliśmy odpowiedzi, więc nie wiemy, czy się udało. Sprawdź połączenie z internetem i spróbuj ponownie.",
  wkAccountCreationFailed: "Nieudane utworzenie konta",
  wkAccountCreationFailedDescription:
    "Nie udało się potwierdzić numeru PESEL podanego podczas rejestracji. Wymagamy pełnej zgodności danych z systemem ePUAP. Alternatywnie możesz założyć konto w Strefie Pacjenta na Recepcji dowolnego oddziału ZEL.",
};
