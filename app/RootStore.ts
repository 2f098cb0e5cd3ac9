import { AuthorizedPersonStore } from "app/account/AuthorizedPersonStore";
import { DictionaryStore } from "app/account/DictionaryStore";
import { EditUser } from "app/account/EditUser";
import { MyDataStore } from "app/account/MyDataStore";
import { MyDoctorsStore } from "app/account/MyDoctorsStore";
import { FAQStore } from "app/benefits/FAQStore";
import { FacilitiesStore } from "app/benefits/FacilitiesStore";
import { BookingStore } from "app/booking/BookingStore";
import { ScheduleStore } from "app/booking/ScheduleStore";
import { AppStore } from "app/core/AppStore";
import type { BaseStore } from "app/core/BaseStore";
import { LayoutStore } from "app/core/LayoutStore";
import { ModalStore } from "app/core/ModalStore";
import { DeclarationStore } from "app/declarations/DeclarationStore";
import { ArticleStore } from "app/home/ArticleStore";
import { DashboardStore } from "app/home/DashboardStore";
import { ForYouStore } from "app/home/ForYouStore";
import { ImportantMessageStore } from "app/home/ImportantMessageStore";
import { RecommendationStore } from "app/home/RecommendationStore";
import { StartGraphicStore } from "app/home/StartGraphicStore";
import { NotificationStore } from "app/navigation/NotificationStore";
import { OccupationalMedicineStore } from "app/occupational/OccupationalMedicineStore";
import { DocumentStore } from "app/records/DocumentStore";
import { MyDocumentsStore } from "app/records/MyDocumentsStore";
import { PrescriptionStore } from "app/records/PrescriptionStore";
import { ReferralStore } from "app/records/ReferralStore";
import { TestResultsStore } from "app/records/TestResultsStore";
import { DetailsStore } from "app/search/DetailsStore";
import { Filter } from "app/search/Filter";
import { Map as MapStore } from "app/search/Map";
import { TriageStore } from "app/search/TriageStore";
import { AuthStore } from "app/session/AuthStore";

type LifecycleMethod = "onAppStarted" | "onAppFinished" | "onAppWillGoToBackground" | "onAppWillGoToForeground";

/** The app's own state, the session, which clears itself, and what belongs to the person until another one signs in. */
const KEPT_AT_LOGOUT = ["appStore", "authStore", "layoutStore", "dashboardStore", "declarationStore"];

/** Every store that has a method of the event's name takes part, without any registration. */
export class RootStore {
  // The order is also that of every fan-out and reset.
  readonly stores = {
    appStore: new AppStore(this),
    articleStore: new ArticleStore(this),
    authStore: new AuthStore(this),
    authorizedPersonStore: new AuthorizedPersonStore(this),
    bookingStore: new BookingStore(this),
    dashboardStore: new DashboardStore(this),
    declarationStore: new DeclarationStore(this),
    detailsStore: new DetailsStore(this),
    dictionaryStore: new DictionaryStore(this),
    documentStore: new DocumentStore(this),
    editUserStore: new EditUser(this),
    facilitiesStore: new FacilitiesStore(this),
    faqStore: new FAQStore(this),
    filterStore: new Filter(this),
    forYouStore: new ForYouStore(this),
    importantMessageStore: new ImportantMessageStore(this),
    layoutStore: new LayoutStore(this),
    mapStore: new MapStore(this),
    modalStore: new ModalStore(this),
    myDataStore: new MyDataStore(this),
    myDoctorsStore: new MyDoctorsStore(this),
    myDocumentsStore: new MyDocumentsStore(this),
    notificationStore: new NotificationStore(this),
    occupationalMedicineStore: new OccupationalMedicineStore(this),
    prescriptionStore: new PrescriptionStore(this),
    recommendationStore: new RecommendationStore(this),
    referralStore: new ReferralStore(this),
    scheduleStore: new ScheduleStore(this),
    startGraphicStore: new StartGraphicStore(this),
    testResultsStore: new TestResultsStore(this),
    triageStore: new TriageStore(this),
  };

  constructor() {
    for (const store of Object.values<BaseStore>(this.stores)) store.build();
  }

  onAppStarted() {
    this.fanOut("onAppStarted");
  }

  onAppFinished() {
    this.fanOut("onAppFinished");
  }

  onAppWillGoToBackground() {
    this.fanOut("onAppWillGoToBackground");
  }

  onAppWillGoToForeground() {
    this.fanOut("onAppWillGoToForeground");
  }

  resetStores() {
    for (const [key, store] of Object.entries<BaseStore>(this.stores)) {
      if (!KEPT_AT_LOGOUT.includes(key)) store.reset();
    }
  }

  resetDashboardStore() {
    this.stores.dashboardStore.reset();
  }

  resetDeclarationStore() {
    this.stores.declarationStore.reset();
  }

  private fanOut(method: LifecycleMethod) {
    const stores: object[] = Object.values(this.stores);
    for (const store of stores as { [Name in LifecycleMethod]?: () => unknown }[]) store[method]?.();
  }
}
