type CmsImage = { data: { attributes: { url: string } } | null };

/** An entry of the content service. */
export type CmsEntry<Fields = unknown> = { id: number; attributes: Fields & { image?: CmsImage | null } };

/** What decides the order of entries. */
export type Dated = { priority?: number | null; createdAt: string };

export type Article = CmsEntry<
  Dated & {
    title: string;
    updatedAt: string;
    link?: string | null;
    content?: string | null;
    /** Markdown. */
    rich_txt?: string | null;
    /** What the button that follows `link` says. */
    call_to_action?: string | null;
    /** The service that can be booked from the article. */
    service_id?: string | null;
  }
>;

export type ForYou = CmsEntry<
  Dated & {
    title: string;
    /** May hold links, as HTML anchors. */
    content?: string | null;
    secondaryContent?: string | null;
    link?: string | null;
    buttonTitle?: string | null;
    buttonLink?: string | null;
    /** Only for families in which somebody lacks a primary-care declaration. */
    pozDek?: boolean | null;
    /** Only for patients without a subscription. */
    package?: boolean | null;
  }
>;

export type ImportantMessage = CmsEntry<{
  title: string;
  /** Markdown. */
  content?: string | null;
  url?: string | null;
  updatedAt: string;
}>["attributes"];

export type FaqQuestion = CmsEntry<Dated & { title: string /** Markdown. */; content?: string | null }>;
export type FaqEntry = CmsEntry<Dated & { title: string; faq_items: { data: FaqQuestion[] } }>;
