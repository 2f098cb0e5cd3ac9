import { StyleSheet, type TextStyle } from "react-native";
import { color } from "app/core/theme/color";
import { fontSize } from "app/core/theme/fontSize";
import { palette } from "app/core/theme/palette";
import { slanted } from "app/core/theme/slanted";
import { typography } from "app/core/theme/typography";

const base: TextStyle = {
  fontFamily: typography.regular,
  color: color.text,
  fontSize: fontSize.regular,
  lineHeight: 30,
};

/** Times the size of the letters, which grow with the screen; the lines were drawn for a small one. */
const LEAST_LINE_HEIGHT = 1.15;

const style = (own: TextStyle = {}): TextStyle => {
  const { fontSize: size = 0, lineHeight = 0, ...rest } = { ...base, ...own };
  return { ...rest, fontSize: size, lineHeight: Math.max(lineHeight, Math.ceil(size * LEAST_LINE_HEIGHT)) };
};

const bold: TextStyle = { fontFamily: typography.bold };
const white: TextStyle = { color: color.textWhite };
const grey: TextStyle = { color: palette.lightGrey };
const brown: TextStyle = { color: palette.brown };
const underlined: TextStyle = { textDecorationLine: "underline" };

/** The app's typographic vocabulary. */
export const presets = StyleSheet.create({
  regular: style(),
  regularItalic: style(slanted(typography.italic)),
  regularGrey: style({ ...grey, lineHeight: 19 }),
  regularPrimary: style({ color: color.primary, lineHeight: 19 }),
  regularBold: style(bold),
  regularTighter: style({ lineHeight: 24 }),
  regularBoldTighter: style({ ...bold, lineHeight: 24 }),
  italic: style(slanted(typography.playfairDisplayItalic)),
  bold: style(bold),
  big: style({ fontSize: fontSize.section, textAlign: "center" }),
  bigBold: style({ ...bold, fontSize: fontSize.section }),
  bigger: style({ fontSize: fontSize.biggerSection }),
  huge: style({ fontSize: fontSize.huge, lineHeight: fontSize.huge + 10 }),
  section: style({ fontSize: fontSize.smallSection }),
  sectionBold: style({ ...bold, fontSize: fontSize.section }),
  sectionBrown: style({ ...brown, fontSize: fontSize.smallSection }),
  sectionWhite: style({ color: palette.white, fontSize: fontSize.smallSection }),
  mediumSection: style({ fontSize: fontSize.mediumSection, lineHeight: 22 }),
  mediumSectionBold: style({ ...bold, fontSize: fontSize.mediumSection, lineHeight: 22 }),
  smallSection: style({ fontSize: fontSize.smallSection, lineHeight: 22 }),
  smallSectionBold: style({ ...bold, fontSize: fontSize.smallSection, lineHeight: 22 }),
  medium: style({ fontSize: fontSize.medium }),
  mediumBold: style({ ...bold, fontSize: fontSize.medium }),
  small: style({ fontSize: fontSize.small, lineHeight: 24 }),
  smallBold: style({ ...bold, fontSize: fontSize.small, lineHeight: 24 }),
  smallTighter: style({ fontSize: fontSize.small, lineHeight: 20 }),
  smallOpacity: style({ fontSize: fontSize.small, lineHeight: 24, opacity: 0.6 }),
  smallGray: style({ ...grey, fontSize: fontSize.small, lineHeight: 24 }),
  smallPrimary: style({ color: color.primary, fontSize: fontSize.small, lineHeight: 24 }),
  smallWhite: style({ ...white, fontSize: fontSize.small, lineHeight: 19 }),
  smallWhiteBold: style({ ...bold, ...white, fontSize: fontSize.small, lineHeight: 19 }),
  smaller: style({ fontSize: fontSize.smaller }),
  smallerBold: style({ ...bold, fontSize: fontSize.smaller }),
  smallerGray: style({ ...grey, fontSize: fontSize.smaller }),
  smallerMinus: style({ fontSize: fontSize.smallerMinus, lineHeight: 15 }),
  smallerMinusWhite: style({ ...white, fontSize: fontSize.smallerMinus, lineHeight: 15 }),
  tinyExtra: style({ fontSize: fontSize.tinyExtra, lineHeight: 16 }),
  tinyExtraWhite: style({ ...white, fontSize: fontSize.tinyExtra, lineHeight: 16 }),
  tinyBigger: style({ fontSize: fontSize.tinyBigger, lineHeight: 14 }),
  tiny: style({ ...brown, fontSize: fontSize.small }),
  header: style({ fontSize: fontSize.biggerSection, textAlign: "center" }),
  headerBig: style({ fontSize: fontSize.big, lineHeight: fontSize.big + 10 }),
  headerHuge: style({ ...bold, fontSize: fontSize.huge, lineHeight: 50 }),
  fieldLabel: style({ ...bold, fontSize: fontSize.medium }),
  fieldLabelSmaller: style({ fontSize: fontSize.smaller }),
  secondary: style({ fontSize: fontSize.smaller }),
  subtext: style({ color: color.border, fontSize: fontSize.smaller }),
  link: style(underlined),
  linkColored: style({ ...underlined, color: color.link }),
  linkColoredTighter: style({ ...underlined, color: color.link, lineHeight: 24 }),
  linkSmallColored: style({ ...underlined, color: color.link, fontSize: fontSize.small }),
  linkSectionColored: style({ ...underlined, color: color.link, fontSize: fontSize.smallSection }),
  descriptionLink: style({ ...underlined, ...grey }),
  description: style({ ...grey, lineHeight: 24 }),
  /** Several sentences to read, for which the other greys are too pale. */
  longDescription: style({ color: palette.grey3, lineHeight: 24 }),
  descriptionBold: style({ ...bold, ...grey, lineHeight: 24 }),
  secondaryDescription: style({ ...grey, fontSize: fontSize.small, lineHeight: 26 }),
  error: style({ ...brown, fontSize: fontSize.medium, lineHeight: 19 }),
  errorAngry: style({ color: palette.angry, lineHeight: 19 }),
  boldGreen: style({ ...bold, color: palette.green50, fontSize: fontSize.small, lineHeight: 22 }),

  // The page frame of the web version, whose sizes don't follow the device.
  webSubtitle: { fontFamily: typography.thinWeb, fontSize: 20, lineHeight: 31 },
  webRegular: { fontFamily: typography.regularWeb, fontSize: 24, lineHeight: 30 },
  webSubtitleSmall: { fontFamily: typography.thinWeb, fontSize: 15, lineHeight: 31 },
  webSubtitleSmaller: { fontFamily: typography.regularWeb, fontSize: 13, lineHeight: 16, color: palette.black2 },
  webPhoneColored: { fontFamily: typography.regularWeb, fontSize: 20, lineHeight: 25, color: color.primary },
});

export type TextPreset = keyof typeof presets;
