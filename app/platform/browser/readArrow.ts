const ARROWS = ["ArrowLeft", "ArrowUp", "ArrowRight", "ArrowDown"] as const;

/** The arrow key that is struck. Together with another key it is the browser's, such as for the way back. */
export const readArrow = ({ key, altKey, ctrlKey, metaKey }: KeyboardEvent) =>
  altKey || ctrlKey || metaKey ? undefined : ARROWS.find((arrow) => arrow === key);
