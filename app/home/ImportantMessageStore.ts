import { autorun } from "mobx";
import { contentApiNoAuth } from "app/api/contentApiNoAuth";
import { BaseStore } from "app/core/BaseStore";
import type { ImportantMessage } from "app/core/entities/content";
import { Loadings } from "app/core/enums";
import { LoadedValue } from "app/core/LoadedValue";
import { MMKVStorage } from "app/platform/storage";

const HAD_MESSAGE_KEY = "hadImportantMessage";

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

  /** It is on its way, and there was one the last time. */
  get isExpected() {
    return this.state === "loading" && MMKVStorage.getString(HAD_MESSAGE_KEY) !== undefined;
  }

  async getImportantMessage(isSilent = false) {
    await this.loaded.load(isSilent);
    if (this.importantMessage) MMKVStorage.set(HAD_MESSAGE_KEY, "yes");
    else if (this.state === "ready") MMKVStorage.delete(HAD_MESSAGE_KEY);
  }
}
