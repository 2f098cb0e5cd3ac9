import { BaseStore } from "app/core/BaseStore";

export class ForYouStore extends BaseStore {}
