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

test("what takes the place of what a link has opened leads back no further either", () => {
  const linked = { name: "Places", key: "linked", ...markBesides() };
  const routes = [{ name: "Home" }, { name: "Search" }, linked];
  const replace = { ...StackActions.replace("Places"), source: linked.key };
  const last = walk(CommonActions.reset({ index: 2, routes }), replace, CommonActions.navigate("Search"));
  expect(last.routes.map(({ name }) => name)).toEqual(["Home", "Search", "Places", "Search"]);
});

test("a reset to nothing leads to the first screen", () => {
  const { routes } = walk(...toPlaces, CommonActions.reset({ index: 0, routes: [] }));
  expect(routes.map(({ name }) => name)).toEqual(["Home"]);
});
