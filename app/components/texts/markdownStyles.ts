import { StyleSheet } from "react-native";
import { presets } from "app/components/texts/textPresets";
import { spacing } from "app/core/theme/spacing";
import { isWeb } from "app/platform/flags";

const imagePresets = StyleSheet.create({
  markdownImageInTextOnMobile: { marginHorizontal: -spacing.s },
  markdownImageInTextOnWeb: {
    height: 200,
    width: 355.56,
    // A narrow window has less room than that.
    maxWidth: `calc(100% + ${2 * spacing.s}px)` as "100%",
    marginHorizontal: -spacing.s,
  },
});

/** Styles by the names of the Markdown elements. */
export const baseMarkdownStyles = {
  link: presets.linkSmallColored,
  body: presets.smallTighter,
  heading1: presets.big,
  heading2: presets.section,
};

export const markdownStyles = {
  ...baseMarkdownStyles,
  image: isWeb ? imagePresets.markdownImageInTextOnWeb : imagePresets.markdownImageInTextOnMobile,
};
