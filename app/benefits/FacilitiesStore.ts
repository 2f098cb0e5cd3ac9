import { BaseStore } from "app/core/BaseStore";

export class FacilitiesStore extends BaseStore {}
