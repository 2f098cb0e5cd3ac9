import { observer } from "mobx-react-lite";
import { useStores } from "app/core/useStores";
import { BoardListScreen } from "app/home/lists/BoardListScreen";

export const HomeTasksScreen = observer(function HomeTasksScreen() {
  const { tasks, tasksState, getForYou } = useStores().stores.dashboardStore;
  return <BoardListScreen titleTx="dashboard.tasks" items={tasks} state={tasksState} onRetry={getForYou} />;
});
