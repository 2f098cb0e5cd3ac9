import { getTabId } from "app/platform/browser/getTabId";
import type { ShownApp, ShownPage } from "app/platform/pageTypes";
import { MMKVStorage } from "app/platform/storage";

/** What the browser keeps with each entry, even if the page is loaded anew. */
type Stamp = {
  /** Counts up from one entry to the next. Those of a page that was loaded later are higher. */
  place: number;
  /** The first entry that the same load can show. Below it the browser leaves the page. */
  first: number;
  person: string;
};

type FrameEntries = { place: number; count: number };

type Visit = Stamp & { address: string; tab: string };

/**
 * The last page that a tab has shown. Not in the tab's own store: Firefox gives a page that it has kept back with the
 * store as it was then.
 */
const VISIT_KEY = "visit";

/** In milliseconds. A busy browser takes its time for a step; one that there isn't gets no answer at all. */
const LONGEST_STEP = 2000;
/** The next press takes the place of a step back to the page that the last one has left, which then has to be repeated. */
const RETURN_STEP = 250;
const RETURN_TRIES = 4;
/** Steps that end within a frame aren't told. */
const FRAME_STEP = 100;
/** The app needs it to see who is signed in by now. */
const RETURN = 500;
/** After several quick presses, the last one counts. */
const PRESS_GAP = 100;

const getAddress = () => window.location.pathname + window.location.search;

/** Only newer browsers tell; in the others it has to be tried. */
const canGoForward = () => window.navigation?.canGoForward ?? true;

const readStamp = () => {
  const state: Partial<Stamp> | null = window.history.state;
  return state?.place ? (state as Stamp) : undefined;
};

const readLastVisit = () => {
  const visit: Visit | null = JSON.parse(MMKVStorage.getString(VISIT_KEY) ?? "null");
  return visit?.tab === getTabId() ? visit : null;
};

const keepVisit = () =>
  MMKVStorage.set(VISIT_KEY, JSON.stringify({ ...readStamp(), address: getAddress(), tab: getTabId() }));

/**
 * The only one who moves through the browser's history and hears of its buttons. A browser doesn't ask: it has moved by
 * the time that the page learns of a press. So each press is first answered by the app, and then the browser is led to
 * the entry of what the app shows. Every page has one entry, in the order in which they lie on each other.
 */
class BrowserHistory {
  #app?: ShownApp;
  /** The entries of the pages by their keys. */
  #places = new Map<string, number>();
  /** Those who want to deal with the back button, the last one first. */
  #handlers: (() => boolean)[] = [];
  #frame?: FrameEntries;
  #isMoving = false;
  /** Ends the wait for a step. */
  #onArrival?: () => void;
  /** The tab shows another page. Some browsers let this one learn of a sign-out before it is back. */
  #isAway = false;
  #lastVisit = readLastVisit();
  #arrival = readStamp()?.place;

