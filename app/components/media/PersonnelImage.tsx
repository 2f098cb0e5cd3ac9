import type { ImageStyle, StyleProp } from "react-native";
import { Photo } from "app/components/media/Photo";
import { Icons } from "app/core/icons/Icons";
import { icons } from "app/core/icons/images";

type PersonnelImageProps = {
  /** A JPEG in base64. */
  barcodeImage?: string | null;
  size?: number;
  style?: StyleProp<ImageStyle>;
};

/** A doctor's photo, or a drawn head. */
export const PersonnelImage = ({ barcodeImage, size = 60, style }: PersonnelImageProps) => (
  <Photo
    source={barcodeImage ? { uri: `data:image/jpeg;base64,${barcodeImage}` } : icons[Icons.AVATAR]}
    style={[{ width: size, height: size, borderRadius: size / 2 }, style]}
  />
);
