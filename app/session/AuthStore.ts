import { reaction, runInAction, when } from "mobx";
import { getPersistedStore, isHydrated, makePersistable, stopPersisting } from "mobx-persist-store";
import { api } from "app/api/api";
import { setAnalyticsPerson } from "app/core/analytics";
import { BaseStore } from "app/core/BaseStore";
import type { Person, Rights, UserRecord } from "app/core/entities/account";
import { type CreateAccountByGuestPath, Level } from "app/core/enums";
import { dropOldHandovers } from "app/core/handover";
import { backendNow } from "app/core/helpers/backendTime";
import { consoleDev } from "app/core/helpers/consoleDev";
import { decodeToken } from "app/core/helpers/decodeToken";
import { parseJson } from "app/core/helpers/json";
import { within } from "app/core/helpers/timing";
import { endStay } from "app/core/helpers/whileHere";
import type { BiometryType } from "app/platform/biometryTypes";
import { isWeb } from "app/platform/flags";
import { onReturnToTab, startAnew } from "app/platform/otherTabs";
import { protectedStorage } from "app/platform/protectedStorage";
import { MMKVStorage, storageOpened } from "app/platform/storage";
import type { SharedRoot } from "app/RootStore";
import type { LoginResponse } from "app/session/LoginResponse";
import { lastSignOut } from "app/session/lastSignOut";
import { Family } from "app/session/parts/Family";
import { NationalLogin } from "app/session/parts/NationalLogin";
import { Passwords } from "app/session/parts/Passwords";
import { Profile } from "app/session/parts/Profile";
import { Registration } from "app/session/parts/Registration";
import type { SessionPart } from "app/session/parts/SessionPart";
import { SignIn } from "app/session/parts/SignIn";
import { SignInShortcuts } from "app/session/parts/SignInShortcuts";
import { WayIn } from "app/session/parts/WayIn";
import type { UserStorage } from "app/session/userStorageApi";

/** For whom the browser's next start is: one of these, or the id of whoever is signed in. */
const VISITOR_KEY = "visitor";
const VISITORS = ["known", "new"] as const;
const MILLISECONDS_PER_SECOND = 1000;
/** Seconds before its expiry from which a token counts as expired. */
const TOKEN_SECONDS_MARGIN = 30;

const getExpiry = (token?: string) => decodeToken(token)?.exp ?? 0;

/** Milliseconds after which a patient is let in without. */
const LONGEST_WRITE = 2000;

/** Those of earlier versions knew no sign-out. */
const isOver = ({ token, knownSignOut = 0 }: Partial<AuthStore>) => Boolean(token) && knownSignOut < lastSignOut.get();

/** Who uses the app, and with what session. What can be done about it is told in its parts. */
export class AuthStore extends BaseStore {
  readonly #parts = new Map<unknown, SessionPart>();
  #stopTellingVisitor = () => {};
  /** The last time that the device was given something to keep. */
  #lastWrite = Promise.resolve();

  /** The account that has come of what `user` has collected. */
  registerUserId = 0;
  token = "";
  refreshToken = "";
  /** The last one before the session began. */
  knownSignOut = 0;
  /** The session has just begun, and the device is still writing it down. */
  isBeingKept = false;
  biometricToken = "";
  /** While a registration is being filled in, it collects what has been typed so far. */
  user: Person | null = null;
  /** Otherwise `user` holds only what the sign-in has brought, or lacks a child that has just joined the family. */
  isProfileKnown = false;
  userStorage: UserStorage | null = null;
  lastLogin = "";
  lastUserId: number | null = null;
  hasPhoneBiometricSupport = false;
  isBiometricAllowed = false;
  pinExists = false;
  biometryType?: BiometryType = undefined;
  isOnboardingDone = false;
  confirmApprovalsAgain = false;
  forgotPIN = false;
  isGuestAccount = false;
  isGuestToRegister = false;
  isGuestToLogin = false;
  createAccountByGuestPath: CreateAccountByGuestPath | null = null;
  isUserDataPackageReady = false;
  userInitiatedLogout = false;
  shouldSecurelyLogOut = false;
  /** The device has said whether a PIN and a sensor are there; the first sign-in screen depends on it. */
  areSignInShortcutsKnown = false;

  get wayIn() {
    return this.#getPart(WayIn);
  }

