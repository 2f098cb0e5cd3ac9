import { StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { color } from "app/core/theme/color";
import { fontSize } from "app/core/theme/fontSize";
import { metrics } from "app/core/theme/metrics";
import { palette } from "app/core/theme/palette";
import { SHADOW_LIGHT } from "app/core/theme/shadows";
import { spacing } from "app/core/theme/spacing";
import { typography } from "app/core/theme/typography";
import { isWeb } from "app/platform/flags";

const centred: ViewStyle = { justifyContent: "center", alignItems: "center" };
const border = (borderColor: string, borderWidth = 1): ViewStyle => ({ borderColor, borderWidth });
const fill = (backgroundColor: string): ViewStyle => ({ backgroundColor });

const box: ViewStyle = { ...centred, paddingVertical: spacing.xs, paddingHorizontal: spacing.xs, borderRadius: 14 };
/** Of a button below a screen, and of what stands above it there. */
export const footerWidth: ViewStyle = { width: "85%", alignSelf: "center", ...(isWeb && { maxWidth: 300 }) };
const footer: ViewStyle = {
  ...box,
  ...SHADOW_LIGHT,
  paddingHorizontal: spacing.xxxs,
  marginTop: spacing.xxs,
  marginBottom: spacing.s,
  marginHorizontal: spacing.xl,
  minHeight: 56,
  ...footerWidth,
};
const startSmall: ViewStyle = { ...box, width: 181, minHeight: 37, paddingVertical: 0 };
const third: ViewStyle = { ...box, borderRadius: 6, paddingHorizontal: 0, paddingVertical: spacing.xxxs };
const booking: ViewStyle = { ...box, borderRadius: 8, marginTop: spacing.xxs };
const small: ViewStyle = { borderRadius: 8, marginTop: spacing.xxs, padding: spacing.xxs };

export const viewPresets = StyleSheet.create({
  primary: { ...box, ...fill(color.primary) },
  secondary: { ...box, ...fill(color.secondary) },
  secondaryBorder: { ...box, ...fill(palette.white), ...border(color.secondary), paddingVertical: 11 },
  secondaryDisabled: { ...box, ...fill(palette.lightYellow) },
  secondaryStartSmall: { ...startSmall, ...fill(color.secondary) },
  secondaryStartSmallDisabled: { ...startSmall, ...fill(palette.lightYellow) },
  third: { ...third, ...fill(palette.white), ...border(palette.pink) },
  thirdDisabled: { ...third, ...fill(palette.lighterGrey3), ...border(palette.lighterGrey3) },
  thirdSelected: { ...third, ...fill(color.primary), ...border(color.primary) },
  border: { ...box, ...fill(palette.white), ...border(color.primary, 2), paddingVertical: 10 },
  neutral: { ...box, ...fill(palette.white), ...border(color.primary) },
  neutralDisabled: { ...box, ...fill(color.dim), ...border(color.dim) },
  neutralSelected: { ...box, ...fill(color.primary), ...border(color.primary) },
  schedule: { ...centred, ...fill(palette.white), paddingVertical: spacing.xxs, paddingHorizontal: spacing.l },
  link: { ...box, paddingVertical: 0, paddingHorizontal: 0, alignItems: "flex-start" },
  transparent: {
    ...box,
    ...fill(color.transparent),
    paddingHorizontal: spacing.xxxs,
    paddingVertical: spacing.xxs,
  },
  seeHint: {
    ...box,
    ...fill(palette.orange),
    paddingHorizontal: spacing.xxs,
    paddingVertical: spacing.xxxs,
    borderRadius: 6,
  },
  footer: { ...footer, ...fill(palette.orange) },
  footerDisabled: { ...footer, ...fill(palette.lightYellow) },
  footerSecondaryBorder: { ...footer, ...fill(palette.white), ...border(color.secondary), paddingVertical: 11 },
  bookingSandy: { ...booking, ...fill(color.secondary), padding: spacing.xs },
  bookingPrimary: { ...booking, ...fill(color.primary) },
  bookingPrimaryDisabled: { ...booking, ...fill(palette.smokyPink) },
  bookingSmall: { ...small, ...fill(color.secondary) },
  bookingSmallWhite: { ...small, ...fill(palette.white) },
  small: { ...small, ...fill(color.primary), alignItems: "center" },
  smallDisabled: { ...small, ...fill(palette.smokyPink), alignItems: "center" },
  smallSecondary: { ...centred, ...fill(color.secondary), borderRadius: 8 },
  smallSecondaryBorder: { ...centred, ...fill(palette.white), ...border(color.secondary), borderRadius: 8 },
});

export type ButtonPreset = keyof typeof viewPresets;

const label: TextStyle = {
  paddingHorizontal: spacing.xs,
  fontFamily: typography.regular,
  fontSize: fontSize.regular,
  lineHeight: metrics.normalize(30),
  textAlign: "center",
};
const white: TextStyle = { color: color.textWhite };
const dense: TextStyle = { fontFamily: typography.regular, lineHeight: metrics.normalize(16) };

export const textPresets: Record<ButtonPreset, TextStyle> = StyleSheet.create({
  primary: { ...label, ...white },
  secondary: label,
  secondaryBorder: label,
  secondaryDisabled: label,
  secondaryStartSmall: label,
  secondaryStartSmallDisabled: label,
  third: { ...label, fontSize: fontSize.small, color: palette.lightBrown },
  thirdDisabled: { ...label, fontSize: fontSize.small, color: palette.lightGrey },
  thirdSelected: { ...label, ...white, fontSize: fontSize.small },
  border: label,
  neutral: label,
  neutralDisabled: { ...label, color: color.border },
  neutralSelected: { ...label, ...white },
  schedule: { ...label, color: palette.white },
  link: { ...label, color: color.text, paddingHorizontal: 0 },
  transparent: { ...label, paddingHorizontal: 0, lineHeight: 30, fontSize: fontSize.small, color: color.primary },
  seeHint: { ...label, paddingHorizontal: 0, lineHeight: 18 },
  footer: label,
  footerDisabled: { ...label, opacity: 0.5 },
  footerSecondaryBorder: label,
  bookingSandy: { ...label, fontSize: fontSize.small, lineHeight: 19 },
  bookingPrimary: { ...label, ...white, fontSize: fontSize.small, lineHeight: 19 },
  bookingPrimaryDisabled: { ...label, fontSize: fontSize.small, lineHeight: 19, color: palette.whiteDisabled },
  bookingSmall: { ...dense, fontSize: fontSize.smallerMinus },
  bookingSmallWhite: { ...dense, fontSize: fontSize.tinyExtra, textAlign: "center", color: color.text },
  small: { ...dense, ...white, fontSize: fontSize.smallerMinus },
  smallDisabled: { ...dense, fontSize: fontSize.smallerMinus, color: palette.whiteDisabled },
  smallSecondary: { ...dense, fontSize: fontSize.small },
  smallSecondaryBorder: { ...dense, fontSize: fontSize.small },
});
