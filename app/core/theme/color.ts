import { palette } from "app/core/theme/palette";

/** Makes a six-digit hex colour translucent. */
const transparentHex = ({ hex, alpha }: { hex: string; alpha: number }) => {
  const value = Number.parseInt(hex.replace(/^#/, ""), 16);
  return `rgba(${(value >> 16) & 255}, ${(value >> 8) & 255}, ${value & 255}, ${alpha})`;
};

export const color = {
  palette,
  transparentHex,
  primary: palette.brown,
  secondary: palette.orange,
  transparent: "rgba(0, 0, 0, 0)",
  black: palette.black,
  white: palette.white,
  text: palette.primaryBlack,
  textWhite: palette.white,
  link: palette.brown,
  background: palette.white,
  darkBackground: palette.black3,
  primaryDarker: palette.black,
  dim: palette.lighterGrey,
  border: palette.grey,
  error: palette.angry,
  success: palette.yellowgreen,
  shadow: palette.shadowColor,
  hintBackground: palette.papayawhip,
  greyBackground: palette.lightGrey,
  backgroundProgress: palette.lightPink,
  progress: palette.brown,
  payUBackground: palette.lightGrayishBlue,
  transparentDarkBackground: palette.blackOpacityHeavy,
  videoActionBar: palette.grey4,
  videoHeader: palette.redDark,
  bottomTabLabel: palette.grey5,
  confirmAppointment: palette.lighterGrey1,
} as const;

/** The signed-in user's own account in account pickers and filters. */
export const mainAccountColor = "#ae0066";
/** The child accounts in their order; a sixth child takes the first colour again. */
export const subAccountColor = ["#036256", "#033162", "#615d77", "#1f6d14", "#a44b80"] as const;

/** Drawn top to bottom behind the home screen's footer, so that content fades out under it. */
export const gradientFooterColors = ["#ffffff00", "#ffffffff"] as const;
