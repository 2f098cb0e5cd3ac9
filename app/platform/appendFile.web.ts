import { fromDataAddress } from "app/platform/browser/base64";

export const appendFile: typeof import("./appendFile").appendFile = (form, field, { name, mimeType, uri }) =>
  form.append(field, new File([fromDataAddress(uri)], name, { type: mimeType }));
