import { randomUUID } from "node:crypto";
import { readFileSync } from "node:fs";

/** What stands in for a part of the phone. What isn't listed can be called all the same, and answers nothing. */
type Parts = Record<string, Record<string, unknown>>;
type Platform = "android" | "ios";

const WINDOW = { width: 375, height: 812, scale: 1, fontScale: 1, densityDpi: 160 };
const VERSION = { major: 0, minor: 0, patch: 0 };

/** Asked for only by whoever develops, on the phone itself. */
const ABSENT = ["ExpoGo", "EXDevLauncher"];

class NativePart {
  getConstants() {
    return {};
  }
  addListener() {
    return { remove: () => {} };
  }
  removeListener() {}
  removeAllListeners() {}
}

const withAnythingElse = (part: object, answer: unknown) =>
  new Proxy(part, {
    get: (known, name) =>
      name in known || typeof name === "symbol" || name === "then" ? Reflect.get(known, name) : () => answer,
  });

const findAmong = (parts: Parts, answer?: unknown) => {
  const made = new Map<string, object>();
  return (name: string) => {
    if (ABSENT.includes(name)) return undefined;
    const part = made.get(name) ?? withAnythingElse(Object.assign(new NativePart(), parts[name]), answer);
    made.set(name, part);
    return part;
  };
};

const readVersion = (library: string) =>
  JSON.parse(readFileSync(`node_modules/${library}/package.json`, "utf8")).version;

/** React Native's own default for each switch that a phone could set. */
const featureFlags = () => {
  const source = readFileSync("node_modules/react-native/src/private/featureflags/ReactNativeFeatureFlags.js", "utf8");
  const flags = source.matchAll(/createNativeFlagGetter\('(\w+)', ([^)]+)\)/g);
  return Object.fromEntries([...flags].map(([, name, value]) => [name, () => JSON.parse(value)]));
};

const keyStore = () => {
  const entries = new Map<string, object>();
  return {
    getAllGenericPasswordServices: async () => [...entries.keys()],
    getAllInternetCredentialServers: async () => [],
    getInternetCredentialsForServer: async () => false,
    getGenericPasswordForOptions: async ({ service }: { service: string }) => entries.get(service) ?? false,
    setGenericPasswordForOptions: async ({ service }: { service: string }, username: string, password: string) =>
      Boolean(entries.set(service, { username, password })),
    resetGenericPasswordForOptions: async ({ service }: { service: string }) => entries.delete(service),
  };
};

export const nativeModules = (platform: Platform) =>
  findAmong({
    AccessibilityInfo: {
      isReduceMotionEnabled: (tell: (isOn: boolean) => void) => tell(true),
      isTouchExplorationEnabled: (tell: (isOn: boolean) => void) => tell(false),
    },
    AppState: { getConstants: () => ({ initialAppState: "active" }) },
    DeviceInfo: {
      getConstants: () => ({
        Dimensions:
          platform === "ios"
            ? { window: WINDOW, screen: WINDOW }
            : { windowPhysicalPixels: WINDOW, screenPhysicalPixels: WINDOW },
      }),
    },
    IntentAndroid: { getInitialURL: async () => null },
    LinkingManager: { getInitialURL: async () => null },
    NativeMicrotasksCxx: { queueMicrotask },
    NativeReactNativeFeatureFlagsCxx: featureFlags(),
    PlatformConstants: {
      getConstants: () => ({ reactNativeVersion: VERSION, Version: 36, osVersion: "26.0", interfaceIdiom: "phone" }),
    },
    RNCSafeAreaContext: {
      getConstants: () => ({
        initialWindowMetrics: {
          insets: { top: 24, right: 0, bottom: 24, left: 0 },
          frame: { x: 0, y: 0, width: WINDOW.width, height: WINDOW.height },
        },
      }),
    },
    RNKeychainManager: keyStore(),
  });

export const nitroModules = () => {
  const disk = () => {
    const entries = new Map<string, string>();
    return withAnythingElse(
      {
        set: (key: string, text: string) => entries.set(key, text),
        getString: (key: string) => entries.get(key),
        remove: (key: string) => entries.delete(key),
        getAllKeys: () => [...entries.keys()],
        clearAll: () => entries.clear(),
      },
      undefined,
    );
  };
  return {
    version: readVersion("react-native-nitro-modules"),
    createHybridObject: () => withAnythingElse({ createMMKV: disk, existsMMKV: () => false }, undefined),
  };
};

class NativeResponse extends NativePart {
  answer?: Response;
  get status() {
    return this.answer?.status;
  }
  get _rawHeaders() {
    return [...(this.answer?.headers ?? [])];
  }
  text = () => this.answer?.text();
  arrayBuffer = () => this.answer?.arrayBuffer();
}

type Request = { method: string; headers: [string, string][] };

/** Expo's part of the phone, with a network that leads to the local backend alone. */
export const expoModules = (backend: string) => {
  class NativeRequest extends NativePart {
    readonly #response: NativeResponse;
    constructor(response: NativeResponse) {
      super();
      this.#response = response;
    }
    async start(address: string, { method, headers }: Request, body: Uint8Array<ArrayBuffer> | null) {
      const { pathname, search } = new URL(address);
      // The app's headers come from another realm.
      const sent = headers.map(([name, value]): [string, string] => [name, value]);
      this.#response.answer = await fetch(backend + pathname + search, { method, headers: sent, body });
    }
    cancel() {}
  }
  const find = findAmong(
    {
      ExpoFetchModule: { NativeRequest, NativeResponse },
      ExpoLocalization: { getLocales: () => [{ languageTag: "pl-PL", textDirection: "ltr" }] },
      ExpoNetwork: { getNetworkStateAsync: async () => ({ isConnected: true }) },
      ExpoNotificationsEmitter: { getLastNotificationResponse: () => null },
    },
    Promise.resolve({}),
  );
  return {
    EventEmitter: NativePart,
    NativeModule: NativePart,
    SharedObject: NativePart,
    SharedRef: NativePart,
    uuidv4: randomUUID,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    modules: new Proxy({}, { get: (_, name) => find(String(name)) }),
  };
};
