/*
 * Lays out a paper as a PDF with pdf-lib. writePaper sets up the document and its fonts, writes
 * the letterhead and the title, then hands the blocks one by one to writeBlock, which picks the
 * method of Pen for each. Pen keeps the current page and the height reached on it, and all its
 * methods move that height down. PDF counts y from the bottom of the page, so going down means
 * subtracting.
 */
import { readFile } from "node:fs/promises";
import fontkit from "@pdf-lib/fontkit";
import { PDFDocument, type PDFFont, type PDFPage, rgb } from "pdf-lib";
import { deployment } from "../../app/core/config/deployment.ts";

type Box = { label: string; name: string; isTicked: boolean; level: number };

/** One part of a paper, below the one before. */
export type Block =
  | { heading: string }
  | { text: string }
  | { code: string }
  | { facts: [label: string, value: string][] }
  | { table: string[][]; widths: number[] }
  | { picture: Buffer }
  /** Fields of a form, filled in. */
  | { blanks: { label: string; name: string; value: string }[] }
  | { question: string; boxes: Box[] };

/**
 * The title is printed at the top, set as the title of the PDF and used by toFile for the file
 * name.
 */
export type Paper = { title: string; blocks: Block[] };

/**
 * A4 in points, 72 to the inch. With the margins, 495 by 742 points are left to write on.
 */
const WIDTH = 595;
const HEIGHT = 842;
const MARGIN = 50;
const INNER_WIDTH = WIDTH - 2 * MARGIN;
const SIZE = 10.5;
const LINE = 15;
const GAP = 8;
/** Of forms, which have much to say on a page. */
const SMALL = 9;
const LABEL_WIDTH = 190;

const INK = rgb(0.15, 0.14, 0.14);
const GREY = rgb(0.42, 0.42, 0.45);
const PALE = rgb(0.86, 0.87, 0.9);

/**
 * Relative to the working directory, so the process has to run from the folder that holds "app".
 */
const FONTS = "app/core/fonts";

/**
 * Line breaks in the text are kept, and an empty paragraph still gives one empty line. The two
 * breaks that open the signature block of a declaration thus leave room to sign.
 */
const wrap = (text: string, font: PDFFont, size: number, width: number): string[] =>
  text.split("\n").flatMap((paragraph) => {
    const lines = [""];
    for (const word of paragraph.split(" ")) {
      const line = lines[lines.length - 1] ?? "";
      const longer = line ? `${line} ${word}` : word;
      // The first word of a line is taken even if it is too wide; otherwise an empty line would be
      // pushed before it.
      if (!line || font.widthOfTextAtSize(longer, size) <= width) lines[lines.length - 1] = longer;
      else lines.push(word);
    }
    return lines;
  });

/** Writes from top to bottom and goes on to a new page when one is full. */
class Pen {
  #pdf: PDFDocument;
  #regular: PDFFont;
  #bold: PDFFont;
  #page: PDFPage;
  /**
   * The top of the free space, not a baseline: what is drawn next hangs below it.
   */
  #y = HEIGHT - MARGIN;

  constructor(pdf: PDFDocument, regular: PDFFont, bold: PDFFont) {
    this.#pdf = pdf;
    this.#regular = regular;
    this.#bold = bold;
    this.#page = pdf.addPage([WIDTH, HEIGHT]);
  }

  /**
   * Has to come before drawing, as it may swap the page and reset the height. What is reserved is
   * never split, so it must fit into 742 points.
   */
  #reserve(height: number) {
    if (this.#y - height >= MARGIN) return;
    this.#page = this.#pdf.addPage([WIDTH, HEIGHT]);
    this.#y = HEIGHT - MARGIN;
  }

  /** Cells next to each other, each wrapped within its own width; the row takes the height of the tallest. */
  row(cells: string[], widths: number[], { size = SIZE, isBold = false, color = INK } = {}) {
    const font = isBold ? this.#bold : this.#regular;
    const lineHeight = (LINE * size) / SIZE;
    // Each cell wraps 8 points short of its column, which keeps neighbours apart, while x below
    // moves on by the full width.
    const columns = cells.map((cell, index) => wrap(cell, font, size, (widths[index] ?? INNER_WIDTH) - GAP));
    const height = lineHeight * Math.max(...columns.map(({ length }) => length));
    this.#reserve(height);
    let x = MARGIN;
    for (const [index, lines] of columns.entries()) {
      for (const [number, line] of lines.entries()) {
        // drawText takes the baseline, so the first line sits one font size below the top. Line
        // height grows with the size: 30 gives 15 * 30 / 10.5, about 43.
        this.#page.drawText(line, { x, y: this.#y - size - number * lineHeight, size, font, color });
      }
      x += widths[index] ?? 0;
    }
    this.#y -= height;
  }

