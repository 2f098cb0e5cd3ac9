import { contentApiNoAuth } from "app/api/contentApiNoAuth";
import { BaseStore } from "app/core/BaseStore";
import type { CmsEntry, Dated, FaqEntry, FaqQuestion } from "app/core/entities/content";
import { sortEntries } from "app/core/helpers/sortEntries";
import { LoadedValue } from "app/core/LoadedValue";

/** As editors write it, perhaps without questions yet. */
type Section = CmsEntry<Dated & { title: string; faq_items?: { data?: FaqQuestion[] } }>;

const sortQuestions = ({ id, attributes }: Section): FaqEntry => ({
  id,
  attributes: { ...attributes, faq_items: { data: sortEntries(attributes.faq_items?.data ?? []) } },
});

export class FAQStore extends BaseStore {
  private readonly loaded = new LoadedValue<Section[]>([], () => contentApiNoAuth.getEntries("faqs"));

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
