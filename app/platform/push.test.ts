import * as Notifications from "expo-notifications";
import { getInitialNotification } from "app/platform/push";

const data = { type: "UpcomingVisit" };

test.each([
  ["an iPhone", { trigger: { type: "push", payload: { aps: { alert: "Wizyta" }, ...data } }, content: { data: null } }],
  ["Android", { trigger: { type: "push", remoteMessage: { data } }, content: { data: null } }],
  ["Android's list of messages", { trigger: { type: "push", channelId: null }, content: { data } }],
])("what a message brings is read from %s", async (_, request) => {
  Object.assign(Notifications, {
    getLastNotificationResponseAsync: async () => ({ notification: { request } }),
    clearLastNotificationResponseAsync: async () => undefined,
  });
  expect((await getInitialNotification())?.data).toMatchObject(data);
});