  constructor() {
    window.addEventListener("pagehide", () => {
      if (!this.#lastVisit) keepVisit();
      this.#isAway = true;
    });
    window.addEventListener("pageshow", ({ persisted }) => {
      if (!persisted) return;
      // The browser has kept the page as it was, while the tab has shown others. The session may have ended meanwhile.
      this.#isAway = false;
      // The step that led away ends here.
      this.#onArrival?.();
      this.#lastVisit = readLastVisit();
      this.#arrival = this.place;
      setTimeout(() => this.#settle(), RETURN);
    });
    window.addEventListener("popstate", () => {
      if (this.#onArrival) this.#onArrival();
      else this.#answerPress();
    });
  }

  /** Whose page the current entry was; nobody's if the app hasn't shown it yet. */
  get person() {
    return readStamp()?.person;
  }

  get place() {
    return readStamp()?.place ?? 0;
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

  /** A frame that is gone has left entries of its own, on which all steps back would end one by one. */
  skip(frame: FrameEntries) {
    this.#frame = frame;
    // Until the frame is out of the page, it would take the steps itself.
    setTimeout(() => this.#settle());
  }

  #connect(app: ShownApp) {
    this.#app = app;
    this.#places.clear();
    const start = Date.now();
    if (!readStamp()) window.history.replaceState({ place: start, first: start, person: app.getPerson() }, "");
    const pages = app.getPages();
    // Only a page that its address has opened lies where the browser is.
    if (pages.length > 1) this.#places.set(pages[pages.length - 1].key, this.place);
  }

  async #answerPress() {
    const app = this.#app;
    const pages = app?.getPages() ?? [];
    if (!app || pages.length === 0 || this.#isMoving) return;
    const way = this.place - this.#getPlace(pages[pages.length - 1]);
    const isBack = way < 0;
    const isTaken = way === 0 || (this.#handlers.length > 0 && (!isBack || this.#handlers.some((handle) => handle())));
    if (!isTaken) {
      this.#isMoving = true;
      try {
        // What is gone is passed by, out of the portal if need be.
        while (!this.#turnTo(app) && (isBack || canGoForward()) && (await this.#move(isBack ? -1 : 1)));
      } finally {
        this.#isMoving = false;
      }
    }
    this.#settle();
  }

  /** Shows the page of the entry to which the browser has moved. False if the press would have led nowhere. */
  #turnTo(app: ShownApp) {
    const place = this.place;
    const address = getAddress();
    const pages = app.getPages();
    // Somebody has signed in or out.
    if (pages.length === 0) return true;
    const isOpen = pages.some(({ key }) => this.#places.get(key) === place);
    // It may have got a second entry for a window that lay over it.
    const isSame = address === pages[pages.length - 1].address;
    const isReopened = !isOpen && !isSame && this.person === app.getPerson() && app.canReopen(address);
    if (!isOpen && !isReopened) {
      if (place !== readStamp()?.first) return false;
      // Here the first page is at home, though it may have got another entry since.
      this.#places.set(pages[0].key, place);
    }
    let left = pages;
    while (this.#getPlace(left[left.length - 1]) > place) {
      app.goBack();
      const rest = app.getPages();
      // It asks first, or wants to stay.
      if (rest.length >= left.length) return true;
      left = rest;
    }
    if (isReopened) {
      app.reopen(address);
      const [page] = app.getPages().slice(-1);
      this.#places.set(page.key, place);
    }
    return isReopened || left.length < pages.length;
  }

  #getPlace({ key }: ShownPage) {
    return this.#places.get(key) ?? readStamp()?.first ?? 0;
  }

  /** Leads the browser to what the app shows. */
  async #settle() {
    if (this.#isMoving || !this.#app?.getPages().length) return;
    this.#isMoving = true;
    try {
      await this.#leaveFrame();
      let tries = RETURN_TRIES;
      for (let steps = this.#write(); steps !== 0; steps = this.#write()) {
        const isReturn = steps > 0 && tries > 0;
        tries -= 1;
        const isThere = await this.#move(steps, isReturn ? RETURN_STEP : LONGEST_STEP);
        const [page] = this.#app?.getPages().slice(-1) ?? [];
        // There is no such entry.
        if (!isThere && !isReturn && page) this.#places.set(page.key, this.place);
      }
    } finally {
      this.#isMoving = false;
    }
    this.#goFurther();
  }

  async #leaveFrame() {
    const { place, count } = this.#frame ?? { place: 0, count: 0 };
    this.#frame = undefined;
    for (let step = 0; step < count && this.place === place; step += 1) await this.#move(-1, FRAME_STEP);
  }

  /** Brings the entries up to date. Gives how far away the next one is that has to be written. */
  #write(): number {
    const pages = this.#app?.getPages() ?? [];
    const stamp = readStamp();
    if (pages.length === 0 || !stamp) return 0;
    const { place, first } = stamp;
    const last = pages.findLastIndex(({ key }) => this.#places.has(key));
    const page = pages[last];
    if (!page) {
      this.#places.set(pages[0].key, first);
      return this.#write();
    }
    const ownPlace = this.#getPlace(page);
    const next = pages[last + 1];
    // What comes in the place of other pages takes over their first entry.
    const goal = next && place > ownPlace ? ownPlace + 1 : ownPlace;
    if (place !== goal) return goal - place;
    if (next && goal === ownPlace) this.#add(next);
    else this.#replace(next ?? page);
    if (next) return this.#write();
    // A press on the first entry would lead out of the page, and nobody could deal with it.
    if (this.#handlers.length > 0 && place === first) this.#add(page);
    return 0;
  }

  #stamp(place: number) {
    return { place, first: readStamp()?.first ?? place, person: this.#app?.getPerson() ?? "" };
  }

  #add({ key, address }: ShownPage) {
    const place = this.place + 1;
    this.#places.set(key, place);
    window.history.pushState(this.#stamp(place), "", address);
  }

  #replace({ key, address }: ShownPage) {
    const stamp = this.#stamp(this.place);
    this.#places.set(key, stamp.place);
    if (address !== getAddress() || stamp.person !== this.person) window.history.replaceState(stamp, "", address);
  }

  /** Tells whether the browser has moved at all. */
  #move(steps: number, patience = LONGEST_STEP) {
    const start = this.place;
    return new Promise<boolean>((resolve) => {
      const finish = () => {
        this.#onArrival = undefined;
        resolve(this.place !== start);
      };
      let timer = setTimeout(finish, patience);
      this.#onArrival = () => {
        clearTimeout(timer);
        if (this.place === start + steps) finish();
        else timer = setTimeout(finish, PRESS_GAP);
      };
      window.history.go(steps);
    });
  }

  /** Whoever comes to an entry of an earlier load, and sees what they have just seen, meant to go further. */
  #goFurther() {
    if (this.#isAway) return;
    const last = this.#lastVisit;
    const arrival = this.#arrival;
    this.#lastVisit = null;
    // Not only when the page is left: Chrome shows the next one first.
    keepVisit();
    if (!last || !arrival || last.address !== getAddress() || last.person !== this.person) return;
    if (last.place !== arrival) window.history.go(Math.sign(arrival - last.place));
  }
}

export const browserHistory = new BrowserHistory();
