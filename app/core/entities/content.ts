type CmsImage = { data?: { attributes?: { url?: string } } };

/** An entry of the content service. */
export type CmsEntry<Fields = unknown> = { id: number; attributes: Fields & { image?: CmsImage } };

/** What decides the order of entries. */
export type Dated = { priority?: number; createdAt: string };

export type Article = CmsEntry<
  Dated & {
    title: string;
    updatedAt: string;
    link?: string;
    content?: string;
    /** Markdown. */
    rich_txt?: string;
    /** What the button that follows `link` says. */
    call_to_action?: string;
    /** The service that can be booked from the article. */
    service_id?: string;
  }
>;

export type ForYou = CmsEntry<
  Dated & {
    title: string;
    /** May hold links, as HTML anchors. */
    content?: string;
    secondaryContent?: string;
    link?: string;
    buttonTitle?: string;
    buttonLink?: string;
    /** Only for families in which somebody lacks a primary-care declaration. */
    pozDek?: boolean;
    /** Only for patients without a subscription. */
    package?: boolean;
  }
>;

export type ImportantMessage = CmsEntry<{
  title: string;
  /** Markdown. */
  content?: string;
  url?: string;
  updatedAt: string;
}>["attributes"];

export type FaqQuestion = CmsEntry<Dated & { title: string /** Markdown. */; content?: string }>;
export type FaqEntry = CmsEntry<Dated & { title: string; faq_items: { data: FaqQuestion[] } }>;
