import { reaction, when } from "mobx";
import { isHydrated, makePersistable } from "mobx-persist-store";
import { trackEvent } from "app/core/analytics";
import { BaseStore } from "app/core/BaseStore";
import { PERSONAL_SNAPSHOTS } from "app/core/constants";
import { BookingStatus, Fund } from "app/core/enums";
import { uniqueArrayWithPrevious } from "app/core/helpers/lists";
import { LoadedValue, type LoadState } from "app/core/LoadedValue";
import { snapshotStorage } from "app/core/snapshotStorage";
import { type DashboardItem, DashboardItemSection, type NewDashboardItem } from "app/home/DashboardItem";
import { followButton, followCard, leadsSomewhere } from "app/home/followCard";
import { forYouApi } from "app/home/forYouApi";
import { toArticleCard, toForYouCard, toRecommendationCard } from "app/home/getContentCards";
import { getDeclarationTarget } from "app/home/getDeclarationTarget";
import { getProfileCards } from "app/home/getProfileCards";
import { animateNextLayout } from "app/platform/layoutAnimation";

type Card = NewDashboardItem & { id: string };

const withId = (item: NewDashboardItem): Card => ({
  ...item,
  id: [item.section, item.type, item.title, item.originId].join("-"),
});

/**
 * The cards of the home screen. They follow from what the other stores know at the moment, so that none outlives its
 * reason. Only tasks are its own.
 */
export class DashboardStore extends BaseStore {
  closedDashboardItemsId: string[] = [];
  private readonly loadedTasks = new LoadedValue<Card[]>([], () => this.fetchTasks());

  protected onBuilt() {
    const { authStore } = this.rootStore.stores;
    makePersistable(this, {
      name: PERSONAL_SNAPSHOTS.dashboardStore,
      properties: ["closedDashboardItemsId"],
      storage: snapshotStorage,
    });
    reaction(() => authStore.lastUserId, this.loadedTasks.reset);
  }

  get isStoreHydrated() {
    return isHydrated(this);
  }

  /** The most important first; equals in the order of their sources. */
  get dashboardItems(): DashboardItem[] {
    const { articleStore, forYouStore } = this.rootStore.stores;
    const cards = [
      ...this.patientCards,
      ...forYouStore.forYous.map(toForYouCard),
      ...articleStore.articles.map(toArticleCard),
    ].map(withId);
    const closed = new Set(this.closedDashboardItemsId);
    return uniqueArrayWithPrevious(cards, [], "id")
      .sort((one, other) => other.priority - one.priority)
      .map((card) => ({ ...card, closed: closed.has(card.id) }));
  }

  get tasks() {
    return this.itemsOf(DashboardItemSection.TASK);
  }

  get suggestions() {
    return this.itemsOf(DashboardItemSection.SUGGESTION);
  }

  get articles() {
    return this.itemsOf(DashboardItemSection.ARTICLE);
  }

  get tasksState(): LoadState {
    return this.isPatient ? this.loadedTasks.state : "ready";
  }

  /** They have two sources, both of which must have answered before there can be said to be none. */
  get suggestionsState(): LoadState {
    const { forYouStore, recommendationStore } = this.rootStore.stores;
    const states = [forYouStore.state, ...(this.isPatient ? [recommendationStore.state] : [])];
    return states.find((state) => state === "failed") ?? states.find((state) => state === "loading") ?? "ready";
  }

  get articlesState(): LoadState {
    return this.rootStore.stores.articleStore.state;
  }

  onPressItemFromDashboard(item: DashboardItem) {
    trackEvent("dashboard_item_press", { value: item.section, type: item.type });
    this.onPressItemDashboard(item);
  }

  /** The cards there have no button, so that a press does what the button would. */
  onPressItemFromDetailsList(item: DashboardItem) {
    trackEvent("dashboard_item_press_details_list", { value: item.section, type: item.type });
    if (leadsSomewhere(item)) this.onPressItemDashboard(item);
    else this.onPressItemDashboardButton(item);
  }

