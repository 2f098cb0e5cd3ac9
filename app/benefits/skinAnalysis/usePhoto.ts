import { useCamera } from "app/components/media/useCamera";
import { DocumentMediaType } from "app/core/entities/document";
import { consoleDev } from "app/core/helpers/consoleDev";
import { navigate } from "app/core/navigation/navigationService";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { isWeb } from "app/platform/flags";
import type { PickedMedia } from "app/platform/pickedMedia";
import { pickDocuments, pickPhotos } from "app/platform/pickers";

const { IMAGE_JPG, IMAGE_JPEG, PNG } = DocumentMediaType;

/** The ways to a photo of the skin, which is shown before it is sent. */
export const usePhoto = () => {
  const { modalStore } = useStores().stores;
  const openCamera = useCamera();
  const show = ({ assets: [photo] }: PickedMedia) => {
    if (photo?.base64) navigate("Confirmation", { uri: photo.base64, filename: photo.name });
    else if (photo) modalStore.handleErrorMessage(translate("kelvoro.instructions.unreadableFile"));
  };
  const pick = () => (isWeb ? pickDocuments({ types: [IMAGE_JPG, IMAGE_JPEG, PNG] }) : pickPhotos({ base64: true }));
  return {
    takePhoto: async () => show(await openCamera({ base64: true })),
    selectFile: () => pick().then(show, (error) => consoleDev("Pick a photo", error)),
  };
};
