import { observer } from "mobx-react-lite";
import { useStores } from "app/core/useStores";
import { BoardListScreen } from "app/home/lists/BoardListScreen";

export const HomeSuggestions = observer(function HomeSuggestions() {
  const { dashboardStore, recommendationStore } = useStores().stores;
  return (
    <BoardListScreen
      titleTx="dashboard.suggestedForYou"
      items={dashboardStore.suggestions}
      state={dashboardStore.suggestionsState}
      onRefresh={recommendationStore.getRecommendations}
      onRetry={dashboardStore.getSuggestions}
    />
  );
});
