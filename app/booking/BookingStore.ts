import { reaction } from "mobx";
import { type BookingsQuery, bookingsApi } from "app/api/bookingsApi";
import { BaseStore, type OnFailure } from "app/core/BaseStore";
import { DATA_LIMIT_MEDIUM, DATA_LIMIT_XL } from "app/core/constants";
import type {
  Booking,
  ChangeBookingRequest,
  CompanyData,
  InPersonRequirement,
  InvoiceUpdateRequest,
} from "app/core/entities/booking";
import {
  AccountType,
  ArchivalType,
  BookingPaymentMethod,
  BookingStatus,
  type CancelBookingRoute,
  Fund,
  Level,
  Loadings,
} from "app/core/enums";
import { isPaymentMade } from "app/core/helpers/bookingStatus";
import { PagedList } from "app/core/PagedList";
import { translate } from "app/core/translate";

type Step = () => void;
type Limits = { cartLimit?: number; plannedLimit?: number; archivedLimit?: number };

const createList = (pageSize: number) =>
  new PagedList<Booking, BookingsQuery>({
    pageSize,
    fetchPage: (query, range) => bookingsApi.getBookings({ ...query, ...range }),
  });

/** The patient's visits: in the cart, planned and past. Each list tells whether it is loading, ready or has failed. */
export class BookingStore extends BaseStore {
  /** Those of every account. */
  readonly cart = createList(DATA_LIMIT_XL);
  readonly planned = createList(DATA_LIMIT_XL);
  readonly archived = createList(DATA_LIMIT_XL);

  /** The list of visits, page by page. */
  readonly bookingsMyListPlanned = createList(DATA_LIMIT_MEDIUM);
  readonly bookingsMyListArchivedNone = createList(DATA_LIMIT_MEDIUM);
  readonly bookingsMyListArchivedRealized = createList(DATA_LIMIT_MEDIUM);
  readonly bookingsMyListArchivedUnrealized = createList(DATA_LIMIT_MEDIUM);

  /** Past visits with one doctor. */
  readonly bookingsByPersonnelId = createList(DATA_LIMIT_MEDIUM);

  /** Those that are being paid online, one after the other. */
  bookingsUnpaid: Booking[] = [];
  /** The first full load since the sign-in has ended. */
  bookingsOnStartDownloaded = false;
  bookingsArchivalRealizedTotal = 0;
  /** The date of a visit is being changed. */
  isMovingBooking = false;

  get bookingsCart() {
    return this.cart.items;
  }

  get bookingsPlanned() {
    return this.planned.items;
  }

  get bookingsArchived() {
    return this.archived.items;
  }

  get bookingsCartTotalCount() {
    return this.cart.total;
  }

  get bookingsPlannedTotalCount() {
    return this.planned.total;
  }

  get onlyArchived() {
    return this.bookingsPlanned.length === 0 && this.bookingsCart.length === 0;
  }

  get bookingsAll() {
    return [...this.bookingsArchived, ...this.bookingsCart, ...this.bookingsPlanned];
  }

  get bookingsMyListPlannedAndCart() {
    return [...this.bookingsCart, ...this.bookingsMyListPlanned.items];
  }

  get isCartNotEmpty() {
    return this.bookingsCart.length > 0;
  }

  /** The visits in the cart that nobody has paid for yet. */
  private get bookingsToPay() {
    return this.bookingsCart.filter((booking) => !isPaymentMade(booking));
  }

  private payable(method: BookingPaymentMethod) {
    return this.bookingsToPay.filter(({ paymentMethod }) => paymentMethod === method);
  }

  get totalAmountInCart() {
    return this.bookingsToPay.reduce((sum, { service }) => sum + service.price, 0);
  }

  get numberOfItemsToPayInCart() {
    return this.bookingsToPay.filter(({ contract }) => contract.type !== Fund.NFZ).length;
  }

  get bookingsInCartOnlinePayment() {
    return this.payable(BookingPaymentMethod.ONLINE);
  }

  get bookingsInCartStationaryPayment() {
    return this.payable(BookingPaymentMethod.STATIONARY);
  }

