import { globSync, readFileSync } from "node:fs";
import { createContext, runInContext } from "node:vm";
import { Drawing } from "./Drawing.ts";
import { expoModules, nativeModules, nitroModules } from "./nativeModules.ts";

const ERROR = 3;

/**
 * Runs the phone's own bundle with no more around it than the phone's engine and shell give: what only a browser or
 * Node.js has isn't there.
 */
export const startPhone = (platform: "android" | "ios", backend: string) => {
  const drawing = new Drawing();
  const findModule = nativeModules(platform);
  const problems: string[] = [];
  const report = (problem: unknown) => problems.push(String((problem as Error)?.stack ?? problem));
  const guard =
    <Given extends unknown[]>(work: (...given: Given) => unknown) =>
    (...given: Given) => {
      try {
        return work(...given);
      } catch (problem) {
        return report(problem);
      }
    };
  const later = (work: () => void, milliseconds?: number) => Number(setTimeout(guard(work), milliseconds));
  const callable: Record<string, () => { runApplication: (name: string, given: object) => void }> = {};

  type Task = { work?: () => Task["work"] | undefined };
  const runTask = (task: Task) => {
    task.work = task.work?.();
    if (typeof task.work === "function") later(() => runTask(task));
  };
  const engine: Record<string, unknown> = {
    TextDecoder,
    TextEncoder,
    atob,
    btoa,
    HermesInternal: { hasPromise: () => true },
    setTimeout: later,
    clearTimeout,
    setInterval: (work: () => void, milliseconds: number) => Number(setInterval(guard(work), milliseconds)),
    clearInterval,
    requestAnimationFrame: (draw: (time: number) => void) => later(() => draw(performance.now()), 16),
    cancelAnimationFrame: clearTimeout,
    nativePerformanceNow: () => performance.now(),
    nativeLoggingHook: (text: string, level: number) => level >= ERROR && report(text),
    nativeRuntimeScheduler: {
      unstable_ImmediatePriority: 1,
      unstable_UserBlockingPriority: 2,
      unstable_NormalPriority: 3,
      unstable_LowPriority: 4,
      unstable_IdlePriority: 5,
      unstable_now: () => performance.now(),
      unstable_shouldYield: () => false,
      unstable_requestPaint: () => {},
      unstable_getCurrentPriorityLevel: () => 3,
      unstable_scheduleCallback: (_priority: number, work: Task["work"]) => {
        const task = { work };
        later(() => runTask(task));
        return task;
      },
      unstable_cancelCallback: (task: Task) => {
        task.work = undefined;
      },
    },
    nativeFabricUIManager: drawing.manager,
    __nativeComponentRegistry__hasComponent: () => true,
    __turboModuleProxy: findModule,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => findModule(String(name)) }),
    NitroModulesProxy: nitroModules(),
    expo: expoModules(backend),
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, find: (typeof callable)[string]) => {
      callable[name] = find;
    },
    RN$handleException: (problem: unknown) => Boolean(report(problem)),
  };
  engine.global = engine;
  engine.window = engine;
  const context = createContext(engine);
  const [bundle] = globSync(`dist/${platform}/**/*.js`);
  runInContext(readFileSync(bundle, "utf8"), context, { filename: bundle });
  callable.AppRegistry().runApplication("zel", { rootTag: 1, initialProps: {} });
  return { drawing, problems };
};
