import { fireEvent, render, screen } from "@testing-library/react-native";
import { ListItemDashboard } from "app/home/board/ListItemDashboard";
import { startPatientTests } from "app/session/testing";

const app = startPatientTests();

test("every card that names its button has it", async () => {
  const { dashboardStore } = app.stores;
  await Promise.all([dashboardStore.getForYou(), dashboardStore.getDashboardDataRefresh()]);
  const cards = dashboardStore.dashboardItems.filter(({ buttonTitle }) => buttonTitle);
  const press = jest.fn();
  for (const item of cards) {
    await render(<ListItemDashboard item={item} onPressItem={() => {}} onPressButton={press} />);
    await fireEvent.press(screen.getByRole("button", { name: `${item.buttonTitle}: ${item.title}` }));
  }
  expect(press.mock.calls.map(([{ type }]) => type)).toEqual(cards.map(({ type }) => type));
  expect(cards.map(({ type }) => type)).toContain("declaration");
});
