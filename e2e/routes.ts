import type { Page } from "@playwright/test";

type State = { type: string; key: string; routeNames: string[] };
type Navigation = { getState: () => State; reset: (state: object) => void };
type Fiber = { memoizedProps?: { navigation?: Navigation; route?: object }; child?: Fiber; sibling?: Fiber };

/** The open stacks, each within the one before, as the app hands them to its screens: few have an address. */
const findStacks = (page: Page) =>
  page.evaluateHandle(() => {
    const root = document.getElementById("app") as unknown as Record<string, { stateNode: { current: Fiber } }>;
    const key = Object.keys(root).find((member) => member.startsWith("__reactContainer$")) ?? "";
    const stacks = new Map<string, Navigation>();
    const waiting: (Fiber | undefined)[] = [root[key].stateNode.current];
    while (waiting.length) {
      const fiber = waiting.pop();
      const { navigation, route } = fiber?.memoizedProps ?? {};
      const state = route && navigation?.getState();
      if (navigation && state?.type === "stack") stacks.set(state.key, navigation);
      if (fiber) waiting.push(fiber.sibling, fiber.child);
    }
    return [...stacks.values()];
  });

const toRoute = ([name, ...inner]: string[], params?: object): { name: string; params?: object } => {
  if (!inner.length) return { name, params };
  const { name: screen, params: given } = toRoute(inner, params);
  return { name, params: { screen, params: given } };
};

/** Leaves only this route open; `path` names it after the stacks that hold it. */
export const openRoute = async (page: Page, path: string[], params?: object) =>
  (await findStacks(page)).evaluate(
    async ([outermost], route) => {
      outermost.reset({ index: 0, routes: [route] });
      for (const _ of ["drawn", "painted"]) await new Promise(requestAnimationFrame);
    },
    toRoute(path, params),
  );

/** The routes of the stack that is open under `path`, unless a screen is. */
export const getRoutes = async (page: Page, path: string[]): Promise<string[] | undefined> =>
  (await findStacks(page)).evaluate((stacks, depth) => stacks[depth]?.getState().routeNames, path.length);
