import { BaseStore } from "app/core/BaseStore";

export class EditUser extends BaseStore {}
