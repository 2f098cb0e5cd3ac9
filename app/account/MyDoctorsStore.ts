import { getTopPersonnel } from "app/account/doctors/visitedDoctorsApi";
import { bookingsApi } from "app/api/bookingsApi";
import { BaseStore } from "app/core/BaseStore";
import { SELF_PAYMENT_ID } from "app/core/constants";
import { emptyWithAccount } from "app/core/emptyWithAccount";
import type { Booking } from "app/core/entities/booking";
import type { Contract, FilterBadge, Personnel } from "app/core/entities/search";
import { ArchivalType, BookingStatus, Filters, Loadings } from "app/core/enums";
import { LoadedValue } from "app/core/LoadedValue";
import { navigate, watchLeaving } from "app/core/navigation/navigationService";

const isFor = ({ id, title }: FilterBadge, { id: contractId, name }: Partial<Contract>) =>
  id === contractId || title.toUpperCase() === name?.toUpperCase();

/** The doctors whom the chosen account has seen, and the way to a next visit there. */
export class MyDoctorsStore extends BaseStore {
  readonly list = new LoadedValue<Personnel[]>([], () => getTopPersonnel(this.patientId));

  protected onBuilt() {
    emptyWithAccount(this.rootStore, [this.list]);
  }

  /** Those who still work here. */
  get visitedDoctors() {
    return this.list.value.filter(({ isActive }) => isActive);
  }

  getMyDoctorsData() {
    return this.list.load();
  }

  /** Opens the visit search with what the patient last came to the doctor for, or else with nothing chosen. */
  async bookRegistration(personnelId: number) {
    const { modalStore } = this.rootStore.stores;
    const hasLeft = watchLeaving();
    const lastRealized = { status: BookingStatus.ARCHIVED, archivalType: ArchivalType.REALIZED, limit: 1, offset: 0 };
    await this.request(
      bookingsApi.getBookings({ ...lastRealized, userId: this.patientId, personnelId }),
      { log: "Get last visit", loading: Loadings.APP, onFailure: modalStore.openUnknownErrorModal },
      ({ data: [visit] }) => {
        if (!hasLeft()) this.openSearch(personnelId, visit);
      },
    );
  }

  private openSearch(personnelId: number, visit?: Booking) {
    const { accountStore, filterStore } = this.rootStore.stores;
    // Else the search asks for whom it is.
    if (accountStore.isAllAccount && accountStore.mainAccount) accountStore.chooseAccount(accountStore.mainAccount);
    filterStore.clearFilters();
    if (!visit) {
      navigate("FiltersSearch");
      return;
    }
    const payer = filterStore.badgesOf(Filters.PAYERS).find((badge) => isFor(badge, visit.contract));
    const payerId = payer?.id ?? SELF_PAYMENT_ID;
    navigate("FiltersSearch", { fromAddService: false, serviceId: visit.service.id, personnelId, payerId });
  }

  /** Where the whole family is chosen, the one who is signed in. */
  private get patientId() {
    const { currentUser } = this.rootStore.stores.accountStore;
    const { user } = this.rootStore.stores.authStore;
    return (currentUser ?? user)?.id;
  }
}
