import { useNavigation } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { Icon } from "app/components/media/Icon";
import { Screen } from "app/components/screen/Screen";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import { trackEvent } from "app/core/analytics";
import { HOME_DEFAULT_PATH, IS_DEV_APP, IS_TEST_APP } from "app/core/constants";
import { CreateAccountByGuestPath } from "app/core/enums";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { rounding } from "app/core/theme/rounding";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { getMenuSections, type MenuEntry } from "app/home/getMenuSections";
import { MenuRow } from "app/home/MenuRow";
import { getAppVersion } from "app/platform/deviceInfo";

const version = getAppVersion();

/** The main menu: a screen on the phone, and also the side column of a large window. */
export const HomeMenu = observer(function HomeMenu() {
  const navigation = useNavigation();
  const { appStore, authStore, declarationStore, layoutStore } = useStores().stores;
  const { isWebAndIsLargerScreen: isSideColumn } = layoutStore;
  const { allUsers, isFull, isGuestAccount, rightsOf } = authStore;
  const [features, account, help] = getMenuSections({
    isGuestAccount,
    isFull,
    rights: allUsers.map(({ id }) => rightsOf(id, {})),
    isSideColumn,
    setDeclarationStartingRoute: declarationStore.setDeclarationStartingRoute,
  });

  const createAccount = () => {
    authStore.setCreateAccountByGuestPath(CreateAccountByGuestPath.MENU_SCREEN);
    authStore.setGuestAccount(false, true);
  };
  const signOut = () => {
    trackEvent("menu_logout");
    authStore.logout();
  };
  const toRow = (entry: MenuEntry) => (
    <MenuRow key={entry.tx} {...entry} isCurrent={entry.routePath === appStore.currentRouteName} />
  );

  const section = [styles.section, isSideColumn && styles.sideSection];
  return (
    <Screen
      preset="scroll"
      isWide
      unsafe
      headerOptions={isSideColumn ? undefined : { headerTx: "menu.title", fixed: true, onLeftPress: navigation.goBack }}
    >
      {isSideColumn && <HomeLogo onPress={() => navigation.navigate(HOME_DEFAULT_PATH)} />}
      <View style={[section, styles.features, isSideColumn && styles.sideFeatures]}>{features.map(toRow)}</View>
      <View style={section}>
        <Heading preset="smallBold" tx="menu.account" style={styles.title} />
        {account.map(toRow)}
      </View>
      <View style={[styles.line, isSideColumn && styles.sideLine]} />
      <View style={section}>
        {help.map(toRow)}
        {isGuestAccount ? (
          <MenuRow tx="guest.createAccount" icon={Icons.LOGOUT} onPress={createAccount} />
        ) : (
          <MenuRow tx="menu.logout" icon={Icons.LOGOUT} onPress={signOut} />
        )}
        {version !== "" && (IS_DEV_APP || IS_TEST_APP) && (
          <Text preset="smaller" tx="common.version" txOptions={{ version }} style={styles.version} />
        )}
      </View>
    </Screen>
  );
});

const HomeLogo = ({ onPress }: { onPress: () => void }) => (
  <Touchable accessibilityRole="link" accessibilityLabel={translate("menu.home")} style={styles.logo} onPress={onPress}>
    <Icon icon={Icons.LOGO} style={{ width: 143, height: 74 }} />
  </Touchable>
);

const styles = StyleSheet.create({
  logo: { alignSelf: "flex-start", paddingHorizontal: spacing.l, paddingVertical: spacing.xs },
  section: { paddingHorizontal: spacing.xxxs, paddingVertical: spacing.xxs },
  features: { backgroundColor: palette.lightPink },
  sideSection: { marginHorizontal: spacing.xs, paddingHorizontal: spacing.xxs },
  sideFeatures: { borderRadius: rounding.s },
  title: { paddingHorizontal: spacing.xs, paddingTop: spacing.xxs },
  line: { height: 1, marginHorizontal: 35, backgroundColor: color.dim },
  sideLine: { width: 180, alignSelf: "center" },
  version: { padding: spacing.xs },
});
