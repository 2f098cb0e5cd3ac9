import { BaseStore } from "app/core/BaseStore";

export class ImportantMessageStore extends BaseStore {}
