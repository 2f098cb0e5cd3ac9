import { getTopPersonnel } from "app/account/doctors/visitedDoctorsApi";
import { bookingsApi } from "app/api/bookingsApi";
import { BaseStore } from "app/core/BaseStore";
import { SELF_PAYMENT_ID } from "app/core/constants";
import { createAccountList } from "app/core/createAccountList";
import type { Booking } from "app/core/entities/booking";
import type { Personnel } from "app/core/entities/search";
import { ArchivalType, BookingStatus, Loadings } from "app/core/enums";
import { watchLeaving } from "app/core/navigation/navigationService";

const MOST_SEEN = 10;

/** The doctors whom the chosen account has seen, and the way to a next visit there. */
export class MyDoctorsStore extends BaseStore {
  readonly list = createAccountList<Personnel>(this.rootStore, {
    pageSize: MOST_SEEN,
    fetchPage: (_, range) => getTopPersonnel({ ...range, userId: this.patientId }),
  });

  /** Those who still work here. */
  get visitedDoctors() {
    return this.list.items.filter(({ isActive }) => isActive);
  }

  getMyDoctorsData() {
    return this.list.load({});
  }

  /**
   * Gives how the visit search begins with what the patient last came to the doctor for, or else for whom it is. Nothing
   * for who doesn't wait for it any more.
   */
  async findSearch(personnelId: number) {
    const { modalStore } = this.rootStore.stores;
    const hasLeft = watchLeaving();
    const { patientId: accountId } = this;
    const lastRealized = { status: BookingStatus.ARCHIVED, archivalType: ArchivalType.REALIZED, limit: 1, offset: 0 };
    const visits = await this.request(bookingsApi.getBookings({ ...lastRealized, userId: accountId, personnelId }), {
      log: "Get last visit",
      loading: Loadings.APP,
      onFailure: modalStore.openUnknownErrorModal,
    });
    if (!visits || hasLeft()) return undefined;
    const [visit] = visits.data;
    if (!visit) return { accountId };
    const payerId = this.findPayer(visit)?.id ?? SELF_PAYMENT_ID;
    return { fromAddService: false, accountId, serviceId: visit.service.id, personnelId, payerId };
  }

  /** A contract may have got another number since. */
  private findPayer({ contract }: Booking) {
    const patient = this.rootStore.stores.authStore.findUser(this.patientId);
    return patient?.contracts?.find(
      ({ id, name }) => id === contract.id || name?.toUpperCase() === contract.name?.toUpperCase(),
    );
  }

  /** Where the whole family is chosen, the one who is signed in. */
  private get patientId() {
    const { currentUser } = this.rootStore.stores.accountStore;
    const { user } = this.rootStore.stores.authStore;
    return (currentUser ?? user)?.id;
  }
}
