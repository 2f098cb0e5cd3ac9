import { contentApiNoAuth } from "app/api/contentApiNoAuth";
import { BaseStore } from "app/core/BaseStore";
import type { ForYou } from "app/core/entities/content";
import { sortEntries } from "app/core/helpers/sortEntries";
import { LoadedValue } from "app/core/LoadedValue";

/** What editors suggest: to everybody, or to those whom a declaration or a package would help. */
export class ForYouStore extends BaseStore {
  private readonly loaded = new LoadedValue<ForYou[]>([], () => contentApiNoAuth.getEntries("for-yous"));

  get forYous() {
    return this.entries.filter(({ attributes }) => !attributes.pozDek && !attributes.package);
  }

  get pozForYous() {
    return this.entries.filter(({ attributes }) => attributes.pozDek);
  }

  get packageForYous() {
    return this.entries.filter(({ attributes }) => attributes.package);
  }

  get isLoading() {
    return this.loaded.isLoading;
  }

  get state() {
    return this.loaded.state;
  }

  async getForYous(isSilent = false) {
    await this.loaded.load(isSilent);
  }

  private get entries() {
    return sortEntries(this.loaded.value);
  }
}
