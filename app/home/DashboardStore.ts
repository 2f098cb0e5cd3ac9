import { isHydrated, makePersistable } from "mobx-persist-store";
import { BaseStore } from "app/core/BaseStore";
import {
  COORDINATED_CARE_PROGRAM_LINK,
  COORDINATED_CARE_SERVICE_ID,
  DEFAULT_SYSTEM_DASHBOARD_PRIORITY,
  PERSONAL_SNAPSHOTS,
} from "app/core/constants";
import type { AccountOption, UserRecord } from "app/core/entities/account";
import type { GuestDeeplink } from "app/core/entities/deeplink";
import { AccountType, DashboardItemSection, DashboardItemType } from "app/core/enums";
import { titleCase } from "app/core/helpers/texts";
import { snapshotStorage } from "app/core/snapshotStorage";
import { translate } from "app/core/translate";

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

export class DashboardStore extends BaseStore {
  dashboardItems: DashboardItem[] = [];
  closedDashboardItemsId: string[] = [];
  deeplinkForGuest: GuestDeeplink | null = null;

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

  setDeeplinkForGuest(route: GuestDeeplink | null = null) {
    this.deeplinkForGuest = route;
  }

  /** Cards of equal priority keep the order in which they arrive. */
  addDashboardItem(item: Omit<DashboardItem, "id" | "closed">) {
    const id = [item.section, item.type, item.title, item.originId].join("-");
    if (this.dashboardItems.some((card) => card.id === id)) return;
    const next = this.dashboardItems.findIndex((card) => card.priority < item.priority);
    const place = next < 0 ? this.dashboardItems.length : next;
    const card = { ...item, id, closed: this.closedDashboardItemsId.includes(id) };
    this.dashboardItems = [...this.dashboardItems.slice(0, place), card, ...this.dashboardItems.slice(place)];
  }

  removeDashboardItems(type: DashboardItemType, originId?: number | string) {
    this.dashboardItems = this.dashboardItems.filter(
      (card) => card.type !== type || (originId !== undefined && card.originId !== originId),
    );
  }

  manageDashboardItemCoordinatedCareService = (user: UserRecord | null, account?: AccountOption | null) => {
    const isUserEntitled =
      Boolean(user?.coordinatedCareServiceId) ||
      (user?.linkedAccounts ?? []).some(({ coordinatedCareServiceId }) => coordinatedCareServiceId != null);
    const isEntitled = account
      ? Boolean(account.coordinatedCareServiceId) || (account.accountType === AccountType.ALL && isUserEntitled)
      : isUserEntitled;
    if (!isEntitled) {
      this.removeDashboardItems(DashboardItemType.COORDINATED_CARE);
      return;
    }
    this.addDashboardItem({
      section: DashboardItemSection.SUGGESTION,
      type: DashboardItemType.COORDINATED_CARE,
      originId: COORDINATED_CARE_SERVICE_ID,
      priority: 50,
      title: translate("dashboard.coordinatedCare"),
      description: translate("dashboard.qualifiedForCoordinatedCareProgram"),
      image: "coordinatedCare",
      link: COORDINATED_CARE_PROGRAM_LINK,
      buttonTitle: translate("dashboard.scheduleAppointment"),
    });
  };

  manageDashboardItemsDeclaration = (isShown: boolean, accountId: number, firstName: string | null) => {
    if (!isShown) {
      this.removeDashboardItems(DashboardItemType.DECLARATION, accountId);
      return;
    }
    this.addDashboardItem({
      section: DashboardItemSection.SUGGESTION,
      type: DashboardItemType.DECLARATION,
      originId: accountId,
      priority: DEFAULT_SYSTEM_DASHBOARD_PRIORITY,
      title: translate("declaration.bookingWithNfz_short"),
      description: firstName
        ? `${titleCase(firstName)}, ${translate("declaration.fillDeclarationNFZ")}`
        : translate("declaration.fillDeclarationNFZFor"),
      descriptionSecond: translate("declaration.fillDeclarationNFZDiscountInfo"),
      image: "suggestionImage",
      buttonTitle: translate("declaration.fillDeclarationNFZButton"),
    });
  };
}
