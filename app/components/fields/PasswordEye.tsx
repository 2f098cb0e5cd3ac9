import type { ImageStyle, StyleProp } from "react-native";
import { FieldButton } from "app/components/fields/FieldButton";
import { Icons } from "app/core/icons/Icons";

type PasswordEyeProps = {
  isShown: boolean;
  size: number;
  style?: StyleProp<ImageStyle>;
  testID?: string;
  onPress: () => void;
};

/** Shows and hides what is typed into a password field. */
export const PasswordEye = ({ isShown, ...rest }: PasswordEyeProps) => (
  <FieldButton
    icon={isShown ? Icons.EYE : Icons.EYE_CLOSED}
    labelTx={isShown ? "fields.hidePassword" : "fields.showPassword"}
    {...rest}
  />
);
