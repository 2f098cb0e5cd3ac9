import { BaseStore } from "app/core/BaseStore";
import type { RootStore } from "app/RootStore";

/**
 * Holds what a patient is in the middle of. There are several of each: a message or a link can lead away from something,
 * and then the same is begun again above it. So only screens and stores of this kind reach one.
 */
export class BegunStore extends BaseStore<RootStore> {
  readonly isBegun = true;
}
