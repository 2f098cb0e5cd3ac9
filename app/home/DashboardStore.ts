import { isHydrated, makePersistable } from "mobx-persist-store";
import { BaseStore } from "app/core/BaseStore";
import { PERSONAL_SNAPSHOTS } from "app/core/constants";
import type { DashboardItemSection } from "app/core/enums";
import { snapshotStorage } from "app/core/snapshotStorage";
import { getProfileCards } from "app/home/getProfileCards";

export type DashboardItem = {
  id: string;
  originId: number | string;
  section: DashboardItemSection;
  type: string;
  title: string;
  image?: string;
  description?: string;
  descriptionSecond?: string;
  link?: string;
  buttonTitle?: string;
  priority: number;
  closed: boolean;
};

export type NewDashboardItem = Omit<DashboardItem, "id" | "closed">;

const getId = ({ section, type, title, originId }: NewDashboardItem) => [section, type, title, originId].join("-");

export class DashboardStore extends BaseStore {
  /** Cards that others have brought, in the order in which they came. */
  addedItems: NewDashboardItem[] = [];
  closedDashboardItemsId: string[] = [];

  protected onBuilt() {
    makePersistable(this, {
      name: PERSONAL_SNAPSHOTS.dashboardStore,
      properties: ["closedDashboardItemsId"],
      storage: snapshotStorage,
    });
  }

  get isStoreHydrated() {
    return isHydrated(this);
  }

  /** The board, most important first. Those that follow from the profile come and go with it. */
  get dashboardItems(): DashboardItem[] {
    const { user, isProfileKnown, currentAccount } = this.rootStore.stores.authStore;
    const profileCards = user && isProfileKnown ? getProfileCards(user, currentAccount) : [];
    return [...profileCards, ...this.addedItems]
      .sort((one, other) => other.priority - one.priority)
      .map((item) => ({ ...item, id: getId(item), closed: this.closedDashboardItemsId.includes(getId(item)) }));
  }

  /** A card that is there already stays as it is. */
  addDashboardItem(item: NewDashboardItem) {
    if (this.addedItems.some((card) => getId(card) === getId(item))) return;
    this.addedItems = [...this.addedItems, item];
  }
}
