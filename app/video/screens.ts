import { plainScreen } from "app/components/screen/plainScreen";
import type { HomeScreens } from "app/core/navigation/ScreenTable";

export const videoScreens = {
  Video: { screen: plainScreen("video.title"), options: { gestureEnabled: false } },
} satisfies HomeScreens;
