import { finishChange } from "app/api/finishChange";
import { OnceOnly } from "app/api/OnceOnly";
import { verifyChange } from "app/api/verifyChange";
import { AccountLists, type AccountStore } from "app/core/AccountLists";
import { trackEvent } from "app/core/analytics";
import { BaseStore } from "app/core/BaseStore";
import { DATA_LIMIT_ALL, DATA_LIMIT_MEDIUM } from "app/core/constants";
import { EarlyAnswer } from "app/core/EarlyAnswer";
import {
  type DrugOrderRecord,
  DrugOrderStatus,
  type NewDrugOrder,
  type PrescriptionRecord,
  type RecentDrugRecord,
} from "app/core/entities/prescription";
import { Loadings } from "app/core/enums";
import { consoleDev } from "app/core/helpers/consoleDev";
import { navigate, openBesides, watchLeaving } from "app/core/navigation/navigationService";
import type { PageRange } from "app/core/PagedList";
import { readAll } from "app/core/readAll";
import { translate } from "app/core/translate";
import { DocumentType } from "app/records/files/documentsApi";
import { openRecordFile } from "app/records/files/openRecordFile";
import { checkIfUserCanOrder } from "app/records/prescriptions/checkIfUserCanOrder";
import { type DrugOrdersQuestion, prescriptionApi } from "app/records/prescriptions/prescriptionApi";

/** A prescription whose drugs carry the packages to be ordered now. */
export type Reorder = Pick<PrescriptionRecord, "user"> & { drugs: (RecentDrugRecord & { orderable: boolean })[] };

type DrugOrderText = "noVisitNoMedOrder" | "noVisitNoPrescriptionRenewal";

const ordersOf = (userId: number | undefined, filter: DrugOrderStatus) => (range: PageRange) =>
  prescriptionApi.getBundledDrugOrders({ userId, filter, ...range });

/** The prescriptions of the patient and of those they look after, and the drugs that are ordered without a visit. */
export class PrescriptionStore extends BaseStore {
  readonly prescriptions = new AccountLists<PrescriptionRecord>(this.rootStore, () => ({
    pageSize: DATA_LIMIT_MEDIUM,
    fetchPage: async (question, range) =>
      // The backend hands out none before the patient has proved who they are.
      this.isClosed ? { data: [], total: 0 } : prescriptionApi.getPrescriptions({ ...question, ...range }),
  }));
  /** Those of the status that was asked for last. */
  readonly drugOrders = new AccountLists<DrugOrderRecord, DrugOrdersQuestion>(this.rootStore, () => ({
    pageSize: DATA_LIMIT_MEDIUM,
    fetchPage: (question, range) => prescriptionApi.getBundledDrugOrders({ ...question, ...range }),
  }));
  readonly #ordering = new OnceOnly();
  /** What one person can order. */
  readonly recentDrugs = new EarlyAnswer((userId?: number) =>
    prescriptionApi.getRecentDrugs({ userId, limit: DATA_LIMIT_ALL, offset: 0 }),
  );

  /** They are only for accounts whose owner is known for certain. */
  get isClosed() {
    return !this.rootStore.stores.authStore.isFull(true);
  }

  get allRealAccountsAllowedToOrder() {
    return this.rootStore.stores.accountStore.allRealAccounts.filter(({ id }) => this.isAllowedToOrder(id));
  }

  async getBundledDrugOrders(account: AccountStore, filter: DrugOrderStatus = DrugOrderStatus.NONE) {
    const { chosenUserId } = account;
    const outcome = await this.drugOrders.of(account).load({ filter });
    // From now on the patient knows what has been ordered, and means each further order.
    if (outcome === "done") this.#ordering.forget(chosenUserId);
    return outcome;
  }

  /** Those that were issued at one visit. */
  fetchPrescriptionForBooking(bookingId: number) {
    return prescriptionApi.fetchPrescriptionForBooking(bookingId);
  }

  /** Whether drugs may be ordered for this account without a visit. If not, the patient is told why. */
  async checkRightToOrder(accountId?: number) {
    const { authStore, modalStore } = this.rootStore.stores;
    if (!(await authStore.profile.needUserData())) return false;
    const isAllowed = this.isAllowedToOrder(accountId);
    if (!isAllowed) modalStore.openCantOrderDrugModal(authStore.isFull(false), accountId);
    return isAllowed;
  }

  /**
   * Whether a doctor has seen the patient lately. If not, they are told so, with the way to a visit. Who has gone on to
   * something or somebody else by then is neither told nor led on.
   */
  async checkLastInPersonVisit(text: DrugOrderText, userId?: number) {
    const { modalStore } = this.rootStore.stores;
    const hasLeft = watchLeaving();
    try {
      const { data: isEligible } = await prescriptionApi.checkLastInPersonVisit({ userId });
      if (hasLeft()) return false;
      if (!isEligible) this.offerVisit(text, userId);
      return isEligible;
    } catch (error) {
      consoleDev("checkLastInPersonVisit error", error);
      if (!hasLeft()) modalStore.openUnknownErrorModal();
      return false;
    }
  }

