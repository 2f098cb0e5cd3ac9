import type { OccupationalMedicineData } from "app/core/entities/occupational";

type Priced = { schedules: { price?: number }[] } | null;

const getScheduleTotal = (appointment: Priced) =>
  appointment?.schedules.reduce((sum, { price = 0 }) => sum + price, 0) ?? 0;

export const calculateTotalOccupationalPrice = ({ laboratoryTest, occupationalVisit }: OccupationalMedicineData) =>
  getScheduleTotal(laboratoryTest) + getScheduleTotal(occupationalVisit);
