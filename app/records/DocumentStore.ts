import { BaseStore } from "app/core/BaseStore";

export class DocumentStore extends BaseStore {
  downloadCounter = 0;
}
