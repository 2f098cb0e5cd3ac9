import { File } from "expo-file-system";
import type { PickedAsset } from "app/platform/pickedMedia";

const QUOTED: Record<string, string> = { '"': "%22", "\r": "%0D", "\n": "%0A" };

/**
 * Adds a picked file to a form. The phone's `fetch`, which reads the file only when the form goes out, would spell its
 * name as in an address ("Wypis%20ze%20szpitala.pdf"), so the name goes along with the field's, as browsers write it.
 */
export const appendFile = (form: FormData, field: string, { name, mimeType, uri }: PickedAsset) => {
  const filename = name.replace(/["\r\n]/g, (sign) => QUOTED[sign]);
  const part = { type: mimeType, bytes: () => new File(uri).bytes() };
  form.append(`${field}"; filename="${filename}`, part as unknown as Blob);
};
