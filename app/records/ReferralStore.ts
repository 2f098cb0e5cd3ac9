import { BaseStore } from "app/core/BaseStore";

export class ReferralStore extends BaseStore {}
