import { FormattedTextVariant } from "app/core/AlertModalConfig";
import { translate } from "app/core/translate";
import type { RootStore } from "app/RootStore";

/** Says what goes with the account, and what stays. */
export const askToDeleteAccount = ({ authStore, modalStore }: RootStore["stores"]) => {
  modalStore.openAlert({
    title: translate("settings.areYouSureToDeleteAccount"),
    headerDescription: translate("settings.deleteAccountConsequenceTitle"),
    descriptionList: [
      translate("settings.deleteAccountAccessBlocked"),
      translate("settings.deleteAccountDataRetention"),
    ],
    formattedTextVariant: FormattedTextVariant.NumberedListText,
    description: translate("settings.deleteAccountConfirmation"),
    buttons: [
      { title: translate("settings.dontDeleteAccount"), preset: "border" },
      {
        title: translate("settings.deleteAccount"),
        onPress: () => modalStore.hideThen(authStore.profile.deleteAccount),
      },
    ],
  });
};
