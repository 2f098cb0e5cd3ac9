export type PickedAsset = {
  name: string;
  /** In bytes. */
  size: number;
  /** A local address; in the browser a data address. */
  uri: string;
  mimeType: string;
  base64?: string;
};

export type PickedMedia = { canceled: boolean; assets: PickedAsset[] };

export const NOTHING_PICKED: PickedMedia = { canceled: true, assets: [] };
