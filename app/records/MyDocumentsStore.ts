import { BaseStore } from "app/core/BaseStore";

export class MyDocumentsStore extends BaseStore {
  myDocumentsDownloadCounter = 0;
}
