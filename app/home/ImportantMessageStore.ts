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

  get importantMessage() {
    return this.loaded.value;
  }

  get state() {
    return this.loaded.state;
  }

  async getImportantMessage(isSilent = false) {
    await this.loaded.load(isSilent);
  }
}
