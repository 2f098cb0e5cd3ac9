import { StyleSheet } from "react-native";
import { Icon, type IconProps } from "app/components/media/Icon";
import { type TxKey, translate } from "app/core/translate";

type FieldButtonProps = Omit<IconProps, "accessibilityLabel"> & { labelTx: TxKey };

/** A picture to press at the end of a field, as large as a fingertip. */
export const FieldButton = ({ labelTx, containerStyle, ...icon }: FieldButtonProps) => (
  <Icon accessibilityLabel={translate(labelTx)} containerStyle={[styles.button, containerStyle]} {...icon} />
);

const styles = StyleSheet.create({
  button: { width: 46, alignSelf: "stretch", alignItems: "center", justifyContent: "center" },
});
