import { getTabId } from "app/platform/browser/getTabId";
import { tabStorage } from "app/platform/browser/tabStorage";
import { LONGEST_LOAN } from "app/platform/longestLoan";
import type { ShownApp, ShownPage } from "app/platform/pageTypes";
import { MMKVStorage } from "app/platform/storage";

/** What the browser keeps with each entry, even if the page is loaded anew. */
type Stamp = {
  /** Counts up from one entry to the next. Those of a page that was loaded later are higher. */
  place: number;
  /** The first entry that the same load can show. Below it the browser leaves the page. */
  first: number;
  person: string;
  /** Nobody had touched the page when it was added. */
  isUntouched?: boolean;
  /** From here the tab was lent to somebody else's page, to which "forward" leads again. */
  isExit?: boolean;
  /** When it was lent to the page that has led here, in milliseconds. */
  lentAt?: number;
};

type Visit = Stamp & { address: number; tab: string };

/**
 * The last page that a tab has shown. In the tab's own store, as a duplicate of the tab has the same id, and in the one
 * of all tabs: Firefox gives a page that it has kept back with the tab's store as it was then.
 */
const VISIT_KEY = "visit";

/** When the tab was last lent to somebody else's page, in milliseconds; 0 if the app was left in any other way. */
const LOAN_KEY = "lent";

/** In milliseconds. Nobody tells when a step within a frame has ended, unless it leads on to another page. */
const FRAME_STEP = 100;
const endFrameStep = () =>
  new Promise<unknown>((resolve) => {
    window.addEventListener("popstate", resolve, { once: true });
    setTimeout(resolve, FRAME_STEP);
  });

const getAddress = () => window.location.pathname + window.location.search;

/** Only tells addresses apart. One may hold the key to a new password, which nobody must find in the browser's store. */
const getDigest = (address: string) =>
  [...address].reduce((digest, letter) => Math.imul(digest, 31) + letter.charCodeAt(0), 0);

/** The one that is seen. */
const getTop = (app: ShownApp) => app.getPages().slice(-1)[0] as ShownPage | undefined;

const readStamp = () => {
  const state: Partial<Stamp> | null = window.history.state;
  return state?.place ? (state as Stamp) : undefined;
};

/** What the tab showed before it came here, and on which side of this entry that lies. */
const readLastVisit = () => {
  const visit: Visit | null = JSON.parse(tabStorage.getString(VISIT_KEY) ?? "null");
  const place = readStamp()?.place;
  return visit?.tab === getTabId() && place ? { ...visit, way: Math.sign(place - visit.place) } : undefined;
};

/**
 * The only one who moves through the browser's history and hears of its buttons. A browser doesn't ask: it has moved by
 * the time that the page learns of a press. So each press is first answered by the app, and then the browser is led to
 * the entry of what the app shows. Every page has one entry, in the order in which they lie on each other, and a spare
 * one above it for the press that closes what lies over the page.
 */
class BrowserHistory {
  #app?: ShownApp;
  /** The entries of the pages by their keys. */
  #places = new Map<string, number>();
  /** The last page's second entry. Whoever is on it may stay, even if nothing is open any more. */
  #spare?: { key: string; place: number };
  /** Those who want to deal with the back button, the last one first. */
  #handlers: (() => boolean)[] = [];
  /**
   * Where the browser is, or will be after the last step that it was asked for. When it arrives anywhere else, somebody
   * has pressed a button. Unknown while the tab shows another page or a frame's entries.
   */
  #goal?: number = this.#place;
  /**
   * Since the browser has last moved. What a page adds to the history untouched is passed by by the browsers' back
   * buttons, in Chrome together with the whole portal.
   */
  #isTouched = false;
  #lastVisit = readLastVisit();
  #lentAt = Number(tabStorage.getString(LOAN_KEY) ?? 0);
  /** The place of the last exit, until somebody else's page has taken the tab. */
  #unusedExit?: number;
  /** What the store of all tabs held when the page was left. */
  #visitBefore?: string;

