import { computed, makeObservable } from "mobx";
import { isHydrated, makePersistable } from "mobx-persist-store";
import { api } from "app/api/api";
import { setAnalyticsPerson } from "app/core/analytics";
import { protectedStorage } from "app/platform/protectedStorage";
import type { RootStore } from "app/RootStore";
import { NationalLogin } from "app/session/NationalLogin";

/**
 * The one session of the app, which every feature reads. Its work is told by topic, each a layer on the one before:
 * SessionState, SignIn, Registration, Profile, NationalLogin.
 */
export class AuthStore extends NationalLogin {
  constructor(rootStore: RootStore) {
    super(rootStore);
    makeObservable(this, { isStoreHydrated: computed });
    makePersistable(this, {
      name: "authStorePersist",
      properties: [
        "lastLogin",
        "lastUserId",
        "token",
        "refreshToken",
        "biometricToken",
        "isOnboardingDone",
        "isBiometricAllowed",
        "confirmApprovalsAgain",
      ],
      storage: protectedStorage,
    });
    api.setAuthStore(this);
    setAnalyticsPerson(this);
  }

  get isStoreHydrated() {
    return isHydrated(this);
  }
}
