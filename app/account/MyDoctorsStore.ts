import { BaseStore } from "app/core/BaseStore";
import type { Personnel } from "app/core/entities/search";

export class MyDoctorsStore extends BaseStore {
  visitedDoctors: Personnel[] = [];
}
