import { BaseStore } from "app/core/BaseStore";

export class FAQStore extends BaseStore {}
