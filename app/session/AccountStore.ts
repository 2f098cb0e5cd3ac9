import { compareStructural, computed, runInAction } from "mobx";
import { trackEvent } from "app/core/analytics";
import { BaseStore } from "app/core/BaseStore";
import { ALL_ACCOUNTS } from "app/core/constants";
import type { AccountOption } from "app/core/entities/account";
import { AccountType } from "app/core/enums";
import { toAccountOptions } from "app/session/toAccountOptions";

/**
 * For whom the patient uses the app. The accounts follow from the patient's record, all else from the one choice. What is
 * begun for somebody has a store of its own, which begins with the choice of the lists and leaves that alone.
 */
export class AccountStore extends BaseStore {
  /**
   * The last one counts. Another list each time, even for the same account: what goes with the choice has been emptied in
   * between.
   */
  choices: readonly Pick<AccountOption, "id">[] = this.rootStore.stores.accountStore?.choices ?? [];
  /** A screen's, not that of the lists. */
  readonly isOwn = this.rootStore.stores.accountStore !== undefined;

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
    const choice = this.choices.at(-1);
    return this.allFilterAccounts.find(({ id }) => id === choice?.id) ?? this.allFilterAccounts[0] ?? null;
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
    this.choices = [{ id }];
    trackEvent("change_account_dropdown", { value: String(Date.now()), type: accountType });
  }

  /**
   * For what follows from somebody's record, until the answer is called. Several may begin above each other and end in any
   * order. Whom the patient chooses meanwhile stays chosen.
   */
  actFor(id: number) {
    const choice = { id };
    this.choices = [...this.choices, choice];
    return () =>
      runInAction(() => {
        this.choices = this.choices.filter((one) => one !== choice);
      });
  }
}