  get signIn() {
    return this.#getPart(SignIn);
  }

  get shortcuts() {
    return this.#getPart(SignInShortcuts);
  }

  get nationalLogin() {
    return this.#getPart(NationalLogin);
  }

  get registration() {
    return this.#getPart(Registration);
  }

  get passwords() {
    return this.#getPart(Passwords);
  }

  get profile() {
    return this.#getPart(Profile);
  }

  get family() {
    return this.#getPart(Family);
  }

  /** Each is built when it is first asked for, as the first screen needs none. */
  #getPart<Part extends SessionPart>(Type: new (rootStore: SharedRoot) => Part) {
    const part = this.#parts.get(Type) ?? new Type(this.rootStore).build();
    this.#parts.set(Type, part);
    return part as Part;
  }

  protected onBuilt() {
    // Other tabs may read a new session only when it is there.
    const tellTabs = () => {
      if (isWeb && this.token) MMKVStorage.set(VISITOR_KEY, String(this.lastUserId));
    };
    const keep = (name: string, text: string) => {
      const write = protectedStorage.setItem(name, text).then(tellTabs);
      this.#lastWrite = write.catch((error) => consoleDev("Keep the session", error));
      return this.#lastWrite;
    };
    makePersistable(
      this,
      {
        name: "authStorePersist",
        properties: [
          "lastLogin",
          "lastUserId",
          "token",
          "refreshToken",
          "knownSignOut",
          "biometricToken",
          "isOnboardingDone",
          "isBiometricAllowed",
          "confirmApprovalsAgain",
        ],
        storage: {
          ...protectedStorage,
          getItem: async (name: string) => {
            // A new installation first clears what the phone has kept of an earlier one.
            await storageOpened;
            const text = await protectedStorage.getItem(name);
            const kept = parseJson(text ?? "") as Partial<AuthStore> | undefined;
            if (!kept || !isOver(kept)) return text;
            const rest = JSON.stringify({ ...kept, token: "", refreshToken: "" });
            keep(name, rest);
            return rest;
          },
          setItem: keep,
        },
      },
      // What couldn't be read must not be lost for good.
      { fireImmediately: false },
    );
    if (isWeb) {
      this.#stopTellingVisitor = reaction(
        () => this.visitor,
        (visitor) => MMKVStorage.set(VISITOR_KEY, visitor ?? ""),
      );
    }
    api.setAuthStore(this);
    setAnalyticsPerson(this);
    onReturnToTab(() => this.followOtherTabs());
  }

  onAppWillGoToForeground() {
    // What a basic account lacks may have come meanwhile, at the reception or in another tab.
    const isExtendable = this.isProfileKnown && this.allUsers.some(({ id }) => !this.isFull(false, id));
    if (this.token && isExtendable) this.profile.getUserData(false);
  }

  /** All tabs of a browser share one session. Another may have ended it, or begun the next one. */
  private async followOtherTabs() {
    // They may have news while this tab is still reading the session.
    await when(() => this.isStoreHydrated);
    const person = Number(MMKVStorage.getString(VISITOR_KEY));
    const isElsewhere = person > 0 && !(this.token && person === this.lastUserId);
    if (!isElsewhere && !isOver(this)) return;
    // Nothing of what this tab holds may get into the next session.
    this.#stopTellingVisitor();
    stopPersisting(this);
    this.endSession();
    startAnew();
  }

  get isStoreHydrated() {
    return isHydrated(this);
  }

  get initialRouteName() {
    if (this.hasPhoneBiometricSupport && this.isBiometricAllowed) return "BiometricLogin";
    return this.pinExists ? "QuickLogin" : "Login";
  }

  /** Whether the patient, or a child, has proved who they are. */
  isFull(untilKnown: boolean, userId = this.user?.id) {
    const { level } = this.rightsOf(userId, {});
    return level ? level === Level.FULL : untilKnown;
  }

  /** Those of the patient or a child; before the profile tells them, `untilKnown`. */
  rightsOf(userId: number | undefined, untilKnown: Rights): Rights {
    const record: UserRecord | undefined = this.areRightsKnown ? this.findUser(userId) : undefined;
    return record ?? untilKnown;
  }

  /** The profile has come, be it outdated by now. */
  get areRightsKnown() {
    return this.user?.linkedAccounts !== undefined;
  }

  get allUsers() {
    return this.user ? [this.user, ...(this.user.linkedAccounts ?? [])] : [];
  }

  findUser(userId?: number) {
    return this.allUsers.find(({ id }) => id === userId);
  }

  /** The profile has come, or can't be had now. */
  get isProfileSettled() {
    return this.isProfileKnown || this.isUserDataPackageReady;
  }

  /** It couldn't be had, and is asked for again. */
  get isProfileMissing() {
    return this.isUserDataPackageReady && !this.isProfileKnown;
  }

  /** Past the sign-in, as a patient or as a guest. */
  get isInside() {
    return (this.token !== "" && !this.isBeingKept) || this.isGuestAccount;
  }

  /**
   * For whom the first screen is. A browser tells it at once, while reading the session takes its time; nobody who is
   * signed in must see a sign-in form flash by, so there is no visitor then.
   */
  get visitor(): (typeof VISITORS)[number] | undefined {
    if (!this.isStoreHydrated) {
      const kept = isWeb && MMKVStorage.getString(VISITOR_KEY);
      return VISITORS.find((visitor) => visitor === kept);
    }
    if (this.token) return undefined;
    return this.lastLogin ? "known" : "new";
  }

  hasTokenExpired(token?: string) {
    return getExpiry(token) - TOKEN_SECONDS_MARGIN <= backendNow().getTime() / MILLISECONDS_PER_SECOND;
  }

  isTokenValid(token?: string) {
    const issuedAt = decodeToken(token)?.iat ?? 0;
    // One from the future shows that the device's clock has been set since: the next one tells the time anew.
    const isFromPast = issuedAt - TOKEN_SECONDS_MARGIN < backendNow().getTime() / MILLISECONDS_PER_SECOND;
    return isFromPast && !this.hasTokenExpired(token);
  }

  getFromAsyncStorage() {
    this.setUser({ email: this.lastLogin, id: this.lastUserId ?? undefined });
    this.shortcuts.checkIfPinExists(this.lastLogin);
    if (isWeb) dropOldHandovers();
    this.rootStore.onAppStarted();
  }

  storeSession({ accessToken, refreshToken, biometricToken, email, userId }: LoginResponse) {
    // What a registration has collected, its password above all, has served its purpose.
    this.clearUser();
    this.token = accessToken;
    this.refreshToken = refreshToken;
    this.knownSignOut = lastSignOut.get();
    this.biometricToken = biometricToken;
    this.setLastLogin(email);
    this.setLastUserId(userId);
    this.waitUntilKept();
  }

  /** Whoever reloads the page as soon as they are inside stays there. A device that keeps nothing lets them in, too. */
  private async waitUntilKept() {
    this.isBeingKept = true;
    await this.#untilKept();
    runInAction(() => {
      this.isBeingKept = false;
    });
  }

  /** Or until it is clear that it won't be. */
  async #untilKept() {
    // What changes together is written as soon as all of it has changed.
    await Promise.resolve();
    await within(LONGEST_WRITE, this.#lastWrite);
  }

  /** A renewed session of the same user. */
  updateUserAccount(accessToken = "", refreshToken = "") {
    this.setGuestAccount(false);
    this.setUser({ email: this.lastLogin, id: this.lastUserId ?? undefined });
    this.token = accessToken;
    this.refreshToken = refreshToken;
    return this.#untilKept();
  }

  /** All tabs of a browser share one session. One that was left open may hold what another has long renewed. */
  async takeNewerSession() {
    const kept = await getPersistedStore<AuthStore>(this);
    const isOurs = this.token !== "" && kept?.lastUserId === this.lastUserId;
    // What the device wouldn't keep is newer than what it has.
    const isNewer = getExpiry(kept?.token) > getExpiry(this.token);
    if (!isOurs || !isNewer) return false;
    runInAction(() => {
      this.knownSignOut = kept.knownSignOut ?? 0;
      this.updateUserAccount(kept.token, kept.refreshToken);
    });
    return true;
  }

  logout(isSecure = false) {
    if (this.token) lastSignOut.renew();
    this.endSession(isSecure);
  }

  private endSession(isSecure = false) {
    this.shouldSecurelyLogOut = isSecure && this.token !== "";
    // Guests stay where they are, and so does whoever is just signing in.
    if (this.token) {
      endStay();
      this.rootStore.stores.appStore.endLoading();
    }
    api.cancelPendingRequests();
    this.token = "";
    this.refreshToken = "";
    this.rootStore.resetStores();
    this.clearUser();
    this.userStorage = null;
    this.isUserDataPackageReady = false;
    this.userInitiatedLogout = true;
  }

  /** Run when somebody else signs in on the device: they start without the last user's PIN, fingerprint and cards. */
  async deleteCurrentUserData(login: string) {
    try {
      this.clearUser();
      this.forgetPerson();
      await this.shortcuts.removePin();
      runInAction(() => {
        this.setLastLogin(login);
        this.setLastUserId(null);
        this.token = "";
      });
      // The address may have been another's before.
      await this.shortcuts.removePin();
    } catch (error) {
      consoleDev("Delete current user data", error);
    }
  }

  /** Clears what outlives a logout, for the same person's next sign-in. */
  forgetPerson() {
    this.rootStore.forgetPerson();
    this.isBiometricAllowed = false;
    this.forgotPIN = false;
    this.isOnboardingDone = false;
    this.refreshToken = "";
    this.biometricToken = "";
  }

  setUser(patch: Partial<UserRecord>) {
    this.user = { ...this.user, ...patch };
  }

  clearUser() {
    this.user = null;
    this.isProfileKnown = false;
    this.registerUserId = 0;
  }

  /** A profile as the backend has it. The address of the sign-in stays known where it names none. */
  setProfile(profile: UserRecord) {
    const email = profile.email || this.lastLogin;
    this.setUser({ ...profile, email, linkedAccounts: profile.linkedAccounts ?? [] });
    this.isProfileKnown = true;
  }

  setUserApprovals(answers: UserRecord["consentTypes"] = []) {
    const choices = new Map(answers.map(({ id, agree }) => [id, agree]));
    this.setUser({
      consentTypes: this.user?.consentTypes?.map((consent) => ({
        ...consent,
        agree: choices.get(consent.id) ?? Boolean(consent.agree),
      })),
    });
  }

  setGuestAccount(isGuest: boolean, toRegister = false, toLogin = false) {
    if (toRegister) this.isGuestToRegister = true;
    if (toLogin) this.isGuestToLogin = true;
    this.isGuestAccount = isGuest;
  }

  setLastLogin(email: string) {
    this.setUser({ email });
    this.lastLogin = email;
  }

  setLastUserId(id: number | null) {
    this.setUser({ id: id ?? undefined });
    this.lastUserId = id;
  }

  setShouldSecurelyLogOut(value: boolean) {
    this.shouldSecurelyLogOut = value;
  }

  setConfirmApprovalsAgain(value: boolean) {
    this.confirmApprovalsAgain = value;
  }

  setUserDataPackageReady(value: boolean) {
    this.isUserDataPackageReady = value;
  }

  setIsGuestToRegister(value: boolean) {
    this.isGuestToRegister = value;
  }

  setIsGuestToLogin(value: boolean) {
    this.isGuestToLogin = value;
  }

  setUserStorage(storage: UserStorage) {
    this.userStorage = storage;
  }

  setSignInShortcutsKnown() {
    this.areSignInShortcutsKnown = true;
  }

  setRegisterUserId(id: number) {
    this.registerUserId = id;
  }

  /** Ends once the device has kept it, as a reload would lead back to the onboarding. */
  setIsOnboardingDone(value: boolean) {
    this.isOnboardingDone = value;
    return this.#untilKept();
  }

  setIsBiometricAllowed(value: boolean) {
    this.isBiometricAllowed = value;
  }

  setHasPhoneBiometricSupport(value: boolean) {
    this.hasPhoneBiometricSupport = value;
  }

  setBiometryType(type?: BiometryType) {
    this.biometryType = type;
  }

  setUserInitiatedLogout(value: boolean) {
    this.userInitiatedLogout = value;
  }

  setPinExists(value: boolean) {
    this.pinExists = value;
  }

  setForgotPIN(value: boolean) {
    this.forgotPIN = value;
  }

  setCreateAccountByGuestPath(path: CreateAccountByGuestPath | null) {
    this.createAccountByGuestPath = path;
  }
}
