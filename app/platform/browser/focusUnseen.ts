/** For what is only read or scrolled: nobody has to see that it has the focus. */
export const focusUnseen = (element: HTMLElement) => {
  if (element.tabIndex !== 0) element.tabIndex = -1;
  element.style.outline = "none";
  element.focus({ preventScroll: true });
};
