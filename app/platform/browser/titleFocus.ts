/** The screen that is looked at. */
let openScene: HTMLElement | undefined;

const isShown = (element: Element) => !element.closest("[aria-hidden=true], [inert]");

/** A page may have a title of its own below the header's, which tells more. The home screen has only sections. */
const findTitle = (scene: HTMLElement) => {
  const [titles, sections] = ["h1", "h2"].map((tag) => [...scene.querySelectorAll<HTMLElement>(tag)].filter(isShown));
  return titles.at(-1) ?? sections[0];
};

const focusTitle = (scene: HTMLElement) => {
  const title = findTitle(scene);
  if (!title || title === document.activeElement) return;
  title.tabIndex = -1;
  // It can't be used, so nobody has to see that it has the focus.
  title.style.outline = "none";
  title.focus({ preventScroll: true });
};

/** For whoever closes a window whose opener is gone. */
export const returnToTitle = () => {
  if (openScene && document.activeElement === document.body) focusTitle(openScene);
};

/** A field that takes the focus by itself is read out with the screen's name before its own. */
const nameScene = (scene: HTMLElement) => {
  scene.role = "group";
  scene.ariaLabel = findTitle(scene)?.textContent ?? null;
};

const FIRST_ACTS = ["keydown", "pointerdown"];

/**
 * Lets screen readers tell what has opened: its title takes the focus, however late it comes, as long as the patient
 * does nothing else.
 */
const startAtTitle = (scene: HTMLElement) => {
  const left = document.activeElement;
  const follow = () => {
    const focused = document.activeElement;
    const isFree = focused === left || focused === document.body || focused?.matches("h1, h2");
    if (isFree) focusTitle(scene);
  };
  const stop = () => {
    titles.disconnect();
    scene.removeEventListener("focusin", watchFields);
    for (const act of FIRST_ACTS) document.removeEventListener(act, stop, true);
  };
  const watchFields = () => {
    if (!document.activeElement?.matches("input, textarea")) return;
    nameScene(scene);
    stop();
  };
  const titles = new MutationObserver(follow);
  titles.observe(document.body, { childList: true, subtree: true });
  scene.addEventListener("focusin", watchFields);
  for (const act of FIRST_ACTS) document.addEventListener(act, stop, true);
  if (scene.contains(left)) watchFields();
  else follow();
  return stop;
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
  if (document.activeElement === document.body) lastFocus?.focus({ preventScroll: true });
  const isBack = lastFocus !== null && lastFocus === document.activeElement;
  return isPartOfPage || isBack ? undefined : startAtTitle(scene);
};
