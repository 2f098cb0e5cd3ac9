import { BaseStore } from "app/core/BaseStore";

export class OccupationalMedicineStore extends BaseStore {}
