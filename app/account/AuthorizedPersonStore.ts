import { BaseStore } from "app/core/BaseStore";

export class AuthorizedPersonStore extends BaseStore {}
