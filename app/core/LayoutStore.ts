import { actionBound, computed, makeObservable, observable } from "mobx";
import { BaseStore } from "app/core/BaseStore";
import { isWeb } from "app/platform/flags";
import type { RootStore } from "app/RootStore";

type MediaQueries = { phoneMode?: boolean; disableAdditionalInfoSidebarForGuest?: boolean };

export class LayoutStore extends BaseStore {
  windowWidth = 0;
  windowHeight = 0;

  constructor(rootStore: RootStore) {
    super(rootStore);
    makeObservable(this, {
      windowWidth: observable,
      windowHeight: observable,
      setWindowWidth: actionBound,
      setWindowHeight: actionBound,
      mediaQueries: computed,
      isWebAndIsLargerScreen: computed,
    });
  }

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
