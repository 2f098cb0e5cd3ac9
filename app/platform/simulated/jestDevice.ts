/** The device of the unit tests: a key store that holds what it is given, a quiet push service, a working network. */

import { configure } from "mobx";
import "app/platform/simulated/iPhoneWindows";

jest.mock("react-native-keychain", () => {
  const entries = new Map<string, { username: string; password: string }>();
  const keyOf = (options: string | { service?: string; server?: string } = {}) =>
    typeof options === "string" ? options : (options.server ?? options.service ?? "");
  const read = async (options?: string | object) => entries.get(keyOf(options)) ?? false;
  const drop = async (options?: string | object) => entries.delete(keyOf(options));
  return {
    ACCESSIBLE: {},
    ACCESS_CONTROL: {},
    STORAGE_TYPE: {},
    SECURITY_LEVEL: {},
    getAllGenericPasswordServices: async () => [],
    getAllInternetCredentialServers: async () => [],
    getGenericPassword: read,
    getInternetCredentials: read,
    hasGenericPassword: async (options?: object) => entries.has(keyOf(options)),
    hasInternetCredentials: async (options: string | object) => entries.has(keyOf(options)),
    resetGenericPassword: drop,
    resetInternetCredentials: drop,
    setGenericPassword: async (username: string, password: string, options?: object) =>
      Boolean(entries.set(keyOf(options), { username, password })),
    setInternetCredentials: async (server: string, username: string, password: string) =>
      Boolean(entries.set(server, { username, password })),
  };
});

jest.mock("expo-notifications", () => ({
  IosAuthorizationStatus: {},
  AndroidImportance: {},
  setNotificationChannelAsync: async () => null,
  setNotificationHandler: () => {},
  requestPermissionsAsync: async () => ({ granted: true }),
  getDevicePushTokenAsync: async () => ({ data: "push-token" }),
  getLastNotificationResponseAsync: async () => null,
  addNotificationReceivedListener: () => ({ remove: () => {} }),
  addNotificationResponseReceivedListener: () => ({ remove: () => {} }),
}));

jest.mock("expo-network", () => ({ getNetworkStateAsync: async () => ({ isConnected: true }) }));

jest.mock("react-native-mmkv", () => ({
  existsMMKV: () => false,
  createMMKV: () => {
    const entries = new Map<string, string>();
    return {
      set: (key: string, text: string) => entries.set(key, text),
      getString: (key: string) => entries.get(key),
      remove: (key: string) => entries.delete(key),
      getAllKeys: () => [...entries.keys()],
      clearAll: () => entries.clear(),
    };
  },
}));

// Tests let calls fail on purpose; faults in the code are written as errors.
console.debug = () => {};

// A change outside an action, as after an `await`, lets screens draw half of what belongs together.
configure({ enforceActions: "always" });
const loneChanges: Error[] = [];
const { warn } = console;
console.warn = (...words: unknown[]) => {
  if (String(words[0]).startsWith("[MobX]")) loneChanges.push(new Error(String(words[0])));
  else warn(...words);
};
afterEach(() => {
  const [first] = loneChanges.splice(0);
  if (first) throw first;
});

// A disk that keeps nothing.
jest.mock("react-native-blob-util", () => ({ fs: { dirs: {}, unlink: async () => undefined } }));

// What a test waits for may come late on a busy machine.
for (const name of ["@testing-library/react-native", "@testing-library/react-native/pure"]) {
  jest.doMock(name, () => {
    const library = jest.requireActual(name);
    library.configure({ asyncUtilTimeout: 30_000 });
    return library;
  });
}

// No screen reader waits for titles, which would go on after a test's end.
jest.mock("app/platform/readFromTitle", () => ({ readFromTitle: () => () => {} }));

jest.mock("react-native-safe-area-context", () => require("react-native-safe-area-context/jest/mock").default);

// Views that the device draws; a test looks at what they are given.
jest.mock("react-native-webview", () => ({ WebView: "WebView" }));
jest.mock("react-native-pdf", () => "Pdf");
jest.mock("react-native-modal-datetime-picker", () => "Clock");
jest.mock("react-native/Libraries/Modal/Modal", () => jest.requireActual("app/platform/simulated/Modal"));
jest.mock("@twilio/video-react-native-sdk", () => ({
  TwilioVideo: "VideoRoom",
  TwilioVideoLocalView: "OwnVideo",
  TwilioVideoParticipantView: "ParticipantVideo",
}));
jest.mock("react-native-maps", () => {
  const { createElement, useImperativeHandle, useState } = jest.requireActual<typeof import("react")>("react");
  const NativeMap = ({ ref, ...props }: { ref?: import("react").Ref<object> }) => {
    const [region, animateToRegion] = useState<object>();
    useImperativeHandle(ref, () => ({ animateToRegion }));
    return createElement("Map", { ...props, region });
  };
  /** Android shows a picture that it has taken of what stands in it. */
  const Marker = ({ ref, ...props }: { ref?: import("react").Ref<object>; children?: import("react").ReactNode }) => {
    const [picture, setPicture] = useState(props.children);
    useImperativeHandle(ref, () => ({ redraw: () => setPicture(props.children) }));
    return createElement("Marker", props, picture);
  };
  return { __esModule: true, default: NativeMap, Marker, PROVIDER_GOOGLE: "google" };
});

// The local backend's tokens lead to a simulated chat, here as in a browser.
jest.mock("app/platform/videoLibraries", () => jest.requireActual("app/platform/videoLibraries.web"));
