import type { ScreenOptions } from "app/core/navigation/ScreenTable";
import { color } from "app/core/theme/color";
import { translate } from "app/core/translate";

/** Every screen draws its own header. */
export const stackOptions: ScreenOptions = {
  title: translate("common.brandTitle"),
  headerShown: false,
  contentStyle: { backgroundColor: color.background },
};

/** A map comes from below. Whoever drags it doesn't swipe back, which an iPhone lets begin anywhere. */
export const mapOptions: ScreenOptions = { animation: "slide_from_bottom", fullScreenGestureEnabled: false };
