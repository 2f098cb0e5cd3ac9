import { BaseStore } from "app/core/BaseStore";

export class TestResultsStore extends BaseStore {}
