import { StyleSheet } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Icons } from "app/core/icons/Icons";
import { translate } from "app/core/translate";

type ModalCloseButtonProps = { size?: number; onPress: () => void };

export const ModalCloseButton = ({ size = 12, onPress }: ModalCloseButtonProps) => (
  <Icon
    icon={Icons.CLOSE}
    size={size}
    accessibilityLabel={translate("alerts.close")}
    containerStyle={styles.button}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  button: {
    position: "absolute",
    top: 0,
    right: 0,
    zIndex: 1,
    width: 44,
    height: 44,
    alignItems: "center",
    justifyContent: "center",
  },
});
