import { BaseStore } from "app/core/BaseStore";

export class ArticleStore extends BaseStore {}
