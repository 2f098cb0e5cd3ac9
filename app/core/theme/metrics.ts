import { Dimensions, type LayoutAnimationConfig, PixelRatio } from "react-native";
import { getEnv } from "app/core/config/getEnv";
import { isWeb } from "app/platform/flags";

const FADE = 200;

const windowSize = Dimensions.get("window");
const screenSize = Dimensions.get("screen");

/** Read once at load; the layout store follows later changes of the window. */
export const WINDOW_WIDTH = windowSize.width;
export const WINDOW_HEIGHT = windowSize.height;
export const SCREEN_WIDTH = screenSize.width;
export const SCREEN_HEIGHT = screenSize.height;

/** The width of the phone that the sizes were drawn for. */
const REFERENCE_WIDTH = 375;

/** A desktop screen says nothing about how large text should be, so only phones scale. */
const scale = isWeb ? 1 : Math.min(SCREEN_WIDTH, SCREEN_HEIGHT) / REFERENCE_WIDTH;

/** Fits a size drawn for the reference phone to this device. */
const normalize = (size: number) => Math.round(PixelRatio.roundToNearestPixel(size) * scale) - 1;

/** Fades in what the next layout change brings or moves; what leaves goes at once. */
const layoutAnimationConfig = (duration: number = FADE): LayoutAnimationConfig => {
  const fade = { type: "easeOut", property: "opacity" } as const;
  return { duration, create: fade, update: fade };
};

export const metrics = {
  normalize,
  /** The header bar below the top safe area. */
  headerHeight: 60,
  layoutAnimationConfig,
  /** Of a touchable element while it is pressed. */
  activeOpacity: 0.8,
  /** Touch area added around small icons and links. */
  hitSlop: { top: 4, bottom: 4, left: 4, right: 4 },
  showErrorAlert: getEnv("ENV") !== "PROD",
};
