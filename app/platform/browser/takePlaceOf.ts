/** What somebody can have used in a first screen. */
const CONTROLS = "input, button, [role=link]";

const type = (field: HTMLInputElement, text: string) => {
  // React takes notice only of what was set past the field's own property.
  Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, "value")?.set?.call(field, text);
  field.dispatchEvent(new Event("input", { bubbles: true }));
};

const handOver = (old: HTMLElement, own: HTMLElement) => {
  if (old instanceof HTMLInputElement && old.value) type(own as HTMLInputElement, old.value);
  if (old === document.activeElement) own.focus();
  // Later, as the app doesn't listen yet.
  if (old.ariaBusy) requestAnimationFrame(() => setTimeout(() => own.click()));
};

/** As soon as the app shows something, it takes over from the drawn first screen what was typed and pressed there. */
export const takePlaceOf = (drawn: HTMLElement, app: HTMLElement) => {
  const observer = new MutationObserver(() => {
    if (!app.textContent) return;
    observer.disconnect();
    const [before, now] = [drawn, app].map((page) => [...page.querySelectorAll<HTMLElement>(CONTROLS)]);
    before.forEach((old, index) => {
      const own = now[index];
      if (own?.textContent === old.textContent && own.ariaLabel === old.ariaLabel) handOver(old, own);
    });
    drawn.remove();
  });
  observer.observe(app, { childList: true, subtree: true });
};
