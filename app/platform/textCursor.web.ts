/** Fields for e-mail addresses keep their cursor to themselves. */
export const readCursor: typeof import("./textCursor").readCursor = ({ target }) =>
  (target as unknown as HTMLInputElement).selectionStart ?? undefined;

export const placeCursor: typeof import("./textCursor").placeCursor = (input, position) =>
  (input as unknown as HTMLInputElement | null)?.setSelectionRange(position, position);
