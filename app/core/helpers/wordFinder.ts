import { foldText } from "app/core/helpers/foldText";

/** Tells of a text whether each typed word stands somewhere in it, in any order. */
export const wordFinder = (typed: string) => {
  const words = foldText(typed).split(/[\s,]+/);
  return (text: string) => {
    const folded = foldText(text);
    return words.every((word) => folded.includes(word));
  };
};
