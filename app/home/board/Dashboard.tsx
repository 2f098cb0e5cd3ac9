import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { GuestHint } from "app/components/texts/GuestHint";
import { trackEvent } from "app/core/analytics";
import { CreateAccountByGuestPath } from "app/core/enums";
import { navigate } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { BoardTitle } from "app/home/board/BoardTitle";
import { ImportantMessageBanner } from "app/home/board/ImportantMessageBanner";
import { ListBookings } from "app/home/board/ListBookings";
import { ListDashboard } from "app/home/board/ListDashboard";

const leadTo = (route: "HomeTasks" | "HomeSuggestions" | "HomeNews", event: string) => () => {
  trackEvent(event);
  navigate(route);
};
// Made once: rows are drawn anew when anything that they are given has changed.
const openTasks = leadTo("HomeTasks", "dashboard_to_do");
const openSuggestions = leadTo("HomeSuggestions", "dashboard_suggestions");
const openArticles = leadTo("HomeNews", "dashboard_article");

/** What comes next, and what waits. */
export const Dashboard = observer(function Dashboard() {
  const { articleStore, authStore, bookingStore, dashboardStore } = useStores().stores;
  const { isGuestAccount } = authStore;
  const { onPressItemFromDashboard, onPressItemDashboardButton, onPressCloseDashboardItem } = dashboardStore;
  const presses = { onPressItem: onPressItemFromDashboard, onPressClose: onPressCloseDashboardItem };

  const openVisits = () => {
    trackEvent("dashboard_my_appointments");
    if (!isGuestAccount) navigate("HomeMyBooking");
  };
  return (
    <>
      {!isGuestAccount && <ImportantMessageBanner />}
      <BoardTitle
        tx="bookings.title"
        detail={isGuestAccount ? undefined : bookingStore.upcomingVisitsText}
        isGuest={isGuestAccount}
        onPress={openVisits}
      />
      {isGuestAccount ? (
        <View style={styles.hint}>
          <GuestHint tx="guest.myBookingsDashboard" path={CreateAccountByGuestPath.HEADER_DASHBOARD} />
        </View>
      ) : (
        <ListBookings />
      )}
      <ListDashboard
        titleTx="dashboard.tasks"
        items={dashboardStore.tasks}
        state={dashboardStore.tasksState}
        emptyListTx="dashboard.allDone"
        onPressHeader={openTasks}
        onRetry={dashboardStore.getForYou}
        onPressButton={onPressItemDashboardButton}
        {...presses}
      />
      <ListDashboard
        titleTx="dashboard.suggestedForYou"
        items={dashboardStore.suggestions}
        state={dashboardStore.suggestionsState}
        emptyListTx="dashboard.noSuggestions"
        onPressHeader={openSuggestions}
        onRetry={dashboardStore.getSuggestions}
        onPressButton={onPressItemDashboardButton}
        {...presses}
      />
      <ListDashboard
        titleTx="dashboard.whatsNew"
        items={dashboardStore.articles}
        state={dashboardStore.articlesState}
        onPressHeader={openArticles}
        onRetry={articleStore.getArticles}
        {...presses}
      />
    </>
  );
});

const styles = StyleSheet.create({ hint: { paddingHorizontal: spacing.s, paddingBottom: spacing.xl } });
