import { api } from "app/api/api";
import { asIs, post } from "app/api/calls";

type CheckVersionRequest = { currentUserVersion: string; platform: "android" };

export const checkVersionApi = {
  checkVersion: (request: CheckVersionRequest) =>
    post(api.mainClient, "/CheckVersion", request, asIs<{ forceUpdate?: boolean }>),
};
