import { BaseStore } from "app/core/BaseStore";

/**
 * Holds what a patient is in the middle of. There are several: a message or a link can lead away from something, and then
 * the same is begun again above it. So only screens and other stores of this kind reach one.
 */
export class BegunStore extends BaseStore {}
