/** Font families by use; each weight is a family of its own, so styles set no font weight. */
export const typography = {
  regular: "Lato-Regular",
  italic: "Lato-Italic",
  thin: "Lato-Thin",
  bold: "Lato-Bold",
  black: "Lato-Black",
  blackItalic: "Lato-BlackItalic",
  playfairDisplayItalic: "PlayfairDisplay-Italic",
  /** The web version's page frame. */
  thinWeb: "Montserrat-Regular",
  regularWeb: "Montserrat-Medium",
  boldWeb: "Montserrat-SemiBold",
} as const;
