import { focusUnseen } from "app/platform/browser/focusUnseen";

/** The screen that is looked at. */
let openScene: HTMLElement | undefined;

const isShown = (element: Element) => !element.closest("[aria-hidden=true]");

/** A page may have a title of its own below the header's, which tells more. Some have only sections. */
const findTitle = (scene: HTMLElement) => {
  const [titles, sections] = ["h1", "h2"].map((tag) => [...scene.querySelectorAll<HTMLElement>(tag)].filter(isShown));
  return titles.at(-1) ?? sections[0];
};

const focusTitle = (scene: HTMLElement) => {
  const title = findTitle(scene);
  if (title && title !== document.activeElement) focusUnseen(title);
};

/**
 * A field that takes the focus by itself is read out with the screen's name before its own. The stacks around the screen
 * stay without a name: their next screens have others.
 */
const nameScene = (field: Element) => {
  const scene = field.closest<HTMLElement>("[data-testid^='screen ']");
  if (!scene) return;
  scene.role = "group";
  scene.ariaLabel = findTitle(scene)?.textContent ?? null;
};

/** What had the focus last, in the screen that is looked at. */
let holder: HTMLElement | undefined;

const noteHolder = ({ target }: FocusEvent) => {
  holder = target as HTMLElement;
};

const ACTS = ["keydown", "pointerdown"];

let stopFollowing: (() => void) | undefined;

/**
 * Screen readers tell what has the focus. Until the patient does something, that is the screen's title, however late it
 * comes, unless something else takes the focus from where it was left.
 */
const followTitle = (scene: HTMLElement, left: Element | null) => {
  stopFollowing?.();
  const follow = () => {
    // A window that has just closed leaves it nowhere.
    if (document.activeElement === document.body) holder?.focus({ preventScroll: true });
    const focused = document.activeElement;
    if (focused === left || focused === document.body || focused?.matches("h1, h2")) focusTitle(scene);
  };
  const watchFields = () => {
    const field = document.activeElement;
    if (!field?.matches("input, textarea")) return;
    nameScene(field);
    stop();
  };
  const changes = new MutationObserver(follow);
  const stop = () => {
    stopFollowing = undefined;
    changes.disconnect();
    scene.removeEventListener("focusin", watchFields);
    for (const act of ACTS) document.removeEventListener(act, noteAct, true);
  };
  // Whoever silences the reader while there is nothing to be heard yet still waits for it.
  const noteAct = () => {
    if (findTitle(scene)) stop();
  };
  stopFollowing = stop;
  changes.observe(document.body, { childList: true, subtree: true });
  scene.addEventListener("focusin", watchFields);
  for (const act of ACTS) document.addEventListener(act, noteAct, true);
  if (scene.contains(left)) watchFields();
  else follow();
};

/** The screen may have moved the focus since it was on `element`, such as to a field that a window tells of. */
export const findLatestFocus = (element: HTMLElement) =>
  holder?.isConnected && openScene?.contains(element) ? holder : element;

/** For whoever has closed a window: what opened it may be gone, or go with what was done there. */
export const returnToScreen = () => {
  if (openScene && !stopFollowing) followTitle(openScene, document.body);
};

/** By then another screen or a window has taken it. */
const SETTLED = 100;

/** Such as the step to fewer packages at the last one: the reader hears that it goes no further, and Tab goes on from there. */
const stayOnDisabled = (button: HTMLButtonElement) => {
  button.disabled = false;
  button.focus({ preventScroll: true });
  const leave = () => {
    holder = undefined;
    button.disabled = button.ariaDisabled === "true";
  };
  button.addEventListener("blur", leave, { once: true });
};

/** A button may go with its part of the screen, or be disabled once it is pressed. */
const losses = new MutationObserver(() => {
  if (!holder) return;
  if (!holder.isConnected) {
    holder = undefined;
    setTimeout(returnToScreen, SETTLED);
  } else if (
    holder.matches("button:disabled") &&
    [holder, document.body].includes(document.activeElement as HTMLElement)
  ) {
    stayOnDisabled(holder as HTMLButtonElement);
  }
});

const catchLosses = (scene: HTMLElement) => {
  holder = undefined;
  scene.addEventListener("focusin", noteHolder);
  losses.disconnect();
  losses.observe(scene, { childList: true, subtree: true, attributeFilter: ["disabled"] });
};

type Entrance = {
  /** The scene came with the page or with the screen around it, and is read with them. */
  isPartOfPage: boolean;
  /** What had the focus when the patient left the scene. */
  lastFocus: HTMLElement | null;
};

/** Whoever comes back with the keyboard goes on where they left the screen, everybody else at its title. */
export const enterScene = (scene: HTMLElement, { isPartOfPage, lastFocus }: Entrance) => {
  openScene = scene;
  catchLosses(scene);
  if (document.activeElement === document.body) lastFocus?.focus({ preventScroll: true });
  const { activeElement, body } = document;
  if (!isPartOfPage) followTitle(scene, activeElement === lastFocus ? body : activeElement);
  // There was nothing to read yet, as while the backend is asked whether a payment has arrived.
  else if (!findTitle(scene)) returnToScreen();
};
