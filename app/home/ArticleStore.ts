import { contentApiNoAuth } from "app/api/contentApiNoAuth";
import { BaseStore } from "app/core/BaseStore";
import type { Article } from "app/core/entities/content";
import { sortEntries } from "app/core/helpers/sortEntries";
import { LoadedValue } from "app/core/LoadedValue";

export class ArticleStore extends BaseStore {
  private readonly loaded = new LoadedValue<Article[]>([], () => contentApiNoAuth.getEntries("articles"));

  get articles() {
    return sortEntries(this.loaded.value, "lowest");
  }

  get state() {
    return this.loaded.state;
  }

  async getArticles(isSilent = false) {
    await this.loaded.load(isSilent);
  }
}
