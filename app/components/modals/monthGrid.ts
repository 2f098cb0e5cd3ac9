const toText = (year: number, month: number, day: number) =>
  new Date(Date.UTC(year, month, day)).toISOString().slice(0, 10);

const readMonth = (day: string) => {
  const [year, month] = day.split("-").map(Number);
  return { year, month: month - 1 };
};

export const addDays = (day: string, count: number) => {
  const { year, month } = readMonth(day);
  return toText(year, month, Number(day.slice(8)) + count);
};

export const addMonths = (day: string, count: number) => {
  const { year, month } = readMonth(day);
  return toText(year, month + count, 1);
};

/** The weeks of a day's month, from Monday; a place that belongs to another month is empty. */
export const getWeeks = (day: string) => {
  const { year, month } = readMonth(day);
  const daysBefore = (new Date(Date.UTC(year, month, 1)).getUTCDay() + 6) % 7;
  const length = new Date(Date.UTC(year, month + 1, 0)).getUTCDate();
  const places = Array.from({ length: 42 }, (_, place) => {
    const date = place - daysBefore + 1;
    return date >= 1 && date <= length ? toText(year, month, date) : undefined;
  });
  return [0, 1, 2, 3, 4, 5].map((week) => places.slice(week * 7, week * 7 + 7));
};