  onPressItemDashboard(item: DashboardItem) {
    followCard(item, this.rootStore.stores);
  }

  onPressItemDashboardButton(item: DashboardItem) {
    followButton(item, this.rootStore.stores);
  }

  /** For good. */
  onPressCloseDashboardItem(id: string) {
    const item = this.dashboardItems.find((card) => card.id === id);
    if (item) {
      animateNextLayout();
      trackEvent("dashboard_item_remove", { value: item.section, type: item.type });
    }
    this.closedDashboardItemsId = [...this.closedDashboardItemsId, id];
  }

  /** Nobody prepares for a visit that has been cancelled, or answers twice. */
  dropSurvey(address?: string) {
    const { value } = this.loadedTasks;
    this.loadedTasks.value = value.filter(({ buttonLink }) => !buttonLink || buttonLink !== address);
  }

  /** The tasks, which guests don't have. */
  async getForYou(isSilent = false) {
    if (this.isPatient) await this.loadedTasks.load(isSilent);
  }

  async getSuggestions() {
    const { forYouStore, recommendationStore } = this.rootStore.stores;
    await Promise.all([forYouStore.getForYous(), this.isPatient && recommendationStore.getRecommendations()]);
  }

  /** What depends on who is signed in, but for the visits to come, which don't wait for the profile. */
  async getDashboardDataUserSpecific(isSilent = false) {
    const { authStore, bookingStore, recommendationStore } = this.rootStore.stores;
    if (!authStore.isProfileSettled) return;
    await Promise.all([
      bookingStore.getBookings(BookingStatus.ARCHIVED),
      recommendationStore.getRecommendations(isSilent),
      bookingStore.getBookingsArchivalRealized(),
      this.loadedTasks.state === "failed" && this.getForYou(isSilent),
    ]);
  }

  /** The whole home screen. */
  async getDashboardDataRefresh(isSilent = false) {
    const { articleStore, bookingStore, forYouStore, importantMessageStore } = this.rootStore.stores;
    await Promise.all([
      this.isPatient && bookingStore.refreshUpcoming(),
      forYouStore.getForYous(isSilent),
      this.getDashboardDataUserSpecific(isSilent),
      articleStore.getArticles(isSilent),
      importantMessageStore.getImportantMessage(isSilent),
    ]);
  }

  /** Whoever is there without an account must not meet what was meant for the last patient. */
  private get isPatient() {
    const { token, isGuestAccount } = this.rootStore.stores.authStore;
    return token !== "" && !isGuestAccount;
  }

  private get patientCards(): NewDashboardItem[] {
    if (!this.isPatient) return [];
    const { accountStore, authStore, forYouStore, recommendationStore } = this.rootStore.stores;
    const { chosenAccount, allRealAccounts } = accountStore;
    const { user, isProfileKnown } = authStore;
    if (!user || !isProfileKnown) return this.loadedTasks.value;
    const hasSubscription = authStore.rightsOf(user.id, {}).contracts?.some(({ type }) => type === Fund.ABO);
    return [
      ...this.loadedTasks.value,
      ...getProfileCards(user, chosenAccount),
      ...(getDeclarationTarget(user) ? forYouStore.pozForYous : []).map(toForYouCard),
      ...(hasSubscription ? [] : forYouStore.packageForYous).map(toForYouCard),
      ...recommendationStore.recommendations.map((one) => toRecommendationCard(one, allRealAccounts)),
    ];
  }

  /** A task stays until its card is closed, even when the backend no longer sends it. */
  private async fetchTasks(): Promise<{ data: Card[] }> {
    const { authStore } = this.rootStore.stores;
    // This call doesn't renew an old session, so it waits until the others have done so, or can't.
    await when(() => authStore.isUserDataPackageReady || authStore.isTokenValid(authStore.token) || !this.isPatient);
    const { data } = await forYouApi.getForYouItems();
    return { data: uniqueArrayWithPrevious(data.map(withId), this.loadedTasks.value, "id") };
  }

  private itemsOf(section: DashboardItemSection) {
    return this.dashboardItems.filter((card) => card.section === section);
  }
}
