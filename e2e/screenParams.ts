import type { Territory } from "app/core/entities/account";
import type { Booking } from "app/core/entities/booking";
import type { ScheduleSlot } from "app/core/entities/search";
import type { RouteName, RouteParams } from "app/core/navigation/RouteParams";
import { createDemoBookings } from "../backend/data/demoBookings.ts";

const names = { firstName: "Maja", lastName: "Kowalska", pesel: "", email: "anna@example.com" };
const child = { ...names, document: { type: "None" }, consentTypes: [], subAccount: true as const };

const photo = "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAIAAACQd1PeAAAADElEQVR4nGPY0FAAAAOEAaFHcw/iAAAAAElFTkSuQmCC";

const forAnybody = { accountId: undefined };

export type NeedsParams = { [Name in RouteName]: undefined extends RouteParams[Name] ? never : Name }[RouteName];

/** What the screens that can't be opened with nothing are opened with. */
const createScreenParams = (personId: number, childId: number, documentId: number): Pick<RouteParams, NeedsParams> => {
  const visits = createDemoBookings().filter(({ person }) => person.id === personId);
  const [visit] = visits;
  const [pastVisit] = visits.filter(({ bookingStatus }) => bookingStatus === "Archived");
  const item = { ...visit, service: visit.services[0], personnel: { ...visit.personnel, title: "Lekarz" } } as Booking;

  const slot = { ...item, slotStart: item.startTime, slotEnd: item.endTime, contracts: [] } as unknown as ScheduleSlot;

  const drug = { id: 51020, name: "Ramipryl 5", form: "tabletki", pack: "28 tabl.", lag: 2, orderable: true };
  const prescription = {
    id: 820_000,
    user: { id: personId },
    accessCode: "1234",
    date: visit.startTime,
    drugs: [drug],
  };

  const document = {
    id: documentId,
    customDocumentType: "patientUploaded" as const,
    key: "own",
    user: { id: personId },
    name: "Wypis ze szpitala.pdf",
    date: visit.startTime,
  };

  return {
    AddChildAccountAddress: { child },
    AddChildAccountTerms: { child: { ...child, territory: {} as Territory } },
    CompleteUserDataAddress: { person: child },
    CompleteUserDataConfirmation: { person: child },
    Confirmation: { uri: photo, filename: "plecy.png" },
    ContractServicesScreen: { contractId: 2150 },
    DeclarationNavigator: { ...forAnybody, screen: "Management" },
    FaqDetails: { title: "Kiedy zobaczę wyniki?", question: "Zwykle **następnego dnia**." },
    FaqSubmenu: {
      item: { id: 1, attributes: { title: "Wyniki", createdAt: visit.startTime, faq_items: { data: [] } } },
    },
    FiltersSearch: forAnybody,
    FiltersServiceTriage: { serviceId: 5857, serviceName: "Lekarz rodzinny" },
    HomeBookingArchival: { bookingId: pastVisit.id },
    HomeBookingFuture: { item },
    HomeBookingSurvey: { ...forAnybody, source: "https://127.0.0.1:9" },
    IncompleteAccountMenuInfo: { headerTx: "menu.results", infoTx: "guest.resultsInfo" },
    MyDocumentDetails: { document },
    MyDocumentUpload: {
      ...forAnybody,
      files: [{ name: document.name, size: 4, uri: photo, mimeType: "image/png" }],
    },
    PdfView: { fileType: "test_results_pdf", file: { fileId: "Morfologia", url: "" } },
    PersonnelBookings: { ...forAnybody, personnel: { id: item.personnel.id as number, title: "Lekarz" } },
    PersonnelDetails: { ...forAnybody, personnelId: item.personnel.id as number },
    Prescription: forAnybody,
    PrescriptionConfirmation: { order: { drugs: [drug], comment: "", userId: personId } },
    PrescriptionOrder: forAnybody,
    PrescriptionReorder: { prescription },
    ScheduleCart: forAnybody,
    ScheduleConfirmation: { ...forAnybody, slot, service: item.service },
    ScheduleResult: forAnybody,
    SettingsLinkedAccountsChildAccount: { subaccountId: childId },
    SigningDocumentsWK: { requestWideId: "1", uri: "https://127.0.0.1:9", userId: personId },
    TestResultsDetails: { ...forAnybody, testResultId: 810_002 },
    Video: { booking: item },
  };
};

export const screenParams = createScreenParams(10401, 10402, 860_023);

/** For the patient whose records have gaps. */
export const paramsWithGaps = createScreenParams(10480, 10481, 860_900);
