import type { StyleProp, ViewStyle } from "react-native";
import type { Icons } from "app/core/icons/Icons";

export const FormattedTextVariant = {
  BulletListText: "bulletListText",
  NumberedListText: "numberedListText",
} as const;
export type FormattedTextVariant = (typeof FormattedTextVariant)[keyof typeof FormattedTextVariant];

export type AlertButton = {
  title: string;
  /** For the lesser choice. */
  preset?: "border";
  /** Hides the alert itself where it is to close. */
  onPress: () => unknown;
};

/** One alert. Its texts are shown as they stand. */
export type AlertModalConfig = {
  title: string;
  /** The infoline number follows the title as a link to the dialler. */
  titleWithNumber?: boolean;
  onlyTitle?: boolean;
  description?: string;
  /** The description may hold HTML and is shown as a small page. */
  descriptionHtmlFormatting?: boolean;
  webviewStyle?: StyleProp<ViewStyle>;
  headerDescription?: string;
  descriptionList?: string[];
  formattedTextVariant?: FormattedTextVariant;
  /** Tells also whether the device has no connection. */
  isFailure?: boolean;
  icon?: Icons;
  size?: number;
  buttons?: AlertButton[];
  buttonsVertical?: boolean;
  buttonsContainerStyle?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  noCloseButton?: boolean;
  backdropCloseDisabled?: boolean;
  onBackdropPress?: () => void;
  /** A sign-out leaves it there, as it is for whoever has followed a link or a message. */
  outlastsSession?: boolean;
};

/** As it is asked for: a button that does nothing else closes the alert. */
export type NewAlert = Omit<AlertModalConfig, "buttons"> & {
  buttons?: (Pick<AlertButton, "title"> & Partial<AlertButton>)[];
};
