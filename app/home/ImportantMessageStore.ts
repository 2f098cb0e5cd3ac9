import { autorun } from "mobx";
import { contentApiNoAuth } from "app/api/contentApiNoAuth";
import { BaseStore } from "app/core/BaseStore";
import type { ImportantMessage } from "app/core/entities/content";
import { Loadings } from "app/core/enums";
import { LoadedValue } from "app/core/LoadedValue";

export class ImportantMessageStore extends BaseStore {
  private readonly loaded = new LoadedValue<ImportantMessage | null>(null, contentApiNoAuth.getImportantMessage);

  protected onBuilt() {
    const { appStore } = this.rootStore.stores;
    autorun(() => appStore.setLoading(this.loaded.isLoading, Loadings.MESSAGE));
  }

  /** Only one that is known to hold still. */
  get importantMessage() {
    return this.loaded.error ? null : this.loaded.value;
  }

  get hasFailed() {
    return !this.loaded.isLoading && this.loaded.error !== undefined;
  }

  async getImportantMessage(isSilent = false) {
    await this.loaded.load(isSilent);
  }
}