  /**
   * Reserves nothing, so the line stays with the row above it: after a row that ends right at the
   * margin it is drawn at 46, not on a new page.
   */
  rule() {
    this.#y -= GAP / 2;
    const ends = { start: { x: MARGIN, y: this.#y }, end: { x: WIDTH - MARGIN, y: this.#y } };
    this.#page.drawLine({ ...ends, thickness: 0.7, color: PALE });
    this.#y -= GAP / 2;
  }

  space(height = GAP) {
    this.#y -= height;
  }

  /** A field of the form, next to what it asks for. */
  blank(label: string, name: string, value: string) {
    // A field takes 19 points with its gap. The label is not wrapped and has 190 points before the
    // field begins.
    const height = 16;
    this.#reserve(height + 3);
    const y = this.#y - height;
    this.#page.drawText(label, { x: MARGIN, y: y + 5, size: SMALL, font: this.#regular, color: GREY });
    // Field names must be unique within the document: pdf-lib throws on a second field of the same
    // name.
    const field = this.#pdf.getForm().createTextField(name);
    field.setText(value);
    const place = { x: MARGIN + LABEL_WIDTH, y, width: INNER_WIDTH - LABEL_WIDTH, height };
    field.addToPage(this.#page, { ...place, font: this.#regular, textColor: INK, borderColor: PALE, borderWidth: 0.7 });
    // Only after addToPage, which writes the default appearance that the font size is stored in.
    field.setFontSize(SIZE);
    field.enableReadOnly();
    this.#y = y - 3;
  }

  /** Stands on one page as a whole. */
  boxes(question: string, boxes: Box[]) {
    // Eight boxes reserve 15 * 9 + 8 = 143 points and use 15 + 4 + 120 = 139, provided the
    // question fits on one line. #box relies on this and reserves nothing itself.
    this.#reserve(LINE * (boxes.length + 1) + GAP);
    this.row([question], [INNER_WIDTH]);
    this.space(GAP / 2);
    for (const box of boxes) this.#box(box);
  }

  #box({ label, name, isTicked, level }: Box) {
    const size = 9;
    // Each level moves the box 16 points to the right, so level 2 starts at 82.
    const x = MARGIN + level * 16;
    const y = this.#y - size - 2;
    const field = this.#pdf.getForm().createCheckBox(name);
    field.addToPage(this.#page, {
      x,
      y,
      width: size,
      height: size,
      textColor: INK,
      borderColor: GREY,
      borderWidth: 0.7,
    });
    if (isTicked) field.check();
    field.enableReadOnly();
    this.#page.drawText(label, { x: x + size + 6, y: y + 1, size: SMALL, font: this.#regular, color: INK });
    this.#y -= LINE;
  }

  async picture(png: Buffer) {
    const image = await this.#pdf.embedPng(png);
    // Scaled to the full inner width: a picture of 480 by 360 becomes 495 by 371.25.
    const height = (INNER_WIDTH * image.height) / image.width;
    this.#reserve(height);
    this.#page.drawImage(image, { x: MARGIN, y: this.#y - height, width: INNER_WIDTH, height });
    this.#y -= height;
  }
}

/**
 * The kind of a block is told by the key it has. Each block leaves a gap of 8 below it, and a
 * heading adds another 8 above itself.
 */
const writeBlock = async (pen: Pen, block: Block) => {
  if ("heading" in block) {
    pen.space();
    pen.row([block.heading], [INNER_WIDTH], { size: 13, isBold: true });
  } else if ("text" in block) {
    pen.row([block.text], [INNER_WIDTH]);
  } else if ("code" in block) {
    pen.row([block.code], [INNER_WIDTH], { size: 30, isBold: true });
  } else if ("facts" in block) {
    for (const fact of block.facts) pen.row(fact, [150, INNER_WIDTH - 150]);
  } else if ("table" in block) {
    const widths = block.widths.map((share) => share * INNER_WIDTH);
    for (const [index, cells] of block.table.entries()) {
      pen.row(cells, widths, { isBold: index === 0 });
      pen.rule();
    }
  } else if ("blanks" in block) {
    for (const { label, name, value } of block.blanks) pen.blank(label, name, value);
  } else if ("boxes" in block) {
    pen.boxes(block.question, block.boxes);
  } else {
    await pen.picture(block.picture);
  }
  pen.space();
};

/** The PDF file of a paper with the letterhead of the centres. */
export const writePaper = async ({ title, blocks }: Paper): Promise<Buffer> => {
  const pdf = await PDFDocument.create();
  // Embedding a font file of one's own fails unless fontkit is registered first.
  pdf.registerFontkit(fontkit);
  pdf.setTitle(title);
  pdf.setLanguage("pl");
  const embed = async (name: string) => pdf.embedFont(await readFile(`${FONTS}/${name}.ttf`), { subset: true });
  const regular = await embed("Lato-Regular");
  const pen = new Pen(pdf, regular, await embed("Lato-Bold"));
  pen.row([deployment.companyName], [INNER_WIDTH], { isBold: true, color: GREY });
  pen.row([deployment.companyAddress], [INNER_WIDTH], { color: GREY });
  pen.rule();
  pen.space();
  pen.row([title], [INNER_WIDTH], { size: 19, isBold: true });
  pen.space();
  // One at a time, since all blocks share the pen and its position.
  for (const block of blocks) await writeBlock(pen, block);
  // Left to itself, the library draws the fields in a typeface without Polish letters.
  pdf.getForm().updateFieldAppearances(regular);
  return Buffer.from(await pdf.save({ updateFieldAppearances: false }));
};
