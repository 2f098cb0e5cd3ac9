import { makeAutoObservable } from "mobx";
import { FormatDateType } from "app/core/enums";
import { backendNow } from "app/core/helpers/backendTime";
import { type DateValue, dateRange, formatDate, getDates } from "app/core/helpers/dates";

/** The days are "yyyy-MM-dd" texts, whose order is that of the days. */
export const toDay = (date: DateValue) => formatDate(date, FormatDateType.DATE_WITH_YEAR_MONTH_DAY);

export const getToday = () => toDay(backendNow());

export type DayMark = "today" | "single" | "start" | "end" | "between";

/** The end of a range is told as a moment of its day, so that a range of one day isn't empty. */
export type CalendarAnswer = { title: string; startDate: string; endDate?: string };

export class CalendarModalLocalStore {
  startDate = "";
  endDate = "";
  today = getToday();
  currentDate = this.today;
  readonly multiselect: boolean;
  readonly onlyMultiselect: boolean;

  constructor(
    multiselect: boolean,
    onlyMultiselect: boolean,
    chosen?: { startDate?: DateValue; endDate?: DateValue } | null,
  ) {
    this.multiselect = multiselect;
    this.onlyMultiselect = onlyMultiselect;
    if (chosen?.startDate) {
      this.startDate = toDay(chosen.startDate);
      this.currentDate = this.startDate;
    }
    if (chosen?.endDate && multiselect) this.endDate = toDay(chosen.endDate);
    makeAutoObservable(this, { multiselect: false, onlyMultiselect: false }, { autoBind: true });
  }

  get selectedDatesInfo() {
    return dateRange(this.startDate, this.endDate);
  }

  get markedDates() {
    const marks: Record<string, DayMark> = { [this.today]: "today" };
    if (this.startDate) marks[this.startDate] = this.endDate ? "start" : "single";
    if (this.startDate && this.endDate) {
      const between = getDates(this.startDate, this.endDate).slice(1, -1);
      for (const date of between) marks[toDay(date)] = "between";
      marks[this.endDate] = "end";
    }
    return marks;
  }

  get disabledButtonSelect() {
    return !this.startDate || (this.multiselect && this.onlyMultiselect && !this.endDate);
  }

  followDay() {
    this.today = getToday();
  }

  /** Its month is the one shown, and the arrow keys of a browser go on from it. */
  setCurrentDate(day: string) {
    this.currentDate = day;
  }

  onDayPress(day: string) {
    this.currentDate = day;
    if (day === this.startDate) {
      this.startDate = "";
      this.endDate = "";
    } else if (day === this.endDate) {
      this.endDate = "";
    } else if (this.startDate && day > this.startDate && this.multiselect) {
      this.endDate = day;
    } else {
      this.startDate = day;
    }
  }

  clearDates() {
    this.startDate = "";
    this.endDate = "";
    this.currentDate = this.today;
  }

  submitDate(callback: (answer: CalendarAnswer) => void) {
    const answer = {
      title: this.selectedDatesInfo,
      startDate: `${this.startDate}T00:00:00.000Z`,
      ...(this.endDate && { endDate: `${this.endDate}T01:00:00.000Z` }),
    };
    this.clearDates();
    callback(answer);
  }
}
