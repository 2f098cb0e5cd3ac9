import { lazyScreen } from "app/components/screen/lazyScreen";
import type { InsideScreens } from "app/core/navigation/ScreenTable";

export const videoScreens = {
  Video: {
    screen: lazyScreen(() => import("app/video/VideoScreen").then((file) => file.VideoScreen)),
    hasOwnRecord: true,
    options: { gestureEnabled: false },
  },
} satisfies InsideScreens;
