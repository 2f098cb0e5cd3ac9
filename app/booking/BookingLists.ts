import { type BookingsQuery, bookingsApi } from "app/api/bookingsApi";
import { AccountLists, type AccountStore } from "app/core/AccountLists";
import { trackEvent } from "app/core/analytics";
import { BaseStore } from "app/core/BaseStore";
import { DATA_LIMIT_MEDIUM, DATA_LIMIT_TINY, DATA_LIMIT_XL } from "app/core/constants";
import type { Booking } from "app/core/entities/booking";
import { ArchivalType, BookingPaymentMethod, BookingStatus, Fund } from "app/core/enums";
import { hasReservationTimeEnded, isPaymentMade, isWaitingInCart } from "app/core/helpers/bookingStatus";
import { consoleDev } from "app/core/helpers/consoleDev";
import { uniqueArrayWithPrevious } from "app/core/helpers/lists";
import { countForm } from "app/core/helpers/texts";
import { getOpenAccounts } from "app/core/navigation/navigationService";
import { PagedList, type PagedListSettings } from "app/core/PagedList";
import { translate } from "app/core/translate";

const PAST_VISITS_AT_HOME = 5;

const UPCOMING_VISITS_TX = {
  one: "bookings.oneUpcomingVisit",
  few: "bookings.twoToFourUpcomingVisits",
  other: "bookings.fiveOrMoreUpcomingVisits",
} as const;

const pagesOf = (pageSize: number): PagedListSettings<Booking, BookingsQuery> => ({
  pageSize,
  fetchPage: (query, range) => bookingsApi.getBookings({ ...query, ...range }),
});

/** A visit that has just gone from one list to the other may still stand in both. */
const withPlanned = (others: Booking[], planned: Booking[]) => uniqueArrayWithPrevious(planned, others, "id");

/** By the clock its time to pay is over, but only the backend knows whether somebody has paid elsewhere. */
const findExpired = async (booking: Booking): Promise<Booking[]> => {
  if (!isWaitingInCart(booking) || !hasReservationTimeEnded(booking)) return [];
  const isGone = (await bookingsApi.lookUpBooking(booking.id)) === null;
  return isGone ? [{ ...booking, isExpired: true }] : [];
};

/**
 * The patient's visits: in the cart, planned and past. Each list tells itself whether it is loading, ready or has
 * failed; what it holds outlasts a refresh that fails.
 */
export class BookingLists extends BaseStore {
  /** Those of every account. */
  readonly cart = new PagedList(pagesOf(DATA_LIMIT_XL));
  private readonly plannedLists = new AccountLists(this.rootStore, () => pagesOf(DATA_LIMIT_XL));
  private readonly archivedLists = new AccountLists(this.rootStore, () => pagesOf(PAST_VISITS_AT_HOME));

  /** For the screen that lists all visits, page by page. */
  readonly bookingsMyListPlanned = new AccountLists(this.rootStore, () => pagesOf(DATA_LIMIT_MEDIUM));
  readonly bookingsMyListArchivedNone = new AccountLists(this.rootStore, () => pagesOf(DATA_LIMIT_MEDIUM));
  readonly bookingsMyListArchivedRealized = new AccountLists(this.rootStore, () => pagesOf(DATA_LIMIT_MEDIUM));
  readonly bookingsMyListArchivedUnrealized = new AccountLists(this.rootStore, () => pagesOf(DATA_LIMIT_MEDIUM));

  /** Those of the expired visits that the backend has forgotten. */
  private forgotten: Booking[] = [];
  /** Those of which the patient knows that they are gone. */
  private readOf: number[] = [];
  /** Those that are being paid online, one after the other. */
  bookingsUnpaid: Booking[] = [];
  bookingsArchivalRealizedTotal = 0;
  /** The visit that was asked for last on its own. Screens that show it follow it. */
  updatedBooking?: Booking = undefined;

