import { api } from "app/api/api";
import { post } from "app/api/calls";

export const notificationsApi = {
  sendFirebaseToken: (token: string) => post(api.proxyClient, "fcm/v1/deviceTokens", { token }),
};
