/*
 * Builds the app's icons as a table of complete SVG texts, which draw.mjs turns into files. A few
 * wrappers each take the inside of a glyph, colour it through a surrounding group and set it in an
 * svg of the wanted size; the weight of the glyph follows its role, such as duotone for features
 * and bold for small signs. Some icons are drawn by hand on the same square of 256. All glyphs are
 * read from disk while the module loads, so a name that the icon set lacks stops the importing
 * script at once.
 */
import { brand } from "./brand.mjs";
import { brown, dark, green, grey, orange, red, white } from "./colours.mjs";
import { glyph } from "./glyph.mjs";

/**
 * The viewBox stays at 256 whatever the size, so every body is written in the coordinates of the
 * glyphs, and size decides only how large the result appears. At 24 one point covers about 10.7
 * units, which is why thin strokes vanish in small icons. The namespace is needed because the text
 * is saved and rendered as a file of its own.
 */
const svg = (size, body) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 256 256">${body}</svg>`;

/** Feature icons: brown lines over a wash of orange, which stays lighter when the icon is tinted. */
const warm = (name, size = 24) =>
  svg(
    size,
    `<g fill="${brown}">${glyph(name, "duotone").replace('opacity="0.2"', `fill="${orange}" opacity="0.45"`)}</g>`,
  );

/** Small signs of the interface, with lines that hold at 12 points. */
const sign = (name, colour = dark, size = 20) => svg(size, `<g fill="${colour}">${glyph(name, "bold")}</g>`);

/**
 * One colour fills the whole shape, and it has no default, so each caller names it. The glyph
 * inherits it from the group, since glyph() removes the outer svg tag along with its attributes.
 */
const solid = (name, colour, size = 24) => svg(size, `<g fill="${colour}">${glyph(name, "fill")}</g>`);

/** Buttons of the video call: a disc of their own, light when the device is switched off. */
const callButton = (name, { off = false } = {}) =>
  svg(
    56,
    `<circle cx="128" cy="128" r="128" fill="${white}" fill-opacity="${off ? 1 : 0.18}"/>` +
      `<g transform="translate(74 74) scale(0.422)" fill="${off ? dark : white}">${glyph(name, "fill")}</g>`,
  );

/** A large round sign with a soft halo, readable on white and on a dark overlay. */
const bigSign = (colour, body) =>
  svg(
    240,
    `<circle cx="128" cy="128" r="124" fill="${colour}" fill-opacity="0.12"/>` +
      `<circle cx="128" cy="128" r="98" fill="${colour}" fill-opacity="0.2"/>` +
      `<circle cx="128" cy="128" r="72" fill="${colour}"/>${body}`,
  );

/** A file with a coloured label that names its type. */
const fileOf = (name) => warm(name, 32);

/**
 * Entries of brand come first, so an equal key below would replace them. The order is otherwise
 * free, as draw.mjs sorts by key, but the keys are not: they become file names, and draw.mjs lists
 * some of them for the tab folder and for names of their own. In facilityPin the cross spans x 80
 * to 176 and y 52 to 148, centred on the round head at 128, 100. The avatar's lower curve repeats
 * the disc's radius of 128, so the shoulders end at its rim.
 */
