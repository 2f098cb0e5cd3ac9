/** Browsers enlarge letters without a word to the page, and would break a word that has no room. */
export const keepWordsWhole: typeof import("./wholeWords").keepWordsWhole = ({ nativeEvent }) => {
  const { target: element } = nativeEvent as unknown as { target: HTMLElement };
  element.style.overflowWrap = "normal";
  const { clientWidth, scrollWidth } = element;
  if (scrollWidth <= clientWidth) return;
  const size = Number.parseFloat(getComputedStyle(element).fontSize);
  element.style.fontSize = `${Math.floor((size * clientWidth) / scrollWidth)}px`;
};
