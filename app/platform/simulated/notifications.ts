import type { PushMessage } from "app/platform/pushMessage";
import { foreground } from "app/platform/simulated/foreground";
import { controlAddress } from "app/platform/simulated/localBackend";

type Listener = (message: PushMessage) => void;

const createEvent = () => {
  const listeners = new Set<Listener>();
  return {
    emit: (message: PushMessage) => {
      for (const listener of [...listeners]) listener(message);
    },
    listen: (listener: Listener) => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
};

export const foregroundMessages = createEvent();
/** Messages that the system itself shows, since the app isn't in front. */
export const systemNotifications = createEvent();
export const openedNotifications = createEvent();

export const listenToBackend = () => {
  new EventSource(controlAddress("push")).addEventListener("message", ({ data }: MessageEvent<string>) => {
    (foreground.isInFront() ? foregroundMessages : systemNotifications).emit({ data: JSON.parse(data) });
  });
};
