import { act } from "@testing-library/react-native";
import { RefreshControl, type RefreshControlProps } from "react-native";
import { PullToRefresh } from "app/components/screen/PullToRefresh";
import { goBack, navigate } from "app/core/navigation/navigationService";
import { nothing, prepareStack } from "app/core/navigation/testing";

const load = jest.fn();
const List = () => <PullToRefresh onRefresh={load} />;

const control = (): RefreshControlProps => Object(RefreshControl).latestRef.props;
const isShownAfter = async (step: () => unknown) => {
  await act(async () => void step());
  return control().refreshing;
};

test("the sign of a refresh ends once another screen covers it, and comes again only with the next pull", async () => {
  const answer = Promise.withResolvers<void>();
  load.mockReturnValueOnce(answer.promise).mockReturnValueOnce(new Promise(() => {}));
  await prepareStack({ HomeMenu: { screen: List }, FaqMenu: nothing })();
  const pull = () => control().onRefresh?.();
  expect(await isShownAfter(pull)).toBe(true);
  expect(await isShownAfter(() => navigate("FaqMenu"))).toBe(false);
  expect(await isShownAfter(goBack)).toBe(false);
  expect(await isShownAfter(answer.resolve)).toBe(false);
  expect(await isShownAfter(pull)).toBe(true);
});
