import { BaseStore } from "app/core/BaseStore";

export class ScheduleStore extends BaseStore {}
