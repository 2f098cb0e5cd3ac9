import { contentApiNoAuth } from "app/api/contentApiNoAuth";
import { BaseStore } from "app/core/BaseStore";
import type { FaqEntry } from "app/core/entities/content";
import { sortEntries } from "app/core/helpers/sortEntries";
import { LoadedValue } from "app/core/LoadedValue";

const sortQuestions = ({ id, attributes }: FaqEntry): FaqEntry => ({
  id,
  attributes: { ...attributes, faq_items: { data: sortEntries(attributes.faq_items.data) } },
});

export class FAQStore extends BaseStore {
  private readonly loaded = new LoadedValue<FaqEntry[]>([], () => contentApiNoAuth.getEntries("faqs"));

  /** The sections of the help pages, each with its questions. */
  get faqs() {
    return sortEntries(this.loaded.value).map(sortQuestions);
  }

  get state() {
    return this.loaded.state;
  }

  async getFAQs() {
    await this.loaded.load();
  }
}