export const icons = {
  ...brand,
  add: sign("plus", brown),
  alarm: warm("alarm"),
  avatar: svg(
    96,
    `<circle cx="128" cy="128" r="128" fill="#f5e6e6"/><g fill="${brown}" fill-opacity="0.55">` +
      `<circle cx="128" cy="102" r="44"/><path d="M128 162c-46 0-80 24-92 54a128 128 0 0 0 184 0c-12-30-46-54-92-54z"/></g>`,
  ),
  back: sign("arrow-left"),
  basket: warm("shopping-cart-simple"),
  benefits: warm("gift"),
  biometric: svg(224, `<g fill="${brown}">${glyph("fingerprint", "light")}</g>`),
  calendar: warm("calendar-dots"),
  calendarChange: sign("calendar-plus", brown),
  calendarRemove: sign("calendar-x", brown),
  call: warm("phone"),
  chatVideoconsultation: callButton("chat-circle-dots"),
  check: sign("check", green),
  checkmarkDoneCheck: sign("checks", green),
  checkCircle: solid("check-circle", green),
  checkGray: sign("check", grey),
  checkRed: sign("check", brown),
  close: sign("x"),
  crossVideoconsultation: sign("x"),
  downloadArrow: sign("download-simple", brown),
  downArrow: sign("caret-down"),
  downArrowGray: sign("caret-down", grey),
  earth: warm("globe-hemisphere-west"),
  eye: sign("eye", grey, 24),
  eyeClosed: sign("eye-closed", grey, 24),
  faceId: svg(112, `<g fill="${brown}">${glyph("scan-smiley", "light")}</g>`),
  facility: warm("hospital"),
  // The cross is a hole, so that it also shows on a tinted pin.
  facilityPin: svg(
    45,
    `<path fill="${brown}" fill-rule="evenodd" d="M128 12a88 88 0 0 0-88 88c0 78 78 136 88 143 10-7 88-65 88-143a88 88 0 0 0-88-88z` +
      `M112 52h32v32h32v32h-32v32h-32v-32H80V84h32z"/>`,
  ),
  failedCircle: solid("x-circle", red),
  file: warm("file-text"),
  fingerprint: warm("fingerprint"),
  gps: sign("crosshair", dark, 24),
  greedyHand: warm("hand-coins"),
  hamburgerMenu: sign("list", dark, 24),
  help: warm("lifebuoy"),
  history: warm("clock-counter-clockwise"),
  home: warm("house"),
  iconDocs: fileOf("file-doc"),
  iconFile: fileOf("file"),
  iconImage: fileOf("file-image"),
  iconPdf: fileOf("file-pdf"),
  info: sign("info", brown, 24),
  infoCheckmarkCircle: warm("check-circle"),
  infoWhite: sign("info", white),
  leftArrow: sign("caret-left"),
  loadingBig: bigSign(
    orange,
    `<g fill="${white}"><circle cx="96" cy="128" r="11"/><circle cx="128" cy="128" r="11"/><circle cx="160" cy="128" r="11"/></g>`,
  ),
  location: warm("map-pin"),
  lock: warm("lock-key"),
  logout: warm("sign-out"),
  map: warm("map-trifold"),
  medicalCase: warm("first-aid-kit"),
  medicalChart: warm("clipboard-text"),
  medicalCross: warm("first-aid"),
  microphone: callButton("microphone"),
  microphoneOff: callButton("microphone-slash", { off: true }),
  myPackage: warm("package"),
  occupationalMedicine: warm("hard-hat"),
  phone: warm("phone-call"),
  phoneVideoconsultation: solid("phone-disconnect", white),
  pointer: warm("hand-tap"),
  prescriptionTab: warm("prescription"),
  question: warm("question"),
  questionThin: svg(20, `<g fill="${brown}">${glyph("question", "regular")}</g>`),
  referrals: warm("file-arrow-up"),
  results: warm("test-tube"),
  rightArrow: sign("caret-right"),
  search: sign("magnifying-glass", brown),
  searchGray: sign("magnifying-glass", grey),
  send: solid("paper-plane-right", brown),
  settings: warm("gear-six"),
  share: sign("share-network", brown),
  starRed: solid("star", brown),
  stethoscopeTab: warm("stethoscope"),
  success: solid("seal-check", green),
  successBig: bigSign(
    green,
    `<path d="M98 130l21 21 40-42" fill="none" stroke="${white}" stroke-width="14" stroke-linecap="round" stroke-linejoin="round"/>`,
  ),
  switchCameraVideoconsultation: callButton("camera-rotate"),
  trashCanRed: sign("trash", brown, 24),
  uploadArrow: warm("upload-simple", 58),
  upArrow: sign("caret-up"),
  upArrowBrown: sign("caret-up", brown),
  user: warm("user"),
  vaccine: warm("syringe"),
  wallet: warm("wallet"),
  warning: solid("warning", orange),
  webcamVideoconsultation: callButton("video-camera"),
  webcamVideoconsultationOff: callButton("video-camera-slash", { off: true }),
  wideo: warm("video-camera"),
};
