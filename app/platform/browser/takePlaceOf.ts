/** What somebody can have used in a first screen. */
const CONTROLS = "input, button, [role=link]";
/** In milliseconds, shorter than anybody notices. */
const PRESS_CHECK = 30;

const type = (field: HTMLInputElement, text: string) => {
  // React takes notice only of what was set past the field's own property.
  Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, "value")?.set?.call(field, text);
  field.dispatchEvent(new Event("input", { bubbles: true }));
};

/** Whoever is typing goes on at the same place. */
const moveCaret = (old: HTMLInputElement, own: HTMLInputElement) => {
  const kind = own.type;
  // A field for addresses doesn't let its caret be placed.
  own.type = old.type;
  own.setSelectionRange(old.selectionStart, old.selectionEnd);
  own.type = kind;
};

const handOver = (old: HTMLElement, own: HTMLElement) => {
  const isFocused = old === document.activeElement;
  if (isFocused) own.focus({ preventScroll: true });
  if (old instanceof HTMLInputElement) {
    if (old.value) type(own as HTMLInputElement, old.value);
    if (isFocused) moveCaret(old, own as HTMLInputElement);
  }
  if (old.ariaBusy) own.click();
};

/** The element at the same place in the other page. */
const findTwin = (element: Element, page: Element, otherPage: Element): Element | undefined => {
  if (element === page) return otherPage;
  const parent = element.parentElement as Element;
  return findTwin(parent, page, otherPage)?.children[[...parent.children].indexOf(element)];
};

/** Whoever has read on finds the same lines. */
const scrollAlong = (drawn: HTMLElement, app: HTMLElement) => {
  for (const old of drawn.querySelectorAll("*")) {
    const own = old.scrollTop > 0 && findTwin(old, drawn, app);
    if (own) own.scrollTop = old.scrollTop;
  }
};

/** The app takes over from the drawn first screen what was typed and pressed there. */
export const takePlaceOf = (drawn: HTMLElement, app: HTMLElement) => {
  const takeOver = () => {
    // Taken away under the finger, a button would never learn of the end of its press.
    if (drawn.matches(":active")) {
      setTimeout(takeOver, PRESS_CHECK);
      return;
    }
    app.style.visibility = "";
    scrollAlong(drawn, app);
    const [before, now] = [drawn, app].map((page) => [...page.querySelectorAll<HTMLElement>(CONTROLS)]);
    for (const old of before) {
      const own = now.find(
        ({ textContent, ariaLabel }) => textContent === old.textContent && ariaLabel === old.ariaLabel,
      );
      if (own) handOver(old, own);
    }
    drawn.remove();
  };
  // While React is at work, it would take in what was typed only later, and move the caret.
  setTimeout(takeOver);
};
