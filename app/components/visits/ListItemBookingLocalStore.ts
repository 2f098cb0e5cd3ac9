import { makeAutoObservable } from "mobx";
import type { ToggleMode } from "app/core/enums";
import { toggleBoolean } from "app/core/helpers/lists";
import { Icons } from "app/core/icons/Icons";
import { animateNextLayout } from "app/platform/layoutAnimation";

/** What is open on one card. */
export class ListItemBookingLocalStore {
  bottomButtonOpened = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get toggleIcon() {
    return this.bottomButtonOpened ? Icons.UP_ARROW : Icons.DOWN_ARROW;
  }

  toggleBottomButton(mode: ToggleMode) {
    animateNextLayout();
    this.bottomButtonOpened = toggleBoolean(this.bottomButtonOpened, mode);
  }
}
