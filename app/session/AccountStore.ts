import { compareStructural, computed } from "mobx";
import { trackEvent } from "app/core/analytics";
import { BaseStore } from "app/core/BaseStore";
import { ALL_ACCOUNTS } from "app/core/constants";
import type { AccountOption } from "app/core/entities/account";
import { AccountType } from "app/core/enums";
import { toAccountOptions } from "app/session/toAccountOptions";

/**
 * For whom the patient uses the app. The accounts follow from the patient's record, all else from the one choice. A screen
 * that is opened for somebody has a store of its own, and leaves alone whom home and the lists show.
 */
export class AccountStore extends BaseStore {
  /** A screen's own store begins with whoever is chosen around it. */
  chosenId?: number = this.rootStore.stores.accountStore?.chosenId;

  /** They stay the same objects until something about them changes, as each other account has its lists loaded anew. */
  readonly #realAccounts = computed(
    () => {
      const { user } = this.rootStore.stores.authStore;
      return user?.linkedAccounts ? toAccountOptions(user, user.linkedAccounts) : [];
    },
    { equals: compareStructural },
  );

  /** Nobody before the profile has been read. */
  get allRealAccounts() {
    return this.#realAccounts.get();
  }

  findAccount(accountId?: number) {
    return this.allRealAccounts.find(({ id }) => id === accountId);
  }

  get mainAccount(): AccountOption | null {
    return this.allRealAccounts[0] ?? null;
  }

  get subAccounts() {
    return this.allRealAccounts.slice(1);
  }

  get hasSubAccounts() {
    return this.subAccounts.length > 0;
  }

  /** The entries of the account switcher. */
  get allFilterAccounts() {
    return this.hasSubAccounts ? [ALL_ACCOUNTS, ...this.allRealAccounts] : this.allRealAccounts;
  }

  /** The first entry before any choice, and once the chosen child has left the family. */
  get chosenAccount(): AccountOption | null {
    return this.allFilterAccounts.find(({ id }) => id === this.chosenId) ?? this.allFilterAccounts[0] ?? null;
  }

  /** The chosen child has left the family. What was begun for them is for nobody else. */
  get hasChosenLeft() {
    const isOnePerson = this.chosenId !== undefined && this.chosenId !== ALL_ACCOUNTS.id;
    return isOnePerson && this.mainAccount !== null && !this.findAccount(this.chosenId);
  }

  get isAllAccount() {
    return this.chosenAccount?.accountType === AccountType.ALL;
  }

  get isChildChosen() {
    return this.chosenAccount?.accountType === AccountType.CHILD;
  }

  /** Who acts: for the whole family that is the patient. */
  get currentAccount() {
    return this.isAllAccount ? this.mainAccount : this.chosenAccount;
  }

  get currentUser() {
    const { currentAccount } = this;
    return currentAccount && this.rootStore.stores.authStore.findUser(currentAccount.id);
  }

  /** Whose records are asked for: nothing for all accounts that there are, be it only one. */
  get chosenUserId() {
    return this.hasSubAccounts && !this.isAllAccount ? this.chosenAccount?.id : undefined;
  }

  get filteredRealAccounts() {
    const { allRealAccounts, chosenUserId } = this;
    return chosenUserId === undefined ? allRealAccounts : allRealAccounts.filter(({ id }) => id === chosenUserId);
  }

  chooseAccount({ id, accountType }: AccountOption) {
    this.beginFor(id);
    trackEvent("change_account_dropdown", { value: String(Date.now()), type: accountType });
  }

  /** What has led to the screen tells for whom it is. */
  beginFor(id: number) {
    this.chosenId = id;
  }
}
