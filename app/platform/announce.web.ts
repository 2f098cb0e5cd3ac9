const HIDDEN = "position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)";
/** In milliseconds. Readers hear only what changes in a place that they know already, and nothing beside an open window. */
const READY = 600;
const SAID = 5000;

export const announce: typeof import("./announce").announce = (words) => {
  const place = document.createElement("div");
  place.role = "status";
  place.style.cssText = HIDDEN;
  document.body.append(place);
  setTimeout(() => place.append(words), READY);
  setTimeout(() => place.remove(), SAID);
};
