import { BaseStore } from "app/core/BaseStore";
import { isWeb } from "app/platform/flags";

type MediaQueries = { phoneMode?: boolean; disableAdditionalInfoSidebarForGuest?: boolean };

export class LayoutStore extends BaseStore {
  windowWidth = 0;
  windowHeight = 0;

  setWindowWidth(width: number) {
    this.windowWidth = width;
  }

  setWindowHeight(height: number) {
    this.windowHeight = height;
  }

  get mediaQueries(): MediaQueries {
    const { windowWidth: width, windowHeight: height } = this;
    if (height <= 600 || width < height || width < 992) {
      return { phoneMode: true, disableAdditionalInfoSidebarForGuest: true };
    }
    return width < 1200 || height < 700 ? { disableAdditionalInfoSidebarForGuest: true } : {};
  }

  get isWebAndIsLargerScreen() {
    return isWeb && !this.mediaQueries.phoneMode;
  }
}
