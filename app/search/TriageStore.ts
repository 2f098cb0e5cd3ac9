import { BaseStore } from "app/core/BaseStore";

export class TriageStore extends BaseStore {}
