const NAMED: Record<string, string> = {
  nbsp: "\u00a0",
  amp: "&",
  lt: "<",
  gt: ">",
  quot: '"',
  apos: "'",
  bdquo: "„",
  rdquo: "”",
  ldquo: "“",
  sbquo: "‚",
  rsquo: "’",
  lsquo: "‘",
  laquo: "«",
  raquo: "»",
  ndash: "–",
  mdash: "—",
  minus: "−",
  hellip: "…",
  bull: "•",
  middot: "·",
  shy: "\u00ad",
  thinsp: "\u2009",
  ensp: "\u2002",
  emsp: "\u2003",
  deg: "°",
  micro: "µ",
  times: "×",
  plusmn: "±",
  le: "≤",
  ge: "≥",
  frac12: "½",
  frac14: "¼",
  frac34: "¾",
  sup2: "²",
  sup3: "³",
  sect: "§",
  para: "¶",
  copy: "©",
  reg: "®",
  trade: "™",
  euro: "€",
  larr: "←",
  rarr: "→",
  szlig: "ß",
  lstrok: "ł",
  Lstrok: "Ł",
};

/** The second half of names such as "oacute", "eogon" and "zdot". */
const ACCENTS: Record<string, string> = {
  acute: "\u0301",
  grave: "\u0300",
  circ: "\u0302",
  tilde: "\u0303",
  uml: "\u0308",
  caron: "\u030c",
  cedil: "\u0327",
  ogon: "\u0328",
  dot: "\u0307",
};

const entity = /&(?:#x([\da-f]{1,6})|#(\d{1,7})|([a-z]\w*));/gi;
const accented = new RegExp(`^([a-z])(${Object.keys(ACCENTS).join("|")})$`, "i");

const fromCode = (code: number) => (code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : undefined);

const fromName = (name: string) => {
  if (Object.hasOwn(NAMED, name)) return NAMED[name];
  const [, letter, accent] = accented.exec(name) ?? [];
  return letter && (letter + ACCENTS[accent]).normalize("NFC");
};

/** Editors' programs write some signs and letters by their HTML names or numbers. Unknown ones stand as they are. */
export const decodeEntities = (text: string) =>
  text.replace(entity, (whole, hex?: string, decimal?: string, name?: string) => {
    const sign = name ? fromName(name) : fromCode(hex ? Number.parseInt(hex, 16) : Number(decimal));
    return sign ?? whole;
  });