  constructor() {
    const noteTouch = () => {
      this.#isTouched = true;
    };
    window.addEventListener("pointerdown", noteTouch, true);
    window.addEventListener("keydown", noteTouch, true);
    window.addEventListener("popstate", () => this.#arrive());
    window.addEventListener("pagehide", () => {
      this.#goal = undefined;
      this.#unusedExit = undefined;
      this.#visitBefore = MMKVStorage.getString(VISIT_KEY);
      tabStorage.set(LOAN_KEY, String(readStamp()?.isExit ? Date.now() : 0));
    });
    window.addEventListener("pageshow", ({ persisted }) => {
      if (!persisted) return;
      // The browser has kept the page as it was, while the tab has shown others. The session may have ended meanwhile.
      // Where the tab's own store knows of no other page, it may be an old one.
      const visit = MMKVStorage.getString(VISIT_KEY);
      if (visit && visit !== this.#visitBefore && !readLastVisit()?.way) tabStorage.set(VISIT_KEY, visit);
      this.#lastVisit = readLastVisit();
      this.#goal = this.#place;
      this.#isTouched = false;
      setTimeout(() => this.#settle());
    });
  }

  /** Whose page the current entry was; nobody's if the app hasn't shown it yet. */
  get person() {
    return readStamp()?.person;
  }

  /** Whether a page to which the app had lent the tab has led here. Anybody can send a link to the same address. */
  get isReturn() {
    return Date.now() - (readStamp()?.lentAt ?? this.#lentAt) < LONGEST_LOAN;
  }

  /** Before somebody else's page takes the tab. */
  lendTab() {
    window.history.replaceState({ ...window.history.state, isExit: true }, "");
    this.#unusedExit = this.#place;
  }

  /** To be called whenever the app shows something else. */
  follow(app: ShownApp) {
    if (app !== this.#app) this.#connect(app);
    this.#settle();
  }

  /**
   * Until the returned function runs, presses on the back button come here and leave the page where it is, unless the
   * answer is false.
   */
  onBackPress(handler: () => boolean) {
    this.#handlers.unshift(handler);
    this.#settle();
    return () => {
      this.#handlers.splice(this.#handlers.indexOf(handler), 1);
    };
  }

  /** The next load finds everything as the last page has left it. */
  reload() {
    this.#goal = undefined;
    window.location.reload();
  }

  /**
   * A frame that is gone may have left entries of its own, on which all steps back would end one by one. They are passed
   * by in one go: where Safari stops on one of them, it tells a wrong place after the next step.
   */
  async leaveFrame(lengthBefore: number) {
    if (window.history.length === lengthBefore) return;
    this.#goal = undefined;
    // The frame has to get out of the page first, or it would take the step itself.
    await endFrameStep();
    const start = this.#place;
    const steps = start - this.#getPlace(this.#app && getTop(this.#app));
    const entries = window.history.length - lengthBefore;
    // Whoever has gone back within the frame has fewer of them behind.
    const way = Math.min(steps + entries, start - (readStamp()?.first ?? 0));
    if (way > 0) {
      window.history.go(-way);
      await endFrameStep();
      // Safari has stopped on one of them before, for the patient.
      if (this.#place === start && steps > 0) {
        window.history.go(1);
        await endFrameStep();
      }
    }
    this.#goal = this.#place;
    this.#settle();
  }

  get #place() {
    return readStamp()?.place ?? 0;
  }

  #connect(app: ShownApp) {
    this.#app = app;
    this.#places.clear();
    if (!readStamp()) {
      const start = Date.now();
      const stamp: Stamp = { place: start, first: start, person: app.getPerson(), lentAt: this.#lentAt };
      window.history.replaceState(stamp, "");
      this.#goal = start;
    }
    const pages = app.getPages();
    if (pages.length < 2) return;
    // Only a page that its address has opened lies where the browser is. Home may be below the portal's first entry.
    this.#places.set(pages[pages.length - 1].key, this.#place);
    if (this.#place === readStamp()?.first) this.#places.set(pages[0].key, this.#place - 1);
  }

  #arrive() {
    if (this.#goal === undefined) return;
    const way = Math.sign(this.#place - this.#goal);
    this.#goal = this.#place;
    this.#isTouched = false;
    const top = this.#app && getTop(this.#app);
    if (way === 0) this.#settle();
    else if (this.#app && top) this.#answerPress(this.#app, top, way);
  }

  #answerPress(app: ShownApp, top: ShownPage, way: number) {
    if ((way < 0 && this.#handlers.some((handle) => handle())) || this.#turnTo(app)) {
      // By then the app shows what is still open.
      setTimeout(() => this.#settle());
      return;
    }
    // What is gone is passed by, out of the portal if need be.
    if (way > 0) {
      // Nothing may come after it. Then it stands for the page that is still shown.
      this.#replace(top);
      if (this.#place === this.#unusedExit) window.history.replaceState(this.#stamp(this.#place), "");
      this.#spare = readStamp()?.isExit ? undefined : { key: top.key, place: this.#place };
    }
    // Whoever leaves the portal by it comes back to this entry.
    this.#keepVisit(top);
    window.history.go(way);
  }

  /** Shows the page of the entry to which the browser has moved. False if nobody would see a change. */
  #turnTo(app: ShownApp) {
    const place = this.#place;
    const address = getAddress();
    const pages = app.getPages();
    const level = Math.max(
      pages.findLastIndex((page) => this.#getPlace(page) <= place),
      0,
    );
    const isOpen = this.#places.get(pages[level].key) === place || pages[level].address === address;
    if (!isOpen && getTop(app)?.address === address) return false;
    const isReopened = !isOpen && this.person === app.getPerson() && app.canReopen(address);
    // On the first entry the first page is at home.
    if (!isOpen && !isReopened && place !== readStamp()?.first) return false;
    for (let left = pages.length; left > level + 1; ) {
      app.goBack();
      const rest = app.getPages().length;
      // It asks first, or wants to stay.
      if (rest >= left) return true;
      left = rest;
    }
    if (isReopened) {
      app.reopen(address);
      this.#places.set(getTop(app)?.key ?? "", place);
    }
    return isReopened || pages.length > level + 1;
  }

  #getPlace(page?: ShownPage) {
    return this.#places.get(page?.key ?? "") ?? readStamp()?.first ?? 0;
  }

  /** Leads the browser to what the app shows, and brings the entries up to date. */
  #settle(): void {
    const pages = this.#app?.getPages() ?? [];
    const place = this.#place;
    if (pages.length === 0 || place !== this.#goal) return;
    const last = pages.findLastIndex(({ key }, index) => index === 0 || this.#places.has(key));
    const page = pages[last];
    const next = pages[last + 1];
    if (next) {
      const below = this.#getPlace(page);
      // What comes in the place of other pages takes over their first entry.
      const goal = place > below ? below + 1 : below;
      if (place !== goal) {
        this.#go(goal);
        return;
      }
      if (place === below) this.#add(next);
      else this.#replace(next);
      this.#places.set(next.key, below + 1);
      this.#spare = undefined;
      this.#settle();
      return;
    }
    const own = Math.max(this.#getPlace(page), readStamp()?.first ?? 0);
    this.#places.set(page.key, own);
    const isAsked = this.#handlers.length > 0;
    const spare = this.#spare?.key === page.key ? this.#spare.place : own;
    const goal = isAsked || place === spare ? spare : own;
    if (place !== goal) {
      this.#go(goal);
      return;
    }
    this.#replace(page);
    // The browsers' back buttons would pass by this entry, and by what lies below it.
    if (this.#isTouched && readStamp()?.isUntouched) {
      this.#add(page);
      this.#places.set(page.key, this.#place);
      this.#settle();
      return;
    }
    if (isAsked && spare === own && this.#isTouched) {
      this.#add(page);
      this.#spare = { key: page.key, place: own + 1 };
    }
    this.#goFurther(page);
  }

  #go(goal: number) {
    window.history.go(goal - this.#place);
    this.#goal = goal;
  }

  #stamp(place: number): Stamp {
    return { place, first: readStamp()?.first ?? place, person: this.#app?.getPerson() ?? "" };
  }

  #add({ address }: ShownPage) {
    this.#goal = this.#place + 1;
    window.history.pushState({ ...this.#stamp(this.#goal), isUntouched: !this.#isTouched }, "", address);
  }

  #replace({ address }: ShownPage) {
    const stamp = { ...readStamp(), ...this.#stamp(this.#place) };
    if (address !== getAddress() || stamp.person !== this.person) window.history.replaceState(stamp, "", address);
  }

  /** Whoever comes to an entry of an earlier load, and sees what they have just seen, meant to go further. */
  #goFurther(page: ShownPage) {
    const last = this.#lastVisit;
    this.#lastVisit = undefined;
    // Not only when the page is left: Chrome shows the next one first.
    this.#keepVisit(page);
    const isSeenAgain =
      last?.address === getDigest(page.address) && last.person === this.person && this.#handlers.length === 0;
    if (isSeenAgain && last.way) window.history.go(last.way);
  }

  #keepVisit({ address }: ShownPage) {
    const visit: Visit = { ...this.#stamp(this.#place), address: getDigest(address), tab: getTabId() };
    for (const storage of [tabStorage, MMKVStorage]) storage.set(VISIT_KEY, JSON.stringify(visit));
  }
}

export const browserHistory = new BrowserHistory();
