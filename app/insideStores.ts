import { AuthorizedPersonStore } from "app/account/AuthorizedPersonStore";
import { FAQStore } from "app/benefits/FAQStore";
import { FacilitiesStore } from "app/benefits/FacilitiesStore";
import { BookingStore } from "app/booking/BookingStore";
import { ScheduleStore } from "app/booking/ScheduleStore";
import { DeclarationForm } from "app/declarations/DeclarationForm";
import { DeclarationStore } from "app/declarations/DeclarationStore";
import { ArticleStore } from "app/home/ArticleStore";
import { DashboardStore } from "app/home/DashboardStore";
import { ForYouStore } from "app/home/ForYouStore";
import { ImportantMessageStore } from "app/home/ImportantMessageStore";
import { RecommendationStore } from "app/home/RecommendationStore";
import { ExaminationStore } from "app/occupational/ExaminationStore";
import { OccupationalMedicineStore } from "app/occupational/OccupationalMedicineStore";
import { DocumentStore } from "app/records/DocumentStore";
import { MyDocumentsStore } from "app/records/MyDocumentsStore";
import { PrescriptionStore } from "app/records/PrescriptionStore";
import { ReferralStore } from "app/records/ReferralStore";
import { TestResultsStore } from "app/records/TestResultsStore";
import { CatalogueSearchStore } from "app/search/CatalogueSearchStore";
import { Filter } from "app/search/Filter";
import { Map as MapStore } from "app/search/Map";
import { SlotStore } from "app/search/SlotStore";
import { TriageStore } from "app/search/TriageStore";

/** What only patients and guests inside the app need. They are there before any of its screens is drawn. */
export const insideStores = {
  articleStore: ArticleStore,
  authorizedPersonStore: AuthorizedPersonStore,
  bookingStore: BookingStore,
  catalogueSearchStore: CatalogueSearchStore,
  dashboardStore: DashboardStore,
  declarationForm: DeclarationForm,
  declarationStore: DeclarationStore,
  documentStore: DocumentStore,
  examinationStore: ExaminationStore,
  facilitiesStore: FacilitiesStore,
  faqStore: FAQStore,
  filterStore: Filter,
  forYouStore: ForYouStore,
  importantMessageStore: ImportantMessageStore,
  mapStore: MapStore,
  myDocumentsStore: MyDocumentsStore,
  occupationalMedicineStore: OccupationalMedicineStore,
  prescriptionStore: PrescriptionStore,
  recommendationStore: RecommendationStore,
  referralStore: ReferralStore,
  scheduleStore: ScheduleStore,
  slotStore: SlotStore,
  testResultsStore: TestResultsStore,
  triageStore: TriageStore,
};
