import { AppStore } from "app/AppStore";
import { DictionaryStore } from "app/account/DictionaryStore";
import { LayoutStore } from "app/core/LayoutStore";
import { ModalStore } from "app/core/ModalStore";
import { StartGraphicStore } from "app/home/StartGraphicStore";
import { NotificationStore } from "app/navigation/NotificationStore";
import { AccountStore } from "app/session/AccountStore";
import { AuthStore } from "app/session/AuthStore";

/** What the way to the sign-in needs. Everybody waits for them, so all others belong in `insideStores`. */
export const firstStores = {
  accountStore: AccountStore,
  appStore: AppStore,
  authStore: AuthStore,
  dictionaryStore: DictionaryStore,
  layoutStore: LayoutStore,
  modalStore: ModalStore,
  notificationStore: NotificationStore,
  startGraphicStore: StartGraphicStore,
};
