import { toDataAddress } from "app/platform/browser/base64";
import type { PickedAsset, PickedMedia } from "app/platform/pickedMedia";

type Options = { accept: string; limit?: number; fromCamera?: boolean };

const toAsset = async (file: File): Promise<PickedAsset> => {
  const uri = await toDataAddress(file);
  return { name: file.name, size: file.size, mimeType: file.type, uri, base64: uri.split(",")[1] };
};

/** The browser's own file window. Phones offer their camera in it, too. */
export const pickFiles = ({ accept, limit = 1, fromCamera = false }: Options) =>
  new Promise<PickedMedia>((resolve, reject) => {
    const input = document.createElement("input");
    input.type = "file";
    input.accept = accept;
    input.multiple = limit > 1;
    input.hidden = true;
    if (fromCamera) input.setAttribute("capture", "environment");
    const finish = (files: File[]) => {
      input.remove();
      Promise.all(files.slice(0, limit).map(toAsset)).then(
        (assets) => resolve({ canceled: assets.length === 0, assets }),
        reject,
      );
    };
    input.addEventListener("change", () => finish([...(input.files ?? [])]));
    input.addEventListener("cancel", () => finish([]));
    document.body.append(input);
    input.click();
  });
