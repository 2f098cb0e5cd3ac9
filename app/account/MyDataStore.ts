import { BaseStore } from "app/core/BaseStore";

export class MyDataStore extends BaseStore {}
