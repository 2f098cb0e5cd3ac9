import { StyleSheet } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Icons } from "app/core/icons/Icons";

export const AuthLogo = () => <Icon icon={Icons.LOGO} style={styles.logo} containerStyle={styles.row} />;

const styles = StyleSheet.create({ row: { alignItems: "center" }, logo: { width: 158, height: 58 } });
