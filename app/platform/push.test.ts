import * as Notifications from "expo-notifications";
import { getInitialNotification } from "app/platform/push";

const data = { type: "UpcomingVisit" };

test.each([
  ["an iPhone", { trigger: { type: "push", payload: { aps: { alert: "Wizyta" }, ...data } }, content: { data: null } }],
  ["Android", { trigger: { type: "push", remoteMessage: { data } }, content: { data: null } }],
  ["Android's list of messages", { trigger: { type: "push", channelId: null }, content: { data } }],
])("what a message brings is read from %s, once", async (_, request) => {
  const unread = [{ notification: { request } }];
  Object.assign(Notifications, {
    getLastNotificationResponseAsync: async () => unread[0],
    clearLastNotificationResponseAsync: async () => unread.pop(),
  });
  expect((await getInitialNotification())?.data).toMatchObject(data);
  expect(await getInitialNotification()).toBeNull();
});
