import { DictionaryStore } from "app/account/DictionaryStore";
import { AppStore } from "app/core/AppStore";
import { LayoutStore } from "app/core/LayoutStore";
import { ModalStore } from "app/core/ModalStore";
import { DashboardStore } from "app/home/DashboardStore";
import { StartGraphicStore } from "app/home/StartGraphicStore";
import { NotificationStore } from "app/navigation/NotificationStore";
import { Filter } from "app/search/Filter";
import { AuthStore } from "app/session/AuthStore";

/** What the way to the sign-in needs. Everybody waits for them, so all others belong in `homeStores`. */
export const firstStores = {
  appStore: AppStore,
  authStore: AuthStore,
  dashboardStore: DashboardStore,
  dictionaryStore: DictionaryStore,
  filterStore: Filter,
  layoutStore: LayoutStore,
  modalStore: ModalStore,
  notificationStore: NotificationStore,
  startGraphicStore: StartGraphicStore,
};
