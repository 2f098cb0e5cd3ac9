/*
 * Keeps the window's size and derives from it how much a page may show. `onBuilt` sets the first
 * size, and later ones come through the setters.
 */
import { BaseStore } from "app/core/BaseStore";
import { WINDOW_HEIGHT, WINDOW_WIDTH } from "app/core/theme/metrics";
import { isWeb } from "app/platform/flags";

type MediaQueries = { phoneMode?: boolean; disableAdditionalInfoSidebarForGuest?: boolean };

export class LayoutStore extends BaseStore {
  windowWidth = 0;
  windowHeight = 0;

  protected onBuilt() {
    this.setWindowWidth(WINDOW_WIDTH);
    this.setWindowHeight(WINDOW_HEIGHT);
  }

  setWindowWidth(width: number) {
    this.windowWidth = width;
  }

  setWindowHeight(height: number) {
    this.windowHeight = height;
  }

  get mediaQueries(): MediaQueries {
    const { windowWidth: width, windowHeight: height } = this;
    // A height of 600 is still compact, and so is 1400 by 1600, being taller than wide.
    if (height <= 600 || width < height || width < 992) {
      return { phoneMode: true, disableAdditionalInfoSidebarForGuest: true };
    }
    // 1280 by 699 loses only the sidebar, while 1200 by 700 loses nothing.
    return width < 1200 || height < 700 ? { disableAdditionalInfoSidebarForGuest: true } : {};
  }

  get isWebAndIsLargerScreen() {
    return isWeb && !this.mediaQueries.phoneMode;
  }
}
