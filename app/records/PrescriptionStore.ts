import { BaseStore } from "app/core/BaseStore";

export class PrescriptionStore extends BaseStore {}
