import { type BottomTabNavigationOptions, createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { NavigationContext } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { use } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Touchable } from "app/components/buttons/Touchable";
import { Icon } from "app/components/media/Icon";
import { guardScreen } from "app/components/screen/guardScreen";
import { Icons } from "app/core/icons/Icons";
import { leadOut } from "app/core/navigation/leadOut";
import { type Entry, entries, handleNavigationPress } from "app/core/navigation/navigationGate";
import type { BottomTabParams } from "app/core/navigation/RouteParams";
import { color } from "app/core/theme/color";
import { fontSize } from "app/core/theme/fontSize";
import { spacing } from "app/core/theme/spacing";
import { typography } from "app/core/theme/typography";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { HomeScreen } from "app/home/HomeScreen";
import { BarButton } from "app/navigation/BarButton";
import { TabBar } from "app/navigation/TabBar";
import { isAndroid } from "app/platform/flags";

const TAB_BAR_HEIGHT_OFFSET = isAndroid ? 70 : 50;
const ICON_SIZE = 24;

type TabName = Exclude<keyof BottomTabParams, "MockHome">;

const Tab = createBottomTabNavigator<BottomTabParams>();

const tabs: { name: TabName; icon?: Icons; opens: Entry }[] = [
  { name: "MockHistory", icon: Icons.HISTORY, opens: entries.myBookings },
  { name: "MockResults", icon: Icons.RESULTS, opens: entries.results },
  { name: "MockBook", opens: entries.bookVisit },
  { name: "MockReferrals", icon: Icons.REFERRALS, opens: entries.referrals },
  { name: "MockPrescriptions", icon: Icons.PRESCRIPTION_TAB, opens: entries.prescriptions },
];

const NoScreen = () => null;

const withoutButton: BottomTabNavigationOptions = {
  tabBarButton: () => null,
  tabBarItemStyle: { display: "none" },
};

const getTabOptions = (name: TabName, icon?: Icons): BottomTabNavigationOptions => ({
  title: translate(`bottomTabNavigation.${name}`),
  // It opens a screen, so it is no link.
  tabBarButton: ({ href: _, hitSlop: __, ...button }) => <Touchable {...button} />,
  tabBarIcon: () => (icon ? <Icon icon={icon} size={ICON_SIZE} /> : <BarButton />),
});

/** The home screen with the bar below it. The bar's buttons open screens above both, so no tab is ever changed. */
export const BottomTabNavigator = observer(function BottomTabNavigator() {
  const { authStore } = useStores().stores;
  const { bottom } = useSafeAreaInsets();
  const around = use(NavigationContext);
  return (
    <Tab.Navigator
      initialRouteName="MockHome"
      UNSTABLE_router={({ getStateForAction }) => leadOut(getStateForAction, around)}
      screenLayout={guardScreen}
      tabBar={(props) => <TabBar {...props} />}
      screenOptions={{
        headerShown: false,
        tabBarStyle: {
          height: bottom + TAB_BAR_HEIGHT_OFFSET,
          backgroundColor: color.white,
          borderTopColor: color.transparent,
          paddingTop: isAndroid ? spacing.xxs : 0,
        },
        tabBarLabelPosition: "below-icon",
        tabBarAllowFontScaling: false,
        tabBarInactiveTintColor: color.bottomTabLabel,
        // On the smallest phones the longest label needs some of the room around it.
        tabBarLabelStyle: {
          fontFamily: typography.regular,
          // The bar's own weight is nearer to the bold letters, and iPhones would take them.
          fontWeight: "normal",
          fontSize: fontSize.smallerMinus,
          maxWidth: "120%",
        },
      }}
    >
      <Tab.Screen name="MockHome" component={HomeScreen} options={withoutButton} />
      {tabs.map(({ name, icon, opens }) => (
        <Tab.Screen
          key={name}
          name={name}
          component={NoScreen}
          options={getTabOptions(name, icon)}
          listeners={{
            tabPress: (event) => {
              event.preventDefault();
              handleNavigationPress(opens, authStore);
            },
          }}
        />
      ))}
    </Tab.Navigator>
  );
});
