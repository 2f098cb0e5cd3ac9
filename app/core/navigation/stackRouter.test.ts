import { CommonActions, StackActions, StackRouter } from "@react-navigation/native";
import { markBesides } from "app/core/navigation/openedBesides";
import { stackRouter } from "app/core/navigation/stackRouter";

const original = StackRouter({ initialRouteName: "Home" });
const router = { ...original, ...stackRouter(original) };
const options = { routeNames: ["Home", "Search", "Places"], routeParamList: {}, routeGetIdList: {} };

const walk = (...actions: Parameters<typeof original.getStateForAction>[1][]) =>
  actions.reduce((state, action) => {
    const next = router.getStateForAction(state, action, options);
    if (!next) throw new Error(`Nothing came of ${action.type}`);
    return router.getRehydratedState(next, options);
  }, original.getInitialState(options));

const toPlaces = [CommonActions.navigate("Search", { step: 1 }), CommonActions.navigate("Places")];

test("going to a screen that lies below goes back to it, with what it is told", () => {
  const { routes } = walk(...toPlaces, CommonActions.navigate("Search", { step: 2 }));
  expect(routes.map(({ name, params }) => [name, params])).toEqual([
    ["Home", undefined],
    ["Search", { step: 2 }],
  ]);
});

test.each([
  ["what takes its place", StackActions.replace("Home"), ["Home", "Search", "Home", "Places", "Search"]],
  ["what lies above it when it ends", CommonActions.goBack(), ["Home", "Search", "Places", "Search"]],
])("behind what a link has opened, %s leads back no further either", (_, step, opened) => {
  const linked = { name: "Places", key: "linked", ...markBesides() };
  const routes = [{ name: "Home" }, { name: "Search" }, linked, { name: "Places" }];
  const last = walk(
    CommonActions.reset({ index: 3, routes }),
    { ...step, source: linked.key },
    CommonActions.navigate("Search"),
  );
  expect(last.routes.map(({ name }) => name)).toEqual(opened);
});
