import type { NewAlert } from "app/core/AlertModalConfig";
import { navigationRef } from "app/core/navigation/navigationService";
import { translate } from "app/core/translate";
import type { RootStore } from "app/RootStore";

type ModalStore = RootStore["stores"]["modalStore"];

/** A message may lead elsewhere meanwhile. There the question would seem to be about something else. */
const askHere = (modalStore: ModalStore, question: NewAlert) => {
  modalStore.openAlert(question);
  const { alertModal } = modalStore;
  const stop = navigationRef.addListener("state", () => {
    stop();
    if (modalStore.alertModal === alertModal) modalStore.setVisibleModal(false);
  });
};

/** Changes that could be saved aren't dropped unasked. */
export const openSaveChangesAlert = (modalStore: ModalStore, save: () => unknown, discard: () => void) =>
  askHere(modalStore, {
    onlyTitle: true,
    title: translate("settings.doYouWantSaveChanges"),
    buttons: [
      { title: translate("common.dontSave"), preset: "border", onPress: () => modalStore.hideThen(discard) },
      { title: translate("common.save"), onPress: () => modalStore.hideThen(save) },
    ],
  });

/** For changes that can't be saved as they stand. */
export const openDiscardChangesAlert = (modalStore: ModalStore, discard: () => void) =>
  askHere(modalStore, {
    onlyTitle: true,
    title: translate("settings.unsavedChangesWarning"),
    buttons: [
      { title: translate("settings.stay"), preset: "border" },
      { title: translate("settings.exit"), onPress: () => modalStore.hideThen(discard) },
    ],
  });
