import { setTimeout as wait } from "node:timers/promises";
import { demoAccounts } from "../../backend/data/demoAccounts.ts";
import { startBackend } from "../../backend/startBackend.ts";
import { type NeedsParams, screenParams } from "../screenParams.ts";
import type { Fiber } from "./Drawing.ts";
import { findMisheard } from "./findMisheard.ts";
import { startPhone } from "./startPhone.ts";

type Stack = { getState: () => { type: string; key: string; routeNames: string[] }; reset: (state: object) => void };
type Route = { name: string; params?: object };

const PATIENCE = 60_000;
/** What a screen takes to load from a backend on the same machine. */
const LOADING = 300;

const platform = process.argv[2] === "ios" ? "ios" : "android";
const { address } = await startBackend();
const { drawing, problems } = startPhone(platform, address);
process.on("unhandledRejection", (problem) => problems.push(String((problem as Error)?.stack ?? problem)));

const until = async <Answer>(look: () => Answer | undefined | false) => {
  for (const start = Date.now(); Date.now() - start < PATIENCE; await wait(50)) {
    const answer = look();
    if (answer) return answer;
  }
  const [screen] = drawing.views();
  throw new Error([...problems, `Stuck at: ${screen && drawing.textOf(screen[0])}`].join("\n"));
};
const press = (label: string) => until(() => drawing.press(label));

/** The open stacks, each within the one before, as the app hands them to its screens. */
const findStacks = () => {
  const stacks = new Map<string, Stack>();
  const [first] = drawing.views();
  let top: Fiber | undefined = first?.[0].fiber;
  while (top?.return) top = top.return;
  const waiting: (Fiber | undefined)[] = [top];
  while (waiting.length) {
    const fiber = waiting.pop();
    const { navigation, route } = (fiber?.memoizedProps ?? {}) as { navigation?: Stack; route?: object };
    const state = route && navigation?.getState();
    if (navigation && state?.type === "stack") stacks.set(state.key, navigation);
    if (fiber) waiting.push(fiber.sibling, fiber.child);
  }
  return [...stacks.values()];
};

const toRoute = ([name, ...inner]: string[], params?: object): Route => {
  if (!inner.length) return { name, params };
  const { name: screen, params: given } = toRoute(inner, params);
  return { name, params: { screen, params: given } };
};

const checkTexts = () => {
  for (const [view, parent] of drawing.views()) {
    if (view.name === "RCTRawText" && !parent?.name.includes("Text"))
      problems.push(`Not in a text: ${view.props.text}`);
  }
};

const faults: string[] = [];
const seen = new Set<string>();

const visit = async (path: string[]) => {
  const name = path[path.length - 1];
  if (seen.has(name)) return;
  seen.add(name);
  findStacks()[0].reset({ index: 0, routes: [toRoute(path, screenParams[name as NeedsParams])] });
  await wait(LOADING);
  checkTexts();
  problems.push(...findMisheard(drawing, platform));
  faults.push(...problems.splice(0).map((problem) => `${name}: ${problem}`));
  const stacks = findStacks();
  // A screen that fails takes the others with it.
  if (!stacks.length) finish();
  for (const route of stacks[path.length]?.getState().routeNames ?? []) await visit([...path, route]);
};

const finish = () => {
  console.log(faults.join("\n\n") || `${seen.size} screens of the ${platform} app are sound`);
  process.exit(faults.length ? 1 : 0);
};

await press("Zaloguj");
await press("Przejdź dalej");
drawing.type("Adres e-mail", demoAccounts.full.email);
drawing.type("Wprowadź hasło", demoAccounts.full.password);
await press("Zaloguj się");
await press("Rozpocznij");
await press("Później");
const routes = await until(
  () => findStacks()[0]?.getState().routeNames.includes("HomeMenu") && findStacks()[0].getState().routeNames,
);
for (const route of routes) await visit([route]);

finish();
