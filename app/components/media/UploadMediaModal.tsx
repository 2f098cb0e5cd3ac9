import { StyleSheet } from "react-native";
import { Button } from "app/components/buttons/Button";
import { ModalCard } from "app/components/modals/ModalCard";
import { Heading } from "app/components/texts/Heading";
import { DocumentMediaType } from "app/core/entities/document";
import { consoleDev } from "app/core/helpers/consoleDev";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { takePhoto } from "app/platform/camera";
import { isWeb } from "app/platform/flags";
import { requestCameraPermission } from "app/platform/permissions";
import { NOTHING_PICKED, type PickedMedia } from "app/platform/pickedMedia";
import { pickDocuments, pickPhotos } from "app/platform/pickers";

type UseMedia = (media: PickedMedia) => unknown;

type UploadMediaModalProps = {
  visible: boolean;
  setIsVisible: (isVisible: boolean) => void;
  uploadImages: UseMedia;
  uploadDocument: UseMedia;
  includeCameraOption?: boolean;
  /** Of documents; up to five pictures are always possible. */
  allowMultipleSelection?: boolean;
  /** Whether the screen stays visible behind the card. */
  transparent?: boolean;
};

const MAX_PHOTOS = 5;
const DOCUMENT_TYPES = [DocumentMediaType.PDF, DocumentMediaType.DOCX];

const takePermittedPhoto = async () => ((await requestCameraPermission()) ? takePhoto() : NOTHING_PICKED);

/** Asks where a picture or document is to come from, and fetches it there. */
export const UploadMediaModal = ({
  visible,
  setIsVisible,
  uploadImages,
  uploadDocument,
  includeCameraOption = false,
  allowMultipleSelection = false,
  transparent = true,
}: UploadMediaModalProps) => {
  const close = () => setIsVisible(false);
  const choose = (pick: () => Promise<PickedMedia>, use: UseMedia, errorName: string) => async () => {
    try {
      const media = await pick();
      if (!media.canceled) use(media);
    } catch (error) {
      consoleDev(errorName, error);
    } finally {
      close();
    }
  };
  return (
    <ModalCard
      visible={visible}
      label={translate("content.addFile")}
      backdropColor={transparent ? undefined : color.background}
      style={styles.card}
      onRequestClose={close}
    >
      <Heading level={1} preset="section" tx="content.addFile" style={styles.title} />
      {includeCameraOption && !isWeb && (
        <Button
          tx="uploadMediaModal.fromCamera"
          onPress={choose(takePermittedPhoto, uploadImages, "Select Image From Camera error")}
        />
      )}
      <Button
        preset="border"
        tx="uploadMediaModal.fromGallery"
        textStyle={styles.label}
        onPress={choose(() => pickPhotos({ limit: MAX_PHOTOS }), uploadImages, "Select Image From Gallery error")}
      />
      <Button
        preset="border"
        tx="uploadMediaModal.files"
        textStyle={styles.label}
        onPress={choose(
          () => pickDocuments({ types: DOCUMENT_TYPES, multiple: allowMultipleSelection }),
          uploadDocument,
          "Select File error",
        )}
      />
    </ModalCard>
  );
};

const styles = StyleSheet.create({
  card: { padding: spacing.l, rowGap: spacing.s },
  title: { textAlign: "center" },
  label: { color: color.primary },
});
