type CmsImage = { data: { attributes: { url: string } } | null };

/** An entry of the content service. */
export type CmsEntry<Fields = unknown> = { id: number; attributes: Fields & { image?: CmsImage } };
