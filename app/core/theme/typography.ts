import { isWeb } from "app/platform/flags";

/** A page is read before its fonts have come. */
const family = (name: string) => (isWeb ? `${name}, sans-serif` : name);

/** Font families by use; each weight is a family of its own, so styles set no font weight. */
export const typography = {
  regular: family("Lato-Regular"),
  italic: family("Lato-Italic"),
  thin: family("Lato-Thin"),
  bold: family("Lato-Bold"),
  black: family("Lato-Black"),
  blackItalic: family("Lato-BlackItalic"),
  playfairDisplayItalic: family("PlayfairDisplay-Italic"),
  /** The web version's page frame. */
  thinWeb: family("Montserrat-Regular"),
  regularWeb: family("Montserrat-Medium"),
  boldWeb: family("Montserrat-SemiBold"),
};
