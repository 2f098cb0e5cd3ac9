import { apiNoAuth } from "app/api/apiNoAuth";
import { asIs, post } from "app/api/calls";

type CheckVersionRequest = { currentUserVersion: string; platform: "android" };

export const checkVersionApi = {
  checkVersion: (request: CheckVersionRequest) =>
    post(apiNoAuth.mainClient, "/CheckVersion", request, asIs<{ forceUpdate?: boolean }>),
};
