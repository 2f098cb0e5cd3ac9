import { type AlertModalConfig, FormattedTextVariant } from "app/core/AlertModalConfig";
import type { ModalStore } from "app/core/ModalStore";
import { translate } from "app/core/translate";
import type { PickedAsset } from "app/platform/pickedMedia";

/** In bytes; patients are told 5 MB. */
const ASSET_MAX_SIZE = 5_100_000;

const namesOf = (files: PickedAsset[]) => files.map(({ name }) => name).join(", ");

const explain = (tooLarge: PickedAsset[], duplicates: PickedAsset[]): Partial<AlertModalConfig> => {
  const texts = [
    translate("myDocuments.oversizedDocuments.description", { oversizedAssetsNames: namesOf(tooLarge) }),
    translate("myDocuments.duplicateDocuments.description", { duplicateFileNames: namesOf(duplicates) }),
  ];
  if (!duplicates.length) return { title: translate("myDocuments.oversizedDocuments.title"), description: texts[0] };
  if (!tooLarge.length) return { title: translate("myDocuments.duplicateDocuments.title"), description: texts[1] };
  return {
    title: translate("myDocuments.combinedDocumentsTitle"),
    descriptionList: texts,
    formattedTextVariant: FormattedTextVariant.NumberedListText,
  };
};

/** Adds picked files to those chosen before. Where some can't be sent, the patient reads of it first. */
export const addPickedFiles = (
  picked: PickedAsset[],
  chosen: PickedAsset[],
  modalStore: ModalStore,
  onAdded: (files: PickedAsset[]) => void,
) => {
  const isChosen = ({ name }: PickedAsset) => chosen.some((file) => file.name === name);
  const isTooLarge = ({ size }: PickedAsset) => size > ASSET_MAX_SIZE;
  const duplicates = picked.filter(isChosen);
  const others = picked.filter((file) => !isChosen(file));
  const tooLarge = others.filter(isTooLarge);
  const files = [...chosen, ...others.filter((file) => !isTooLarge(file))];
  if (!duplicates.length && !tooLarge.length) {
    onAdded(files);
    return;
  }
  modalStore.openAlert({
    title: "",
    ...explain(tooLarge, duplicates),
    buttons: [
      {
        title: translate("myDocuments.duplicateDocuments.understand"),
        onPress: () => modalStore.hideThen(() => onAdded(files)),
      },
    ],
  });
};
