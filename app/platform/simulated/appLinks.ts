import { launch } from "app/platform/simulated/launch";

type Listener = (event: { url: string }) => void;

const listeners = new Set<Listener>();

/** Links that open the app, in the shape in which a phone hands them out. */
export const appLinks = {
  getInitialURL: async () => launch.link,
  addEventListener: (_event: "url", listener: Listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  },
};

export const openAppWithLink = (url: string) => {
  for (const listener of [...listeners]) listener({ url });
};
