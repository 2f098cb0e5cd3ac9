import * as Notifications from "expo-notifications";
import { getInitialNotification, getPushToken } from "app/platform/push";

jest.mock("app/platform/flags", () => ({ isIOS: true }));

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

test("a message whose texts stand only in what the system shows brings them, too", async () => {
  const content = { title: "Wizyta jutro", body: "Przyjdź o 9:00", data };
  const read = async (own: object) => {
    const request = { trigger: { type: "push", remoteMessage: { data: own } }, content };
    Object.assign(Notifications, { getLastNotificationResponseAsync: async () => ({ notification: { request } }) });
    return (await getInitialNotification())?.data;
  };
  expect(await read({})).toMatchObject({ title: "Wizyta jutro", description: "Przyjdź o 9:00" });
  expect(await read({ title: "Jutro" })).toMatchObject({ title: "Jutro", description: "Przyjdź o 9:00" });
});

test("an iPhone is reached through Firebase, not by Apple's own token", async () => {
  Object.assign(Notifications, { getDevicePushTokenAsync: async () => ({ data: "a1b2" }) });
  Object.assign(globalThis.expo.modules, {
    RegistrationToken: { exchangeDeviceToken: async (deviceToken: string) => `firebase-of-${deviceToken}` },
  });
  expect(await getPushToken()).toBe("firebase-of-a1b2");
});
