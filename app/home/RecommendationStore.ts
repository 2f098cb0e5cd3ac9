import { BaseStore } from "app/core/BaseStore";

export class RecommendationStore extends BaseStore {}
