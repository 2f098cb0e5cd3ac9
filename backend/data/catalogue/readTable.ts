/** The cells of a table written in a text: a line a row, cells parted by bars. */
export const readTable = (table: string): string[][] =>
  table
    .trim()
    .split("\n")
    .map((line) => line.split("|").map((cell) => cell.trim()));
