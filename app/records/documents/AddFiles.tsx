import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { UploadMediaModal } from "app/components/media/UploadMediaModal";
import { useCamera } from "app/components/media/useCamera";
import { DocumentMediaType } from "app/core/entities/document";
import { consoleDev } from "app/core/helpers/consoleDev";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";
import { isIOS, isWeb } from "app/platform/flags";
import type { PickedAsset, PickedMedia } from "app/platform/pickedMedia";
import { pickDocuments } from "app/platform/pickers";

type AddFilesProps = {
  tx: TxKey;
  /** Beside something that matters more. */
  isSecondary?: boolean;
  onPick: (files: PickedAsset[]) => unknown;
};

const { PDF, DOCX, IMAGE_JPG, IMAGE_JPEG, PNG } = DocumentMediaType;
const documentPickerOptions = { types: [PDF, DOCX, IMAGE_JPG, IMAGE_JPEG, PNG], multiple: true };

/** A page stays readable, and small enough to be sent. */
const PHOTO_QUALITY = 0.7;

/** The ways to files on this device, and to a photo of what is on paper. */
export const AddFiles = ({ tx, isSecondary, onPick }: AddFilesProps) => {
  const openCamera = useCamera();
  const [isChoiceOpen, setIsChoiceOpen] = useState(false);
  const use = ({ canceled, assets }: PickedMedia) => (canceled ? undefined : onPick(assets));

  const pickFiles = async () => {
    // An iPhone keeps pictures and files apart.
    if (isIOS) setIsChoiceOpen(true);
    else await pickDocuments(documentPickerOptions).then(use, (error) => consoleDev("Pick documents", error));
  };
  const photograph = async () => use(await openCamera({ quality: PHOTO_QUALITY }));
  return (
    <View style={styles.row}>
      <Button
        preset="bookingPrimary"
        tx={tx}
        style={[styles.button, isSecondary && styles.secondary]}
        textStyle={isSecondary && styles.label}
        onPress={pickFiles}
      />
      {!isWeb && (
        <Button
          preset="bookingPrimary"
          tx="myDocuments.takePhoto"
          style={[styles.button, styles.secondary]}
          textStyle={styles.label}
          onPress={photograph}
        />
      )}
      {isIOS && (
        <UploadMediaModal
          allowMultipleSelection
          visible={isChoiceOpen}
          setIsVisible={setIsChoiceOpen}
          uploadImages={use}
          uploadDocument={use}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", columnGap: spacing.xs },
  button: { flexGrow: 1, maxWidth: "100%", borderWidth: 1, borderColor: color.primary },
  secondary: { backgroundColor: palette.white },
  label: { color: color.primary },
});
