import { autorun } from "mobx";
import { bookingsApi } from "app/api/bookingsApi";
import { BaseStore, type OnFailure } from "app/core/BaseStore";
import type { Booking } from "app/core/entities/booking";
import type { Facility, Personnel } from "app/core/entities/search";
import { Loadings } from "app/core/enums";
import { LatestCall } from "app/core/LatestCall";
import { facilitiesApi } from "app/search/facilitiesApi";
import { personnelApi } from "app/search/personnelApi";

/** The one record that a screen is about. */
export class DetailsStore extends BaseStore {
  facilityDetails: Facility | null = null;
  /** Never another doctor than the one who was asked for last. */
  personnelDetails: Personnel | null = null;
  private readonly facility = new LatestCall();
  private readonly personnel = new LatestCall();

  protected onBuilt() {
    const { appStore } = this.rootStore.stores;
    autorun(() => appStore.setLoading(this.facility.isLoading || this.personnel.isLoading, Loadings.DETAILS));
  }

  get hasPersonnelFailed() {
    return this.personnel.error !== undefined;
  }

  setFacilityDetails(facility: Facility | null) {
    this.facilityDetails = facility;
  }

  setPersonnelDetails(personnel: Personnel | null) {
    this.personnelDetails = personnel;
  }

  async getFacilitiesDetails(id: number, onSuccess?: () => void) {
    if (this.facilityDetails?.id !== id) this.facilityDetails = null;
    const ask = () => facilitiesApi.getFacilityById(id);
    const outcome = await this.facility.run(ask, ({ data }) => this.setFacilityDetails(data));
    if (outcome === "done") onSuccess?.();
  }

  async getPersonnelDetails(id: number, onSuccess?: () => void) {
    if (this.personnelDetails?.id !== id) this.personnelDetails = null;
    const ask = () => personnelApi.getPersonnelById(id);
    const outcome = await this.personnel.run(ask, ({ data }) => this.setPersonnelDetails(data));
    if (outcome === "done") onSuccess?.();
  }

  async getBookingDetails(id: number, onSuccess?: (booking?: Booking) => void, onFailure?: OnFailure) {
    const call = bookingsApi.getBookingsById(id);
    await this.request(call, { log: "Get booking details", onFailure }, ({ data }) => onSuccess?.(data[0]));
  }

  /** Only for accounts whose owner is known for certain. */
  async getAdviceForBooking(id: number, onSuccess?: (advice?: string) => void, onFailure?: OnFailure) {
    if (!this.rootStore.stores.authStore.isFull) {
      onSuccess?.();
      return;
    }
    const { ok, data } = await bookingsApi.getAdvice(id);
    if (ok) onSuccess?.(data);
    else onFailure?.();
  }
}
