import { pickFiles } from "app/platform/browser/pickFiles";

type Pickers = typeof import("./pickers");

export const pickPhotos: Pickers["pickPhotos"] = ({ limit } = {}) => pickFiles({ accept: "image/*", limit });

export const pickDocuments: Pickers["pickDocuments"] = ({ types, multiple }) =>
  pickFiles({ accept: types.join(), limit: multiple ? Number.POSITIVE_INFINITY : 1 });