  /** Before an order, for which the patient then chooses from recent drugs. No visit helps those who have no right to it. */
  async checkBeforeOrder(userId?: number) {
    if (!(await this.checkRightToOrder(userId))) return false;
    const isEligible = this.checkLastInPersonVisit("noVisitNoMedOrder", userId);
    this.recentDrugs.ask(userId);
    return isEligible;
  }

  /** Gives whether it is done; if not, the patient has been told. */
  async makeNewOrder(order: NewDrugOrder) {
    const ordering = this.#ordering.send({
      owner: order.userId,
      things: [order],
      post: () => prescriptionApi.addDrugOrder(order),
      list: ordersOf(order.userId, DrugOrderStatus.NONE),
    });
    const isDone = await finishChange(this.rootStore, ordering, {
      loading: Loadings.DRUG_ORDER,
      unconfirmedTx: "drugOrder.unconfirmed",
    });
    if (isDone) trackEvent("prescription_order");
    return isDone;
  }

  /** As `makeNewOrder`. The list on display has to be read anew. */
  deleteBundledDrugOrder({ id, user }: DrugOrderRecord) {
    const find = async () =>
      (await readAll(ordersOf(user.id, DrugOrderStatus.CANCELED))).find((order) => order.id === id);
    const removal = verifyChange(prescriptionApi.deleteBundledDrugOrder(id), find);
    return finishChange(this.rootStore, removal, {
      loading: Loadings.APP,
      unconfirmedTx: "drugOrder.cancelUnconfirmed",
    });
  }

  /** Where some of the drugs need a visit, the patient first decides about the others. */
  async onPressReorderPrescription(prescription: Reorder, onOrdered: () => void) {
    if (!(await this.checkRightToOrder(prescription.user.id))) return;
    if (prescription.drugs.every(({ orderable }) => orderable)) await this.reorder(prescription, onOrdered);
    else this.notOrderableAlert(prescription, onOrdered);
  }

  onPressSeePrescription({ id }: PrescriptionRecord) {
    trackEvent("prescription_see_item");
    return openRecordFile(this.rootStore, id, DocumentType.PRESCRIPTION);
  }

  onPressSeeRelatedBooking({ bookingId }: PrescriptionRecord) {
    if (bookingId === undefined) return;
    trackEvent("prescription_see_related_booking");
    navigate("HomeBookingArchival", { bookingId });
  }

  private isAllowedToOrder(accountId?: number) {
    return checkIfUserCanOrder(this.rootStore.stores.authStore.rightsOf(accountId, {}));
  }

  private async reorder({ drugs, user }: Reorder, onOrdered: () => void) {
    // Without it the drugs would be ordered for the one who is signed in.
    if (user.id === undefined) return;
    const orderable = drugs.filter((drug) => drug.orderable);
    const order = { drugs: orderable, comment: translate("prescription.orderedAgain"), userId: user.id };
    if (!(await this.makeNewOrder(order))) return;
    const count = `${orderable.length}/${drugs.length}`;
    const done = `${translate("prescription.ordered")} ${count} ${translate("prescription.drugsFromPrescription")}`;
    const text = `${done}. ${translate("drugOrder.whereToFind")}`;
    await this.rootStore.stores.modalStore.showNotice({ text, isClosable: true });
    onOrdered();
  }

  private notOrderableAlert(prescription: Reorder, onOrdered: () => void) {
    const { modalStore } = this.rootStore.stores;
    const namesOf = (isOrderable: boolean) =>
      prescription.drugs.filter(({ orderable }) => orderable === isOrderable).map(({ name }) => name);
    const hide = () => modalStore.setVisibleDrugReorderModal(false);
    const order = () => {
      hide();
      this.reorder(prescription, onOrdered);
    };
    const drugsOrderableNames = namesOf(true);
    modalStore.openDrugReorderModal({
      accountId: prescription.user.id,
      drugsOrderableNames,
      drugsUnorderableNames: namesOf(false),
      buttonsVertical: true,
      buttons: [
        ...(drugsOrderableNames.length
          ? [{ title: translate("prescription.understandAndOrder"), onPress: order }]
          : []),
        { title: translate("common.abort"), preset: "border", onPress: hide },
      ],
    });
  }

  private offerVisit(text: DrugOrderText, accountId: number | undefined) {
    const { modalStore } = this.rootStore.stores;
    modalStore.openAlert({
      onlyTitle: true,
      title: translate(`drugOrder.${text}`),
      buttonsVertical: true,
      buttons: [
        { title: translate("drugOrder.withdraw"), preset: "border" },
        {
          title: translate("drugOrder.scheduleVisit"),
          onPress: () => modalStore.hideThen(() => openBesides("FiltersSearch", { accountId })),
        },
      ],
    });
  }
}