  get bookingsCart() {
    return this.cart.items.filter(({ isExpired }) => !isExpired);
  }

  /** Visits for which nobody has paid in time. They stand in the lists until the patient has read so. */
  get expired() {
    const kept = this.cart.items.filter(({ isExpired }) => isExpired);
    return [...this.forgotten, ...kept].filter(({ id }) => !this.readOf.includes(id));
  }

  /** Of whoever home shows. */
  get planned() {
    return this.plannedLists.of(this.rootStore.stores.accountStore);
  }

  /** The last ones, for home. */
  get archived() {
    return this.archivedLists.of(this.rootStore.stores.accountStore);
  }

  get bookingsPlanned() {
    return this.planned.items;
  }

  get bookingsArchived() {
    return this.archived.items;
  }

  get bookingsCartTotalCount() {
    return this.cart.total - (this.cart.items.length - this.bookingsCart.length);
  }

  get bookingsPlannedTotalCount() {
    return this.planned.total;
  }

  get onlyArchived() {
    return this.bookingsPlanned.length === 0 && this.bookingsCart.length === 0;
  }

  get bookingsAll() {
    const waiting = [...this.expired, ...this.bookingsCart];
    return withPlanned(uniqueArrayWithPrevious(this.bookingsArchived, waiting, "id"), this.bookingsPlanned);
  }

  get isCartNotEmpty() {
    return this.bookingsCart.length > 0;
  }

  /** What the cart holds without the visits whose payment is made or being confirmed. */
  get bookingsToPay() {
    return this.bookingsCart.filter((booking) => !isPaymentMade(booking));
  }

  /** Nothing while the price of one visit isn't known. */
  get totalAmountInCart() {
    return this.bookingsToPay.reduce<number | undefined>(
      (sum, { service: { price } }) => (sum === undefined || price === undefined ? undefined : sum + price),
      0,
    );
  }

  get numberOfItemsToPayInCart() {
    return this.bookingsToPay.filter(({ contract }) => contract.type !== Fund.NFZ).length;
  }

  get bookingsInCartOnlinePayment() {
    return this.toPayBy(BookingPaymentMethod.ONLINE);
  }

  get bookingsInCartStationaryPayment() {
    return this.toPayBy(BookingPaymentMethod.STATIONARY);
  }

  get bookingsInCartOnlineOrStationaryPayment() {
    return this.toPayBy(BookingPaymentMethod.ONLINE_OR_STATIONARY);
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
    return count > 0 ? `${count} ${translate(UPCOMING_VISITS_TX[countForm(count)])}` : "";
  }

  setBookingsUnpaid(bookings: Booking[]) {
    this.bookingsUnpaid = bookings;
  }

  /** As one of the lists knows it. */
  findBooking(isWanted: (booking: Booking) => boolean) {
    return this.lists.flatMap(({ items }) => items).find(isWanted);
  }

  /** What has been known of a visit, or what the lists know of it by now. */
  latestOf(known: Booking) {
    return this.findBooking(({ id }) => id === known.id) ?? known;
  }

  /** A visit as the backend has it now, in every list that holds it. One that belongs elsewhere by now stays as it is. */
  updateBooking(changed: Booking) {
    this.updatedBooking = changed;
    this.replaceBooking(changed.id, (booking) => (booking.bookingStatus === changed.bookingStatus ? changed : booking));
  }

  /** The first page of a list. Past visits are only for accounts whose owner is known for certain. */
  async getBookings(status: BookingStatus) {
    if (status === BookingStatus.CART) await this.getCart();
    else if (status === BookingStatus.PLANNED) await this.planned.load({ status });
    else if (this.isOwnerKnown) await this.archived.load({ status });
  }

  /** What home shows: all visits to come, and the last ones. */
  async getBookingsAll() {
    await Promise.all([this.refreshUpcoming(), this.getBookings(BookingStatus.ARCHIVED)]);
  }