  get bookingsInCartOnlineOrStationaryPayment() {
    return this.payable(BookingPaymentMethod.ONLINE_OR_STATIONARY);
  }

  /** All that can be paid online. */
  get bookingsInCartOnlinePaymentCombined() {
    return [...this.bookingsInCartOnlinePayment, ...this.bookingsInCartOnlineOrStationaryPayment];
  }

  get upcomingVisitsCount() {
    return this.bookingsPlannedTotalCount + this.bookingsCartTotalCount;
  }

  get upcomingVisitsText() {
    const count = this.upcomingVisitsCount;
    if (count === 0) return "";
    if (count === 1) return `1 ${translate("bookings.oneUpcomingVisit")}`;
    return `${count} ${translate(count < 5 ? "bookings.twoToFourUpcomingVisits" : "bookings.fiveOrMoreUpcomingVisits")}`;
  }

  setBookingsUnpaid(bookings: Booking[]) {
    this.bookingsUnpaid = bookings;
  }

  setBookingsOnStartDownloaded(value: boolean) {
    this.bookingsOnStartDownloaded = value;
  }

  updateBookingPlanned(changed: Booking) {}

  /** Loads the first page of one list anew. A failure keeps what the list has. */
  async getBookings(status: BookingStatus, limit = DATA_LIMIT_XL, loading: Loadings = Loadings.BOOKING) {}

  async getBookingsAll(showLoading: boolean, limits: Limits = {}) {}

  async getBookingsCartAndPlanned() {}

  async getBookingsArchivalRealized() {}

  /** The list of visits for a tab of the screen that shows them all. */
  getMyList(status: BookingStatus, archivalType: ArchivalType = ArchivalType.NONE) {
    return status === BookingStatus.PLANNED
      ? this.bookingsMyListPlanned
      : this[`bookingsMyListArchived${archivalType}`];
  }

  async getBookingsMyList(status: BookingStatus, archivalType?: ArchivalType, limit = DATA_LIMIT_MEDIUM) {}

  /** The next page, or the first one again together with the cart. */
  async getBookingsMyListOnLoadMore(status: BookingStatus, archivalType?: ArchivalType, loadMore = false) {}

  async getBookingsByPersonnelId(personnelId: number, loadMore = false) {}

  /** Asks before it cancels. */
  onPressCancelBooking(booking: Booking, origin: CancelBookingRoute, onSuccess?: Step, onFailure?: OnFailure) {}

  /** Leads to other dates, or offers to cancel when it is too late for them. */
  onPressChangeBooking(booking: Booking, onSuccess?: Step, onFailure?: OnFailure) {}

  /** Tells whether the visit is gone. */
  async deleteBooking(id: number, onSuccess?: Step, onFailure?: OnFailure): Promise<boolean> {
    return false;
  }

  async removeBookingFromCart(id: number, withAppLoading = false): Promise<boolean> {
    return false;
  }

  /** Tells by `onSuccess` that the cart is empty. */
  async deleteAllBookingCart(onSuccess?: Step, onFailure?: OnFailure) {}

  async setPaymentMethodForAllInCartOnPlace(onSuccess?: Step, onFailure?: OnFailure) {}

  /** Tells whether the backend has taken it; without that no payment may start. */
  async updateBookingWithInvoice(update: InvoiceUpdateRequest, onFailure?: OnFailure): Promise<boolean> {
    return false;
  }

  async fetchCompanyDataByNIP(nip: string, onFailure?: OnFailure): Promise<CompanyData | undefined> {
    return undefined;
  }

  async setPhoneContactToBooking(id: number, phone: string, onSuccess?: Step, onFailure?: OnFailure) {}

  async changeBooking(change: ChangeBookingRequest, bookingId: number, onSuccess?: Step, onFailure?: OnFailure) {}

  /** Nothing when no visit in person is needed first, as far as is known. */
  async checkInPersonRequirement(serviceId: number, userId?: number): Promise<InPersonRequirement | undefined> {
    return undefined;
  }

  logInPersonRequirement(serviceId: number, userId?: number) {}

  async startVideoCall(booking: Booking) {}
}
