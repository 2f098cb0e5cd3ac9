import { deployment } from "app/core/config/deployment";

export const testResultsDownload = {
  title: "Pobierz wyniki badań",
  electronicTestResults:
    "Wyniki badań laboratoryjnych dostępne są w formie elektronicznej w Strefie Pacjenta ZEL dla pacjentów posiadających profil rozszerzony.",
  resultsPickupZEL: "Konto rozszerzone pozwala na uzyskanie dostępu do wyników badań.",
  testTurnaroundTime:
    "Czas wykonywania badania zgodny jest z informacjami uzyskanymi od laboratorium w chwili pobrania.",
  pickupInstructions:
    "Pacjenci nieposiadający profilu Rozszerzonego w Strefie Pacjenta mogą odebrać wyniki badań w oddziale ZEL, w którym badanie było wykonane.",
  HIV_WRTestInfo:
    "Dodatnich wyników badań HIV i WR nie udostępniamy online. W takim przypadku zapraszamy na wizytę u lekarza, który przekaże wynik osobiście.",
  pesel: "PESEL",
  sampleNo: "Numer badania",
  downloadResults: "Pobierz wyniki",
  createAccount: {
    intro: "Jeśli nie posiadasz konta w Strefie Pacjenta ZEL:",
    methods: {
      method1: {
        instruction: "Załóż konto na stronie ",
        link: `https://${deployment.portalHost}`,
        description: " lub",
      },
      method2: "Pobierz bezpłatną aplikację Strefa Pacjenta ZEL",
    },
    note: "Założenie konta daje Ci dostęp do konta podstawowego.",
  },
  validateAccount: {
    intro: "Konto możesz rozszerzyć w następujący sposób:",
    methods: {
      method1: {
        instruction: "na stronie ",
        link: `https://${deployment.resultsHost}`,
        description: ", używając unikatowego kodu otrzymanego w punkcie pobrań",
      },
      method2: `Przez ${deployment.nationalLoginHost} (Profil Zaufany) w ustawieniach konta`,
      method3: "Osobiście w recepcji każdego oddziału ZEL",
    },
  },
};
