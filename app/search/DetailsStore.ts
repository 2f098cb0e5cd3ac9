import { type BookingsQuery, bookingsApi } from "app/api/bookingsApi";
import { BegunStore } from "app/core/BegunStore";
import { DATA_LIMIT_MEDIUM } from "app/core/constants";
import type { Booking } from "app/core/entities/booking";
import type { Facility, Personnel } from "app/core/entities/search";
import { BookingStatus } from "app/core/enums";
import { LatestCall } from "app/core/LatestCall";
import { PagedList } from "app/core/PagedList";
import { facilitiesApi } from "app/search/facilitiesApi";
import { personnelApi } from "app/search/personnelApi";

/** The one record that a screen is about. */
export class DetailsStore extends BegunStore {
  facilityDetails: Facility | null = null;
  /** Never another doctor than the one who was asked for last. */
  personnelDetails: Personnel | null = null;
  /** The patient's past visits at that doctor. */
  readonly personnelVisits = new PagedList<Booking, BookingsQuery>({
    pageSize: DATA_LIMIT_MEDIUM,
    fetchPage: (query, range) => bookingsApi.getBookings({ ...query, ...range }),
  });
  private readonly facility = new LatestCall();
  private readonly personnel = new LatestCall();

  get isPersonnelLoading() {
    return this.personnel.isLoading;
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

  async getFacilitiesDetails(id: number) {
    if (this.facilityDetails?.id !== id) this.facilityDetails = null;
    const ask = () => facilitiesApi.getFacilityById(id);
    await this.facility.run(ask, ({ data }) => this.setFacilityDetails(data));
  }

  async getPersonnelDetails(id: number) {
    if (this.personnelDetails?.id !== id) this.personnelDetails = null;
    const ask = () => personnelApi.getPersonnelById(id);
    await this.personnel.run(ask, ({ data }) => this.setPersonnelDetails(data));
  }
  getPersonnelVisits(personnelId: number, userId?: number) {
    return this.personnelVisits.load({ status: BookingStatus.ARCHIVED, personnelId, userId });
  }
}
