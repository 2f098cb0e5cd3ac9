import { getTopPersonnel } from "app/account/doctors/visitedDoctorsApi";
import { bookingsApi } from "app/api/bookingsApi";
import { BaseStore } from "app/core/BaseStore";
import { SELF_PAYMENT_ID } from "app/core/constants";
import type { Booking } from "app/core/entities/booking";
import type { Personnel } from "app/core/entities/search";
import { ArchivalType, BookingStatus, Loadings } from "app/core/enums";
import { LoadedValue } from "app/core/LoadedValue";
import { watchLeaving } from "app/core/navigation/navigationService";
import type { SharedRoot } from "app/RootStore";

const MOST_SEEN = 10;

/** The doctors whom one patient has seen, and the way to a next visit there. */
export class MyDoctorsStore extends BaseStore {
  readonly list = new LoadedValue<Personnel[]>([], () =>
    getTopPersonnel({ limit: MOST_SEEN, offset: 0, userId: this.patientId }),
  );

  constructor(
    rootStore: SharedRoot,
    private readonly patientId?: number,
  ) {
    super(rootStore);
  }

  /** Those who still work here. */
  get visitedDoctors() {
    return this.list.value.filter(({ isActive }) => isActive);
  }

  /**
   * Gives how the visit search begins with what the patient last came to the doctor for, or else for whom it is. Nothing
   * for who doesn't wait for it any more.
   */
  async findSearch(personnelId: number) {
    const { authStore, modalStore } = this.rootStore.stores;
    const hasLeft = watchLeaving();
    const { patientId: accountId } = this;
    const lastRealized = { status: BookingStatus.ARCHIVED, archivalType: ArchivalType.REALIZED, limit: 1, offset: 0 };
    const findVisits = async () => {
      // Only the profile tells who can pay.
      if (!(await authStore.profile.getMissingUserData())) throw new Error("The profile is missing");
      return bookingsApi.getBookings({ ...lastRealized, userId: accountId, personnelId });
    };
    const visits = await this.request(findVisits(), {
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
    const { contracts } = this.rootStore.stores.authStore.rightsOf(this.patientId, {});
    return contracts?.find(
      ({ id, name }) => id === contract.id || name?.toUpperCase() === contract.name?.toUpperCase(),
    );
  }
}
