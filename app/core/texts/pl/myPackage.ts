import { deployment } from "app/core/config/deployment";

export const myPackage = {
  title: "Mój pakiet",
  teleassistance: {
    title: deployment.teleassistanceName,
  },
  medicalAssistance: {
    selectAccount: "Wybierz konto",
    night: {
      title: "Nocna Pomoc Medyczna",
      authorizationBeneficiary:
        "Posiadany wariant opieki medycznej upoważnia do skorzystania z Nocnej Opieki Medycznej: {{firstName}} {{lastName}} {{pesel}}.",
      authorizationCodeInfo: "Kod i data ważności autoryzacji usługi:",
      howAndWhereDescription: "Poniżej znajdziesz szczegółowy opis, w jaki sposób i gdzie zrealizujesz usługę.",
      whereTitle: "Gdzie?",
      whereDescription: `Codziennie w godzinach 21:00-7:00 na oddziale ratunkowym naszego partnera: ${deployment.nightCare.facility}, ${deployment.nightCare.address}.`,
      situationsTitle: "W jakich sytuacjach?",
      situationsDescription:
        "W razie nagłego pogorszenia zdrowia skorzystasz z porady lekarza, a jeśli lekarz je zleci - także z podstawowych badań: laboratoryjnych, USG jamy brzusznej i RTG klatki piersiowej. {{additionalDescription}}",
      additionalSituationsDescription:
        "Lekarz i pielęgniarka pomogą Ci między innymi przy bólu brzucha, biegunce, nudnościach i wymiotach, bólu w klatce piersiowej, zakażeniach układu moczowego, niewielkich oparzeniach i ranach oraz infekcjach dróg oddechowych.",
      showMore: " (czytaj więcej)",
      showLess: " (czytaj mniej)",
      howTitle: "Jak?",
      howDescription: `Nie musisz się umawiać - pacjenci są przyjmowani w kolejności zgłoszeń. W recepcji (${deployment.nightCare.facility}) pokaż kod autoryzacji otrzymany SMS-em. Zabierz ze sobą dokument tożsamości.`,
    },
    tw: {
      title: "Nocna i Świąteczna Pomoc Medyczna",
      authorizationBeneficiary:
        "Posiadany wariant opieki medycznej upoważnia do skorzystania z Nocnej i Świątecznej Pomocy Medycznej: {{firstName}} {{lastName}} {{pesel}}.",
      authorizationCodeInfo: "Kod i data ważności autoryzacji usługi:",
      howAndWhereDescription: "Poniżej znajdziesz szczegółowy opis, w jaki sposób i gdzie zrealizujesz usługę.",
      whereTitle: "Gdzie?",
      whereDescription: `Lekarz dyżurny przyjmuje w oddziale ZEL: ${deployment.dutyDoctor.address}.`,
      situationsTitle: "W jakich sytuacjach?",
      situationsDescription:
        "W razie nagłego pogorszenia zdrowia skorzystasz z porady lekarza. {{additionalDescription}}",
      additionalSituationsDescription:
        "Lekarz pomoże Ci między innymi przy bólu brzucha, biegunce, nudnościach i wymiotach, bólu w klatce piersiowej, zakażeniach układu moczowego, niewielkich oparzeniach i ranach oraz infekcjach dróg oddechowych.",
      showMore: " (czytaj więcej)",
      showLess: " (czytaj mniej)",
      howTitle: "Jak?",
      howDescription:
        "Umów wizytę w Strefie Pacjenta, przez infolinię lub osobiście w dowolnym oddziale. W recepcji pokaż kod autoryzacji otrzymany SMS-em. Zabierz ze sobą dokument tożsamości. Drzwi oddziału są zamknięte, dlatego po przyjeździe zadzwoń pod numer ",
      number: deployment.dutyDoctor.phone,
    },
    orthopedic: {
      title: "Ostry Dyżur Ortopedyczny",
      survey: {
        yes: "Tak",
        no: "Nie",
        firstQuestion: "Czy powodem planowanej wizyty jest doznany uraz?",
        secondQuestion: {
          whenInjuryOccurred: "Kiedy został doznany uraz?",
          injuryTime: "Czas od urazu",
          upTo3Days: "Do 3 dni",
          "3To10Days": "Od 3 dni do 10 dni",
          above11Days: "Powyżej 11 dni",
        },
        thirdQuestion: "Czy masz ostre dolegliwości bólowe związane z urazem?",
        reject: {
          greeting: "Szanowny Pacjencie,",
          rejectionReason:
            "\nOstry Dyżur Ortopedyczny jest przeznaczony dla osób, które doznały urazu ortopedycznego wymagającego natychmiastowej pomocy. W pozostałych przypadkach zapraszamy do oddziałów ZEL. Jak można umówić wizytę w ZEL?\n",
          byPhone: `telefonicznie ${deployment.infolineNumber}`,
          inPerson: "osobiście w recepcji każdego oddziału ZEL",
          throughApp: "poprzez aplikację Strefa Pacjenta ZEL\n",
          understand: "Rozumiem",
        },
      },
      authorizationBeneficiary:
        "Posiadany wariant opieki medycznej upoważnia do skorzystania z usługi Ostry Dyżur Ortopedyczny: {{firstName}} {{lastName}} {{pesel}}.",
      authorizationCodeInfo: "Kod i data ważności autoryzacji usługi:",
      howAndWhereDescription: "Poniżej znajdziesz szczegółowy opis, w jaki sposób i gdzie zrealizujesz usługę.",
      whereTitle: "Gdzie?",
      whereDescription: `7 dni w tygodniu w klinice naszego partnera: ${deployment.orthopedicDuty.facility}, ${deployment.orthopedicDuty.address}.`,
      situationsTitle: "W jakich sytuacjach?",
      situationsDescription:
        "Otrzymasz pilną pomoc po złamaniu, zwichnięciu, skręceniu lub stłuczeniu, przy uszkodzeniu łąkotki lub więzadeł oraz po innych urazach narządu ruchu. {{additionalDescription}}",
      additionalSituationsDescription:
        "Na miejscu skorzystasz z konsultacji specjalisty, badań obrazowych, opatrzenia ran i unieruchomienia złamań.",
      showMore: " (czytaj więcej)",
      showLess: " (czytaj mniej)",
      howTitle: "Jak?",
      howDescription:
        "Nie musisz się umawiać - pacjenci są przyjmowani w kolejności zgłoszeń na ostrym dyżurze ortopedycznym. W recepcji pokaż kod autoryzacji otrzymany SMS-em. Zabierz ze sobą dokument tożsamości.",
    },
    getCode: "Pobierz kod",
  },
  contractServices: {
    noAvailablePackages: "Brak dostępnych pakietów",
    failed: "Nie udało się wczytać Twoich pakietów.",
    examinationsAndConsultations: "Badania i konsultacje",
  },
};