  /** Tells analytics how many visits have taken place. */
  async getBookingsArchivalRealized() {
    if (!this.isOwnerKnown) return;
    const { userId } = this;
    const query = { status: BookingStatus.ARCHIVED, userId, archivalType: ArchivalType.REALIZED };
    try {
      const { total } = await bookingsApi.getBookings({ ...query, limit: DATA_LIMIT_TINY, offset: 0 });
      if (userId === this.userId) this.setArchivalRealizedTotal(total);
    } catch (error) {
      consoleDev("Get number of realized bookings", error);
    }
  }

  /** One of the lists of the screen that shows all visits. */
  getMyList(account: AccountStore, status: BookingStatus, archivalType: ArchivalType = ArchivalType.NONE) {
    const lists =
      status === BookingStatus.PLANNED ? this.bookingsMyListPlanned : this[`bookingsMyListArchived${archivalType}`];
    return lists.of(account);
  }

  /** Together with the cart, in which visits wait as well. */
  withCart(planned: Booking[]) {
    return withPlanned([...this.expired, ...this.bookingsCart], planned);
  }

  protected replaceBooking(id: number, change: (booking: Booking) => Booking) {
    for (const list of this.lists) {
      list.edit((bookings) => bookings.map((booking) => (booking.id === id ? change(booking) : booking)));
    }
  }

  protected removeBookingLocal(id: number) {
    for (const list of this.lists) list.edit((bookings) => bookings.filter((booking) => booking.id !== id));
  }

  /** Together, as a visit may have gone from one list to the other. */
  async refreshUpcoming() {
    await Promise.all([this.getBookings(BookingStatus.CART), this.refreshPlanned()]);
  }

  /** What leaves the cart by itself, such as a visit whose payment the bank has confirmed, is among the planned ones. */
  private async getCart() {
    const { cart, planned } = this;
    const before = cart.items;
    const outcome = await cart.load({ status: BookingStatus.CART });
    if (outcome !== "done") return;
    const left = before.filter(({ id }) => !cart.items.some((booking) => booking.id === id));
    if (left.length > 0 && !planned.isLoading) this.refreshPlanned();
    const expired = await Promise.all(left.map(findExpired));
    this.addForgotten(expired.flat());
  }

  private addForgotten(expired: Booking[]) {
    if (expired.length > 0) this.forgotten = [...this.forgotten, ...expired];
  }

  protected setReadOf(expired: Booking[]) {
    this.readOf = [...this.readOf, ...expired.map(({ id }) => id)];
  }

  private async refreshPlanned() {
    const { accountStore } = this.rootStore.stores;
    this.plannedLists.keepOnly(accountStore);
    const myLists = this.bookingsMyListPlanned.keepOnly(accountStore, ...getOpenAccounts());
    await Promise.all([
      this.getBookings(BookingStatus.PLANNED),
      ...myLists.map((list) => (list.isReady ? list.refresh() : undefined)),
    ]);
  }

  private get userId() {
    return this.rootStore.stores.accountStore.chosenUserId;
  }

  private get isOwnerKnown() {
    return this.rootStore.stores.authStore.isFull(false);
  }

  private get lists() {
    const accountLists = [
      this.plannedLists,
      this.archivedLists,
      this.bookingsMyListPlanned,
      this.bookingsMyListArchivedNone,
      this.bookingsMyListArchivedRealized,
      this.bookingsMyListArchivedUnrealized,
    ];
    return [this.cart, ...accountLists.flatMap(({ all }) => all)];
  }

  private toPayBy(method: BookingPaymentMethod) {
    return this.bookingsToPay.filter(({ paymentMethod }) => paymentMethod === method);
  }

  private setArchivalRealizedTotal(total: number) {
    if (total !== this.bookingsArchivalRealizedTotal) trackEvent("total_bookings_realized", { value: String(total) });
    this.bookingsArchivalRealizedTotal = total;
  }
}
