import { useNavigation } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Icon } from "app/components/media/Icon";
import { Header } from "app/components/screen/Header";
import { Screen } from "app/components/screen/Screen";
import { Text } from "app/components/texts/Text";
import { requestNotificationsPermissions } from "app/core/helpers/permissions";
import { Icons } from "app/core/icons/Icons";
import { bookVisitPress } from "app/core/navigation/navigationGate";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { useParkedRoute } from "app/home/useParkedRoute";
import { useUserData } from "app/home/useUserData";

/** The first screen after the sign-in, which also loads what the signed-in patient's other screens rely on. */
export const HomeScreen = observer(function HomeScreen() {
  const navigation = useNavigation();
  const { authStore, layoutStore } = useStores().stores;
  const { user, isGuestAccount } = authStore;

  useUserData();
  useParkedRoute();
  useEffect(() => {
    requestNotificationsPermissions();
  }, []);

  return (
    <Screen preset="scroll" unsafe>
      <Header
        fixed
        headerTx="common.brandTitle"
        customRightComponent={
          layoutStore.isWebAndIsLargerScreen ? undefined : (
            <Icon
              icon={Icons.HAMBURGER_MENU}
              size={25}
              hitSlop={{ top: 10, bottom: 10, left: 10, right: 10 }}
              accessibilityLabel={translate("menu.title")}
              onPress={() => navigation.navigate("HomeMenu")}
            />
          )
        }
      />
      <View style={styles.content}>
        <Text
          preset="header"
          accessibilityRole="header"
          tx={user?.firstName ? "dashboard.welcomeByName" : "dashboard.welcome"}
          txOptions={{ firstName: user?.firstName }}
          style={styles.greeting}
        />
        <Button tx="schedule.bookRegistration" onPress={() => bookVisitPress(navigation)} />
        {isGuestAccount && (
          <Button preset="border" tx="guest.signIn" onPress={() => authStore.setGuestAccount(false, false, true)} />
        )}
      </View>
    </Screen>
  );
});

const styles = StyleSheet.create({
  greeting: { textAlign: "left" },
  content: { paddingHorizontal: spacing.xl, paddingVertical: spacing.l, gap: spacing.s, maxWidth: 500 },
});
